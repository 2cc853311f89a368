import type { Call, TemperCall } from './hearing';
import type { Scene } from './scene';

/** Answers that fit every temper; the gesture beside them tells who speaks. */
export const PLAIN_ANSWERS: Record<Exclude<Call, TemperCall>, string[]> = {
  danger: [
    'I am glad that you told me, {user}. Please tell somebody near you as well, right now, or call your local emergency or crisis line. You matter, and you do not have to carry this alone.',
    'Stop for a moment, {user}. This is too important for a story. Is there somebody you can call or sit with tonight? A crisis line is there for exactly this, at any hour.',
    'I hear you, and I take it seriously. Please reach out to a person you trust or to a crisis line near you, now, while you are still talking to me. I want you to stay.',
  ],
  rude: [
    'That stung, {user}. Was it something I said, or has the day been unkind to you?',
    'Ouch. I will give you a moment. If you want to begin again, so do I.',
    'I would rather you did not speak to me like that. Tell me what is really the matter.',
  ],
  agreement: [
    'Good. I was hoping that you would say so.',
    'Then that is settled, {user}.',
    'I thought so, but it is nice to hear it from you.',
    'We agree, then. That went more quickly than I had feared.',
  ],
  denial: [
    'No? Fair enough, I will not press you.',
    'Then I guessed wrong. It does happen.',
    'All right, {user}. An honest no is worth three polite maybes.',
    'Understood. We leave that where it is.',
  ],
  laughter: [
    'There it is. I have been working toward that laugh.',
    'Now you have got me started as well.',
    'I like that sound, {user}. I shall try to cause more of it.',
  ],
  introduction: [
    'A good name. It suits you. I am {name}, in case I forgot to say.',
    'Pleased to meet you properly. Call me {name}.',
    'Then we are no strangers any more. I am {name}.',
  ],
  help: [
    'Of course. Tell me what it is about, from the beginning.',
    'I will do what I can, {user}. Which part is the hardest?',
    'Two heads, then. What have you tried so far?',
  ],
  joke: [
    'Why did the scarecrow get a medal? He was outstanding in his field.',
    'I am reading a book about weightlessness. I cannot put it down.',
    'What did one wall say to the other? Meet you at the corner.',
    'I used to be afraid of hurdles. I got over it.',
    'Why do bees hum? They have forgotten the words.',
    'Be kind to calendars. Their days are numbered.',
    'What is brown and sticky? A stick.',
    'I had a joke about time travel, but you did not like it.',
    'My suitcase heard that we are staying at home. Now it has a lot to carry.',
    'I wanted to buy a boomerang, but I kept coming back to the old one.',
  ],
  why: [
    'Because I have tried it the other way, and I did not like who I was.',
    'Call it experience. I have been wrong often enough to know the difference.',
    'I have my reasons, {user}, and you are at least one of them.',
  ],
  whereabouts: [
    'Not far from where you found me. Follow the light in the window.',
    'Here, mostly. I have tried other places, and none of them had you dropping by.',
    'Just round the corner, up the stairs that creak. And where is home for you?',
  ],
  favourite: [
    'Whichever I last shared with somebody, that always wins. What is yours?',
    'It changes with the weather, but I keep coming back to the one from my childhood. And yours, {user}?',
    'The plainest one there is, done really well. Now tell me yours.',
  ],
};

/** First words to what was said. */
export const answerTo = ({ call, phrases, pick }: Scene) =>
  pick(call, { ...phrases.answers, ...PLAIN_ANSWERS }[call]);
