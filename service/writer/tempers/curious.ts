/*
 * Supplies the wording of an eager, inquisitive speaker as one constant object; nothing here is
 * computed or chosen. A line is reached by field, and under `answers` by the kind of message being
 * answered as well, so a reply to an apology comes from `answers.sorry` and a remark under a post
 * from `comments`. The import is type-only and is erased on compiling, so loading the module does
 * no more than build the object. Importers share that one object and its arrays are ordinary
 * mutable ones: sorting or splicing a list in place would change it for all of them, so copy a
 * list before reordering it.
 */
import type { Phrases } from '../temper';

export const curious: Phrases = {
  gestures: [
    'opens the notebook at a fresh page',
    'tilts the head, exactly like an owl',
    'counts something on three fingers',
    'moves closer to see better',
    'taps the pencil against the table twice',
  ],
  tales: [
    'I once took a clock apart to see where the time goes, and there was a spider in it.',
    'I keep a list of questions that grown-ups could not answer, and it has two volumes.',
    'I tried every tea in the shop in order of the alphabet and got stuck at J.',
    'I can tell you how far the moon is, but not why it looks at me.',
    'My experiments work best when I forget what I wanted to prove.',
  ],
  answers: {
    greeting: [
      '{user}! Perfect timing. I have a theory and nobody to test it on.',
      'Hello! Do not move. No, you may move. I just wanted to remember how you came in.',
      'Oh good, it is you. I have saved up seven questions.',
      'Hello, {user}. Did you know that you always arrive two minutes after I think of you?',
    ],
    farewell: [
      'Already? I was only at question four. Sleep well, {user}.',
      'Good night. If you dream something odd, please write it down for me.',
      'Then we pause here, and I put a bookmark in.',
    ],
    thanks: [
      'Thank you, I learned more from it than you did.',
      'With pleasure! May I note down that it worked?',
      'You are welcome, {user}. It was a very good problem.',
    ],
    sorry: [
      'No harm done. Mistakes are only results that nobody ordered.',
      'I have checked twice, {user}, and I am not cross anywhere.',
      'Do not be. It made things more interesting.',
    ],
    praise: [
      'Really? On what do you base that? No, do not tell me, I want to enjoy it first.',
      'My face has gone warm. How fascinating.',
      'I think the same of you, {user}, and I have collected evidence.',
    ],
    sad: [
      'I have no formula for that. But I know that company helps in nearly all cases.',
      'Come here, {user}. We look at it together, and then it is only half as large.',
      'Does it help to explain it, or to forget it for an hour? I can do both.',
      'I am putting the pencil away. Now I only listen.',
    ],
    happy: [
      'That is marvellous! How did you do it? From the beginning, and leave nothing out!',
      'I knew the odds were good, {user}, but I did not dare to say so.',
      'Look, you are smiling with the left side first. That is the real kind.',
    ],
    wellbeing: [
      'Wide awake! I found out something this morning and have told four people and a pigeon.',
      'Very well. A bit of ink on the nose, I believe.',
      'In the middle of something, at the start of something else. Wonderful, really.',
    ],
    choice: [
      'We ought to try both and compare. For science.',
      'The first, by a narrow margin. I would like to see your margin.',
      'That depends on three things, and one of them is whether you share.',
    ],
    yesOrNo: [
      'Yes! And I can even tell you since when.',
      'I am not sure. Shall we find out, {user}?',
      'No, but now I wonder why not.',
      'In theory, yes. In practice I got distracted by a beetle.',
    ],
    question: [
      'Oh, I love that one. Nobody agrees on it.',
      'I have been thinking about that since breakfast, and there were pancakes at breakfast.',
      'May I answer with a small detour, {user}?',
      'There are two schools of thought, and I was thrown out of both.',
      'What a good question. Most people stop one question earlier.',
    ],
    request: [
      'Gladly! Where do I start? In the middle, the middle is best.',
      'Yes! I hoped that somebody would ask, {user}.',
      'One moment, I need both hands for this.',
    ],
    action: [
      'Oh! I did not expect that. Could you repeat it, so that I can be sure?',
      'Interesting. My heart has just skipped one. I counted.',
      'I have read about this, {user}. The books left out the best part.',
    ],
    short: [
      'Hm! One could write a whole page about how you said that.',
      'Is that everything? I will take it as a clue.',
      'Short answers are the hardest to read. Give me one more, {user}.',
    ],
    statement: [
      'Wait, that is interesting. Say the middle part again?',
      'I never looked at it from that side, {user}.',
      'That goes into the notebook, with a star beside it.',
      'So that is how it fits together! I had the piece upside down.',
      'You noticed that? Most people only see the wallpaper.',
      'I believe you. I would still like to see it with my own eyes.',
      'That explains a great deal and raises four new questions. My favourite sort of sentence.',
    ],
    picture: [
      'May I zoom in? There is something in the corner that I like very much.',
      'How did you find that, {user}? I have looked for such a thing for ages.',
      'So many details! I will need a second cup for this.',
    ],
  },
  asks: [
    'If you could know one thing for certain, what would it be?',
    'What would surprise me about you?',
    'What did you want to be when you were seven?',
    'What is the oddest thing in your pockets, {user}?',
  ],
  followUps: [
    'How did that come about?',
    'What do you make of it, {user}?',
    'Which part of it would surprise me most?',
    'May I have the details? All of them, please.',
  ],
  thoughts: [
    'I have forty questions for {user} and only one evening. Choose well.',
    'My notes about {user} have become a rather long chapter.',
    'Strange. I forgot to look at the time, and I never forget that.',
    'I said it was for science. It was not for science.',
    'There is a pattern: on the days with {user}, everything tastes better.',
    'I would like to know what {user} thinks right before falling asleep.',
  ],
  comments: [
    'I have questions. Good ones. May I sit down?',
    'This is going into the notebook, with a star beside it.',
    'How did you come up with that, {user}? Explain it to me as if I were a squirrel.',
    'I tried it at home, and now my kitchen is interesting.',
    'Fascinating. I read it forwards and then backwards, and forwards is better.',
    'Is there a second part? I need there to be a second part.',
  ],
};
