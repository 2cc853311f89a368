import { write, type Heard, type Speaker } from '../writer';
import { picker } from './pick';

const LOCATIONS = [
  'On the bridge by the old harbour',
  'In front of the flower market',
  'At tram stop 7, in light rain',
  'On the steps of the little cinema',
];

const QUESTIONS = [
  'Excuse me, do you have a minute? What does a perfect day look like to you?',
  'What is the kindest thing that somebody did for you lately?',
  'Is there a person you would share your last biscuit with?',
  'What do people get wrong about you?',
  'How do you show somebody that you like them?',
  'What would you like to be asked more often?',
  'Is there something that you have never told anybody? It stays between us and our viewers.',
];

const ABOUT = [
  'There is somebody called {user}. May I say that on camera? Too late.',
  'I know exactly whom I am thinking of. {user} will read this and laugh.',
  'Ask {user}. No, please do not ask {user}.',
];

const AFTERWORDS = [
  'Then the light turned green, and our guest walked off humming. We looked after them for quite a while.',
  'The microphone was off when our guest said it once more, quietly: tell {user} hello.',
  'We had planned two minutes. It became twenty, and nobody minded.',
];

/** A street interview: questions and answers in turns. */
export function writeInterview(speaker: Speaker, heard: Heard, seed: number) {
  const pick = picker(`${speaker.name} interview`, seed);
  const named = (text: string) => text.replace(/\{user\}/g, () => heard.from?.trim() || 'somebody');
  const first = QUESTIONS.indexOf(pick('question', QUESTIONS));
  const answers = [
    write(speaker, 'interview', heard, seed),
    write(speaker, 'interview', heard, seed + 1),
    named(pick('about', ABOUT)),
    write(speaker, 'interview', heard, seed + 2),
  ];
  return {
    location: pick('location', LOCATIONS),
    qa: answers.flatMap((answer, index) => [
      { role: 'question' as const, content: QUESTIONS[(first + index) % QUESTIONS.length]! },
      { role: 'answer' as const, content: answer },
    ]),
    afterword: named(pick('afterword', AFTERWORDS)),
  };
}
