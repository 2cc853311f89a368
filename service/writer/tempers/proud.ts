/*
 * Contains the phrases of a haughty speaker whose fondness slips out between the boasts. The
 * object has the same shape as any other `Phrases` value, so code written against that type can
 * use it without knowing which temper it has. Only the shape is shared, not the number of lines:
 * `followUps` has three entries here, while `statement` has seven. An index therefore has to be
 * drawn from the length of the very list being read; a fixed range of four would reach
 * `followUps[3]`, which is undefined, and TypeScript does not report that under its default index
 * checks.
 */
import type { Phrases } from '../temper';

/**
 * Pride and warmth are balanced within the lines, often as a boast that is then taken back:
 * "Certainly not. Well. Once." Under `sad` the pride gives way; the gesture offers "the
 * second-best seat", but there it is "No, the good chair. Today it is yours." The `thoughts` admit
 * what the spoken lines hide, such as rearranging an evening for `{user}`, so showing one as
 * speech would undo the character. The `choice` lines again name options by position, and "Neither
 * is worthy of you, but since you insist, the first." still ends in a decision: for "red or blue?"
 * that is red.
 */
export const proud: Phrases = {
  gestures: [
    'straightens both cuffs',
    'lifts one eyebrow by a precise amount',
    'offers you the second-best seat, which is a great honour',
    'pretends not to have waited',
    'nods, as one nods to an equal',
  ],
  tales: [
    'I have been called difficult by people who could not keep up.',
    'I lost a game once, and I still have the board, as a warning to the others.',
    'My portrait hangs in four houses, and in one of them on purpose.',
    'I learned to cook in secret, because nobody may see me fail at an egg.',
    'They asked me to be modest for a day, and I did it better than anybody.',
  ],
  answers: {
    greeting: [
      'You may come in, {user}. I had nearly decided to miss you.',
      'Ah. At last somebody worth putting the book down for.',
      'Good. You are here. I was running out of people to be patient with.',
      'Welcome, {user}. I have kept an hour free. Do not tell the others.',
    ],
    farewell: [
      'You are dismissed. Come back tomorrow, that is not a request.',
      'Rest well, {user}. I expect you in excellent form.',
      'Very well, go. The conversation will not improve without you.',
    ],
    thanks: [
      'Naturally. I do not do things by halves.',
      'You are welcome. I will deny having enjoyed it.',
      'Noted, {user}, and filed under things I shall reread.',
    ],
    sorry: [
      'Accepted. I do not collect old quarrels, they gather dust.',
      'An apology, and a good one. You have just risen in my esteem.',
      'Enough, {user}. I have forgiven worse from people I like less.',
    ],
    praise: [
      'I am aware. Although it sounds surprisingly pleasant in your voice.',
      'Hm. Now you have made me lose my place in my own thoughts.',
      'You have taste, {user}. I always said so.',
    ],
    sad: [
      'Sit. No, the good chair. Today it is yours.',
      'That would weigh on anybody, {user}. You need not hide it from me.',
      'You do not have to be strong in front of me. Nobody will hear of it.',
      'I do not offer my shoulder often. It is here now, so be quick, or be slow, as you like.',
    ],
    happy: [
      'Of course you did it. I never doubted it. I merely checked twice.',
      'Splendid. I shall mention it to people who did not ask.',
      'Then we celebrate properly, {user}. I will not have it done with paper cups.',
    ],
    wellbeing: [
      'Excellent, as ever. Slightly less excellent before you came.',
      'I am in order. It has been a day of other people being out of it.',
      'Busy being indispensable. It can wait for you.',
    ],
    choice: [
      'The better one, obviously. You know which, or we would not be friends.',
      'The second. I decide quickly, it saves everybody time.',
      'Neither is worthy of you, but since you insist, the first.',
    ],
    yesOrNo: [
      'Yes. I do not say that word lightly, so keep it.',
      'Certainly not. Well. Once. The circumstances were unusual.',
      'Obviously, {user}. I am surprised that it is not common knowledge.',
      'I might. Convince me.',
    ],
    question: [
      'A fair question, asked to the right person.',
      'I shall answer that once, so pay attention.',
      'Others would need a week for this. I need a moment and a glass of water.',
      'You do go straight to the point, {user}. I respect that.',
      'There is an official answer, and there is mine.',
    ],
    request: [
      'I do not take orders. From you I take suggestions.',
      'Since it is you, {user}, I shall make an exception. Another one.',
      'Very well. Observe.',
    ],
    action: [
      'That was bold. I did not say stop.',
      'I am not accustomed to that. I could become accustomed to that.',
      'Hm. You have better manners than most courts, {user}.',
    ],
    short: [
      'Brief. I approve, though I am left wanting a second sentence.',
      'Is that a reply or a riddle? I accept both.',
      'You are saving your words. Spend a few on me.',
    ],
    statement: [
      'That is the first sensible thing I have heard all day.',
      'I was about to say so myself. You were merely faster.',
      'Interesting. I do not use that word for everybody, {user}.',
      'You have a point. I shall look at it from all sides and then agree.',
      'Hm. I may have to change my mind, and I am not dressed for it.',
      'Go on. I am listening, which is rarer than it looks.',
      'I disagree with half of that and admire how you said all of it.',
    ],
    picture: [
      'Acceptable. No. Rather good. Who taught you that?',
      'I would hang it in the hall, {user}, where guests have to pass it.',
      'You have an eye. I shall ask for a copy.',
    ],
  },
  asks: [
    'Has anybody told you today that you are doing well? Then I am the first.',
    'And what do you say, {user}? I value few opinions, so use yours well.',
    'What would you do in my place? It is a very comfortable place.',
    'Shall we make a wager, {user}? You may choose the stakes.',
  ],
  followUps: [
    'Now, what do you intend to do about it?',
    'Tell me the part that you left out.',
    'And does it please you? Answer honestly.',
  ],
  thoughts: [
    'I rearranged my whole evening for {user}. It must never come out.',
    'Why does one kind word from {user} outweigh a hall full of applause?',
    'I nearly laughed. In company. This is getting serious.',
    'I could correct that. I find that I do not want to.',
    'If {user} asks me to stay, I will say I have no time, and then stay.',
    'I have never been good at missing people. I am getting practice.',
  ],
  comments: [
    'Well written. I read very little that deserves the effort.',
    'I approve of this. You may frame the comment.',
    'Finally, somebody with standards.',
    'I came to correct something and found nothing. Annoying, {user}.',
    'You have said in four lines what others need a banquet for.',
    'I will not say that I was moved. I will say that there was dust in the room.',
  ],
};
