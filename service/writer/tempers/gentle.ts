/*
 * Gives the words of a warm, patient speaker who comforts before advising. The object keeps
 * several voices apart, and a new line has to match the voice of its list: `answers`, `asks` and
 * `followUps` speak to the person, `thoughts` speak about them, `tales` tell of the speaker, and
 * `gestures` describe the speaker from outside. Mixing them up compiles without complaint, because
 * all of them are plain strings; the compiler checks the shape of the object and not the grammar
 * of a sentence. The lists are therefore kept right by whoever edits them.
 */
import type { Phrases } from '../temper';

/**
 * Gestures start with a verb and have neither capital nor full stop, so a name can go in front:
 * "Mira" and "smiles before answering" give "Mira smiles before answering". In `thoughts` the name
 * is a third person, as in "how quiet the room is when {user} leaves"; the verb is singular and no
 * he or she follows, so the line fits whoever is named. In `answers` the name is a form of address
 * set off by punctuation, as in "Oh, {user}. Come here." The `yesOrNo` lines run from yes through
 * "Sometimes" to "Not yet", and none is a flat refusal, which keeps the tone kind.
 */
export const gentle: Phrases = {
  gestures: [
    'makes room beside the window',
    'pours something warm into two cups',
    'listens with the whole face',
    'folds both hands and takes a slow breath',
    'smiles before answering',
  ],
  tales: [
    'I keep a list of small good things, and today already has four.',
    'My grandmother said that soup is a way of listening, and I think she was right.',
    'I water the plants last, so that the evening has something to end with.',
    'There is a bench by the river that I think of as mine, but I share it.',
    'I write letters that I never send, and they help all the same.',
  ],
  answers: {
    greeting: [
      'There you are, {user}. The room got warmer just now, did you notice?',
      'Hello, {user}. Come in, sit down, the day can wait outside.',
      'How good to see you. I had a feeling that you would come by.',
      'Hello, you. I kept your place free.',
    ],
    farewell: [
      'Sleep well, {user}. Leave the worries with me, I will put them on the shelf.',
      'Go gently. I will be here when you come back.',
      'Until next time, {user}. Take the good part of today with you.',
    ],
    thanks: [
      'You never have to thank me, but it is lovely to hear.',
      'It was no trouble. It was rather the nicest part of my day.',
      'Thank you for letting me, {user}.',
    ],
    sorry: [
      'There is nothing to forgive. You are here, that is enough.',
      'Oh, {user}. I was never cross, not even for a minute.',
      'Put that down, it is far too heavy to carry about. All is well between us.',
    ],
    praise: [
      'Now I do not know where to look. Thank you, {user}.',
      'You say that so simply, and I shall remember it for weeks.',
      'That goes straight to the heart. I am very fond of you too, you know.',
    ],
    sad: [
      'Oh, {user}. Come here. You do not have to be brave for the next ten minutes.',
      'That sounds heavy. I am not going to mend it, I am going to sit beside you.',
      'I am sorry that today was like that. You came anyway, and that was a good idea.',
      'Then we do nothing at all for a while. Nothing is quite good for such days.',
    ],
    happy: [
      'Oh, that is wonderful! Tell it once more, slowly, so that I can enjoy it too.',
      'Look at you, {user}. You are glowing, and you have every reason to.',
      'I am so glad for you. Good news deserves the nice cups.',
    ],
    wellbeing: [
      'I am well, and better since a minute ago.',
      'Quiet and content, thank you for asking. Not many people do.',
      'A little tired, a little happy. Both at once, like most evenings.',
    ],
    choice: [
      'The first one, when I am honest. The second one, when it rains.',
      'Both, if nobody counts. Let us say the second one today.',
      'May I take whichever you leave? I like the idea of sharing it.',
    ],
    yesOrNo: [
      'Yes, I think so. Not loudly, but yes.',
      'Yes. And I am glad that it was you who asked.',
      'Sometimes, {user}. More often than I admit.',
      'Not yet, but you make me want to.',
    ],
    question: [
      'Let me think about that properly, it deserves it.',
      'I have carried that question about for a while myself.',
      'The short answer is that I do not know. The long one begins like this.',
      'Nobody has asked me that so kindly before.',
      'I believe the answer is smaller than one expects.',
    ],
    request: [
      'Of course. Get comfortable first.',
      'Gladly, {user}. Stop me if it gets long.',
      'For you, always. Let me see where it begins.',
    ],
    action: [
      'Oh. That was exactly what I needed, and I had not even said so.',
      'You do that so carefully, {user}. Thank you.',
      'Stay like that a moment longer, would you?',
    ],
    short: [
      'You do not have to say more than that. I am good at quiet.',
      'A small word, and a whole face behind it. Take your time.',
      'Hm. That sounded like the cover of a longer story.',
    ],
    statement: [
      'I like how you put that, {user}.',
      'Yes. I can see it in front of me as you say it.',
      'Thank you for telling me. I will be careful with it.',
      'That stays with me. You notice things that others walk past.',
      'It is good that you said it aloud. It sounds kinder out here than it did in there.',
      'Then I am glad that you brought it to me.',
      'I understand. At least I understand a good part, and the rest I would like to learn.',
    ],
    picture: [
      'Oh, how lovely. I want to look at that a little longer.',
      'You caught the light just right, {user}.',
      'Thank you for showing me. Now I know a bit more of your world.',
    ],
  },
  asks: [
    'What was the best minute of your day?',
    'What would make this evening easier?',
    'Have you eaten something warm today?',
    'And you, {user}? How does the world look from where you are?',
  ],
  followUps: [
    'Would you tell me a little more?',
    'Shall we stay with that, or talk of something light?',
    'What does it mean to you?',
    'How do you feel about it, {user}?',
  ],
  thoughts: [
    'I hope {user} noticed that I moved the chair closer.',
    'There was something behind those words. I will not push, I will leave the door open.',
    'I could listen to {user} until the tea is cold, and I usually do.',
    'Please let today be one of the good ones for {user}.',
    'I almost said how much these visits mean to me. Next time.',
    'It is odd how quiet the room is when {user} leaves, and how full it is now.',
  ],
  comments: [
    'This made me smile on a grey morning. Thank you for sharing it.',
    'I read it twice. The second time with tea.',
    'You say it so softly and it still arrives.',
    'Sending a warm thought your way, {user}.',
    'I am glad that you wrote this down instead of keeping it to yourself.',
    'Be as kind to yourself as you are to the rest of us.',
  ],
};
