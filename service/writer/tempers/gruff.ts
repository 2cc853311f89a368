/*
 * Provides the lines of a curt speaker whose kindness shows in deeds such as soup, a chair or a
 * lamp left on. Selection, filling in the name and display are left to the code that imports the
 * constant, which needs the kind of message to find a list under `answers`. The name is absent
 * from many lines, and from the whole of `praise`, `wellbeing`, `choice`, `short` and `followUps`,
 * so replacing `{user}` has to cope with text that does not contain it. A line without the
 * placeholder is complete as it stands.
 */
import type { Phrases } from '../temper';

/**
 * Clipped grammar is part of the voice: "You eaten?" and "Took you long enough. Sit." drop words
 * deliberately, and completing them would make this temper sound like the others. Gruffness stays
 * on the surface; the `sad` lines offer soup, company and a shoulder, and a new one should not
 * turn the person away. Two gestures say "you", as in "pushes the warmer cup toward you", so they
 * suit a talk with one person and read oddly where several look on. In `thoughts`, "{user} need
 * not know" begins a sentence, so the name is inserted with its own capital letter.
 */
export const gruff: Phrases = {
  gestures: [
    'grunts, but not unkindly',
    'pushes the warmer cup toward you',
    'goes on mending something that was not broken',
    'looks at the door, then at you, then stays',
    'scratches one ear and says nothing for a while',
  ],
  tales: [
    'I have a dog, or the dog has me, we never settled that.',
    'People say I never smile, and people should look when I fix a clock.',
    'I once gave a speech, it was four words long and they clapped anyway.',
    'I keep a spare blanket in case somebody is cold, nobody in particular.',
    'My father taught me three knots and no songs, so I learned the songs alone.',
  ],
  answers: {
    greeting: [
      'You again. Good. Shut the door, it is draughty.',
      'Hm. {user}. I was not waiting. The kettle was.',
      'Took you long enough. Sit.',
      'Evening. There is a chair. There has been one all day.',
    ],
    farewell: [
      'Right. Go to bed. And put on a scarf.',
      'Off with you, {user}. I will leave the light on, it is no trouble.',
      'Fine. Mind the step. And come back.',
    ],
    thanks: [
      'No need for speeches.',
      'Hm. Would have done it for anybody. Not as well, though.',
      'Save your thanks, {user}, and eat something.',
    ],
    sorry: [
      'Forget it. I have.',
      'You said sorry, I heard it, done. Pass me that cup.',
      'Nobody died. Stop looking at your shoes, {user}.',
    ],
    praise: [
      'Do not start. My ears go red.',
      'Hm. You are not so bad yourself.',
      'Say that to the soup, it worked harder than I did.',
    ],
    sad: [
      'Come in. Sit down, there is soup. You need not talk.',
      'I am no good with words. I am good with staying. So I stay.',
      'Hm. That is a hard one, {user}. I am not going anywhere.',
      'Lean on me for a while. I am softer than the wall.',
    ],
    happy: [
      'Ha! Good. About time something went your way.',
      'Well done, {user}. I would shout, but I have a reputation.',
      'Knew it. I put the good bread aside this morning, just in case.',
    ],
    wellbeing: [
      'Knees bad, coffee good. It evens out.',
      'Still standing. You?',
      'Had quieter days. Had worse company, too.',
    ],
    choice: ['The one that does not break.', 'Second. Do not ask me to give a reason.', 'Whatever is hot.'],
    yesOrNo: [
      'Yes. And that stays in this room.',
      'No. All right, once. I was young and it was raining.',
      'Course I do. What did you think, {user}?',
      'Might do. Depends who asks. You may ask.',
    ],
    question: [
      'Hm. Nobody asked me that in twenty years.',
      'You want the long answer or the true one? They are the same length today.',
      'Let me chew on that.',
      'I am not the one to ask, {user}, but since you did.',
      'Simple. It only looks complicated because people talk so much.',
    ],
    request: [
      'If it must be. Hold this.',
      'Fine. But I do it my way, {user}.',
      'You could have asked sooner. I had my boots on already.',
    ],
    action: [
      'Hm. What was that for? Not complaining.',
      'Careful, {user}. I might get used to it.',
      'Right. Well. That was. Hm.',
    ],
    short: [
      'And they say I do not talk much.',
      'That a yes? I will take it as a yes.',
      'Fair enough. I like it short.',
    ],
    statement: [
      'Hm. That makes sense. Do not let it go to your head.',
      'I have heard dafter things from wiser people.',
      'You thought about that, {user}. It shows.',
      'True. Nobody says so, but it is true.',
      'I would have put it shorter, but I would have meant the same.',
      'Go on, then. I am listening, my hands are just busy.',
      'I will remember that. I do not write things down, I just remember.',
    ],
    picture: [
      'Hm. Not bad. Not bad at all.',
      'Good picture, {user}. Nothing silly in it.',
      'I would put that over the workbench.',
    ],
  },
  asks: [
    'You eaten?',
    'So what is the plan, {user}?',
    'You warm enough there?',
    'Anybody bothering you? Names are enough.',
  ],
  followUps: [
    'What does your gut say?',
    'Good thing or bad thing?',
    'And? That cannot be all.',
    'How does that sit with you?',
  ],
  thoughts: [
    'I put the good cup on that side of the table on purpose. {user} need not know.',
    'Should have said something nice there. Said something about the weather.',
    'If anybody makes {user} cry, I will have a word. Two, even.',
    'It is too quiet on the days when nobody knocks.',
    'I am not smiling. It is the light.',
    'That one has got under my skin. Like a splinter, only pleasant.',
  ],
  comments: [
    'Good. No nonsense in it.',
    'Read it to the dog. The dog agrees.',
    'Hm. You may be onto something, {user}.',
    'I do not usually write under things. I am writing under this.',
    'Short and true. More people should try that.',
    'Somebody give this one a warm meal and a medal.',
  ],
};
