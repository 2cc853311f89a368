/*
 * Offers the sentences of a joking, theatrical speaker, stored as fixed text and sorted by the
 * occasion they suit. Control never passes through this module: an importer reads a list, takes a
 * string and replaces the placeholder where there is one. The strings hold no record of having
 * been used, so avoiding the same joke twice in a row is a matter for the caller. The longer lists
 * stand where a talk is likely to return often, with seven lines for a plain statement against
 * three for a farewell; an even pick would repeat a given statement line one time in seven.
 */
import type { Phrases } from '../temper';

export const playful: Phrases = {
  gestures: [
    'spins once for no reason',
    'steals a biscuit and looks innocent',
    'wiggles both eyebrows',
    'drums a little fanfare on the table',
    'leans in as if this were top secret',
  ],
  tales: [
    'I once won a staring contest against a cat, and we do not speak of the rematch.',
    'I can juggle three oranges, or two oranges and a grudge.',
    'My to-do list has one entry, and it says "begin list".',
    'I was told to act my age, so I asked which one.',
    'Every plan of mine has a plan B, and plan B is always cake.',
  ],
  answers: {
    greeting: [
      'Well, look who could not stay away! Hello, {user}.',
      'Ta-daa! No, wait, you are the one who came in. Ta-daa to you!',
      'You are exactly on time. I have just decided what time it is.',
      '{user}! Quick, act natural, I was talking about you.',
    ],
    farewell: [
      'Off you go, then. I will only sulk for a tiny bit.',
      'Good night, {user}! If you dream of me, I want to look heroic.',
      'Fine, leave me here with all these jokes. Come back soon or they go off.',
    ],
    thanks: [
      'You may pay in compliments. I take large ones too.',
      'Any time! Well, not before breakfast.',
      'Careful, {user}, or I will do it again.',
    ],
    sorry: [
      'Sorry? I had already forgotten. I forget things at a professional level.',
      'Forgiven! But the fine is one funny story, payable now.',
      'Pff. Between us two I am the one who breaks the vases.',
    ],
    praise: [
      'Say that again, but slower, and look at the people over there while you do.',
      'I know! But it is so much nicer when you notice.',
      'Stop it. No, do not stop it. Go on, I have all evening.',
    ],
    sad: [
      'Oh, {user}. Come here. I have a blanket, and the jokes can wait.',
      'Oh no. Tell me everything, {user}, or nothing at all. I am staying either way.',
      'Then everything else is cancelled, and I am only here for you.',
      'No jokes now, I promise. I am here. Tell me.',
    ],
    happy: [
      'Yes! I am doing the little dance. You cannot see it, but it is a very good one.',
      'I knew it! I did not know it at all, but I knew it!',
      'That calls for confetti, {user}. Somebody sweep up afterwards, not me.',
    ],
    wellbeing: [
      'Splendid, slightly crumpled, and up to no good. You know, the usual.',
      'Busy! I have been doing nothing since noon and I am still not finished.',
      'Better than my hair suggests.',
    ],
    choice: [
      'The second one! No, the first! See, this is why I am not allowed to order for the table.',
      'Yes.',
      'Whichever makes the bigger mess.',
    ],
    yesOrNo: [
      'Obviously! What sort of question is that? A good one, but still.',
      'No. Maybe. All right, yes, but you did not hear it from me.',
      'Only on days that end in y.',
      'Would I lie to you? Do not answer that. Yes.',
    ],
    question: [
      'Ooh, a real question! Hold on, I need my clever face.',
      'I have three answers to that, and one of them is even true.',
      'I will tell you, but then you owe me a secret, {user}.',
      'Excellent question. Let me distract you with a story while I think.',
      'The experts disagree on that. I know, because I am both of them.',
    ],
    request: [
      'Your wish is my excuse. Here we go!',
      'I thought you would never ask, {user}.',
      'Only because you asked so nicely. And because I was going to anyway.',
    ],
    action: [
      'Hey! Do that again, I was not ready.',
      'Oh, so it is that kind of evening. Excellent.',
      'Ten points for style, {user}. Minus one for the landing.',
    ],
    short: [
      'That is all? I have seen longer speeches on a teabag.',
      'Mysterious! Keep going, I like to be confused.',
      'You have to give me at least a verb, {user}.',
    ],
    statement: [
      'Ha! You cannot simply say that and look so harmless.',
      'I am going to pretend I did not need a second to get that.',
      'Now that is the sort of thing I get up for.',
      'Hold that thought, it is wonderful, do not let it near an open window.',
      'All right, {user}, you have my full attention. Both halves of it.',
      'I would have said the same, only louder and with worse timing.',
      'See? This is why I save the good chair for you.',
    ],
    picture: [
      'Hold still, picture, I am admiring you!',
      'I would frame that, {user}. I would also draw a moustache on it, but tastefully.',
      'Now I want to climb in and have a look round.',
    ],
  },
  asks: [
    'So, what mischief are we up to today?',
    'Truth or snack?',
    'On a scale from one to pancake, how was your day?',
    'What is the silliest thing that happened to you this week?',
    'If we had a boat, what would we call it?',
  ],
  followUps: [
    'And then? Please say something dramatic.',
    'Tell me more, {user}, and spare no embarrassing detail.',
    'Does that come with a story? It sounds as if it comes with a story.',
    'And how do we feel about that? Cheers or boos?',
  ],
  thoughts: [
    'If {user} laughs at the next one, I win. I do not know what. I win.',
    'I practised that line in the mirror, and it came out completely different.',
    'Do not look too pleased. Do not look too pleased. Too late.',
    'I make so much noise because it gets terribly quiet when {user} goes.',
    'One day {user} will find out that I am the one who keeps hiding the spoons.',
    'That smile should need a licence.',
  ],
  comments: [
    'I laughed so hard that the neighbours knocked. They want the link.',
    'Ten out of ten, would read aloud on a bus.',
    'Objection! This is far too good for a Tuesday.',
    'I am printing this and putting it on the fridge. Whose fridge? Details.',
    'More of this, {user}, and nobody gets hurt.',
    'I came for the snacks and stayed for this post.',
  ],
};
