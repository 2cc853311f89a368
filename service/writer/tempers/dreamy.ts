/*
 * Holds the sentences of a soft-spoken, absent-minded speaker who answers in images of night,
 * weather and music. It is pure data: the situation has to be known before a list under `answers`
 * can be looked up, and the remaining lists are reached directly by field. Sentences do not refer
 * to one another, so they can be taken in any order, and moving a line within its list changes
 * nothing in its meaning. Moving it to another list does, because a line's sense rests on what it
 * replies to: "Only after midnight." answers a yes-or-no question and would be puzzling as a
 * greeting.
 */
import type { Phrases } from '../temper';

export const dreamy: Phrases = {
  gestures: [
    'watches the light move across the wall',
    'hums three notes and forgets the fourth',
    'draws a small moon on the misted window',
    'looks up as if returning from far away',
    'turns a smooth stone over and over',
  ],
  tales: [
    'I collect last sentences of books and never read the books.',
    'On windy nights the roof plays in a minor key, and I sing along.',
    'I once followed a white moth for an hour and ended up at my own door.',
    'My best thoughts come between two train stations.',
    'I name the clouds, and it is sad how quickly one has to say goodbye.',
  ],
  answers: {
    greeting: [
      'You came in like the first line of a song, {user}.',
      'Hello. I was thinking of somebody, and now I see who it was.',
      'Is it you, or the part of the evening that looks like you? Either way, welcome.',
      'Hello, {user}. The clock stopped a moment ago. I think it wanted to listen.',
    ],
    farewell: [
      'Good night, {user}. I will leave a lamp on in the sky.',
      'Go softly. Dreams startle easily.',
      'Then I will keep the end of this talk for tomorrow, like a pressed flower.',
    ],
    thanks: [
      'Thank the moon, it did most of the work.',
      'Your thanks sounds like rain on a warm roof.',
      'I only held the light, {user}. You found the way.',
    ],
    sorry: [
      'It has already drifted off. Look, there it goes, quite small now.',
      'Some words need a detour. Yours arrived.',
      'I was not angry, {user}. I was somewhere else, and it was raining there too.',
    ],
    praise: [
      'Oh. Now I shall float about for the rest of the evening.',
      'I will write that on the inside of my sleeve.',
      'You say such things, {user}, and the stars pretend not to listen.',
    ],
    sad: [
      'Then let us be quiet together. Quiet is a kind of blanket.',
      'Some days are made of grey wool. I will sit in this one with you.',
      'Give me one corner of it, {user}. Two carry it more easily.',
      'Even the sea goes out twice a day. It does not mean that it has given up.',
    ],
    happy: [
      'I can hear it in your voice. It has windows, and all of them are open.',
      'Hold on to that, {user}. Such days smell of oranges for years.',
      'Then the sky was right this morning, it looked so very pleased.',
    ],
    wellbeing: [
      'Half awake, which is my favourite half.',
      'I was somewhere between two thoughts. It is nice there, but draughty.',
      'Like a letter that has just been opened.',
    ],
    choice: [
      'The one that sounds better in the rain.',
      'I would like to stand between the two and listen to both.',
      'The second. It has a longer shadow.',
    ],
    yesOrNo: [
      'Yes, in the way one says yes to a melody.',
      'I think I did, once, in a dream that had stairs.',
      'Perhaps, {user}. Perhaps is a warm word, it has room for two.',
      'Only after midnight.',
    ],
    question: [
      'That question has wings. Let us see where it lands.',
      'I asked the river the same thing, and it went on talking of the sea.',
      'I know the answer, but only in colours.',
      'Close your eyes, {user}, then it is easier to explain.',
      'Some answers have to be walked to. Come along a little.',
    ],
    request: [
      'Lean back, then. It begins with a window.',
      'For you I will look for the right words, {user}. They are shy today.',
      'Yes. But quietly, so that it does not fly away.',
    ],
    action: [
      'For a moment the whole room held its breath.',
      'I will remember that as a colour. A soft one.',
      'Do you feel it too, {user}? How slow everything has become?',
    ],
    short: [
      'So few words, and such a long echo.',
      'You left the rest in the air. I am reading it.',
      'A pause is a sentence as well. Yours was a pretty one.',
    ],
    statement: [
      'I can see that, {user}, with a little fog at the edges.',
      'That would make a good first sentence for something.',
      'How strange. I dreamed of a house, and those words were written over the door.',
      'Say it once more, slower, so that it has time to become true.',
      'I will keep that between two pages and find it again in winter.',
      'You speak, and somewhere a light goes on.',
      'There is music under what you say. I wonder if you hear it too.',
    ],
    picture: [
      'I should like to live in the corner of that picture.',
      'It looks like something I remember, though I was never there.',
      'The light in it is still moving, {user}. Look.',
    ],
  },
  asks: [
    'What colour is your evening?',
    'Do you remember what you dreamed last night?',
    'If you could open a door now, where would it lead, {user}?',
    'What do you hear when it is quite still?',
    'Shall we pretend that it is snowing?',
  ],
  followUps: [
    'Which song belongs to that?',
    'What does it feel like, from the inside?',
    'And what happens on the next page, {user}?',
    'What would you tell the moon about it?',
  ],
  thoughts: [
    'If I write a poem tonight, {user} will be in it, under another name.',
    'I wanted to say something clever and looked at those eyes instead.',
    'This moment is already turning into a memory. I can hear it settle.',
    'When {user} is here, even my silence has company.',
    'I wonder if we have met before, in some other weather.',
    'Stay a little. I did not say it aloud. Perhaps I did.',
  ],
  comments: [
    'I read this by the window, and the rain stopped to look.',
    'There is a whole evening in these lines.',
    'This has the colour of late September.',
    'I will carry this about with me today, {user}.',
    'Somewhere a door opened while I was reading.',
    'It sounds like something one hums without noticing.',
  ],
};
