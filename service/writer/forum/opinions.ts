/*
 * Holds ready-made opinion posts as plain data, each a title, a body and a thread of comments.
 * They reach a forum through the list of texts that writePost draws from: it fills the slots in
 * title and body at once, but hands the comments on unfilled, and writeComment fills them one by
 * one when they come back as its `own` line. Lines wrapped in hero() are spoken by the character,
 * the plain strings by other members.
 */
import { hero, type Shape } from './shape';

/**
 * Comes last in each round of the text list, right after the theory with the same index. There are
 * three reviews to five rumours, so the fourth and fifth rounds simply go without one, and a sixth
 * review would never be drawn while the rumours stay at five. A sentence around {topic} has to
 * read well both ways: “Tea” in quotation marks, or the bare words this forum when the topic is
 * empty or sad.
 */
export const REVIEWS: Shape[] = [
  {
    title: 'Review: an afternoon with {hero}',
    body: 'Conversation: excellent. Punctuality: a matter of opinion. I was looked at as if I had said something clever, twice. Four and a half stars.',
    comments: [
      hero('I would like to discuss the missing half star.'),
      'Twice! I only got the look once, and I had sneezed.',
      'It was a very clever sneeze.',
      'Accurate review. I would add: bring comfortable shoes.',
      'Where does one book? Asking for me.',
      'You do not book. You just stand somewhere and it happens.',
      'The half star is for leaving, I assume.',
      'Found this review helpful. Also slightly jealous.',
    ],
  },
  {
    title: 'I ranked every place to sit around here',
    body: 'Third: the steps, sunny but busy. Second: the window seat. First: the wobbly bench where people talk about {topic} and think nobody hears.',
    comments: [
      'The window seat was robbed.',
      'Delete this, the bench was my secret.',
      'It has a queue. It was never a secret.',
      hero('Wait. Nobody hears on that bench. Correct?'),
      'No mention of the floor? The floor is always there for you.',
      'The floor has never let me down any further.',
      'Finally, some serious research on this forum.',
      'Please do doors next. I have strong feelings about doors.',
    ],
  },
  {
    title: 'I followed {hero}’s advice for a week',
    body: 'Seven days, no exceptions. I got up earlier, said what I meant and made one enemy and two friends. I am exhausted. Would recommend.',
    comments: [
      'Two to one is a very good rate.',
      hero('I did not think anybody was listening. I would have been more careful.'),
      'Too late, it is a movement now.',
      'I tried saying what I meant and it turns out I mean very little.',
      'Hello, I am the enemy. It was a fair point, honestly.',
      'Make that three friends, then.',
      'You lost me at getting up earlier.',
      'Do a month. For science.',
    ],
  },
];

/**
 * Titles are compared after filling, so with the hero Aria the first theory becomes “Theory: Aria
 * has a twin”. If the forum has that title already, the next one gets “(part 2)”, and then “(part
 * 3)”, because the earlier parts begin with the same words and are counted too. For the same
 * reason no title should begin with the whole of another, or its part number would run ahead.
 */
export const THEORIES: Shape[] = [
  {
    title: 'Theory: {hero} has a twin',
    body: 'Hear me out. Seen at both ends of town within five minutes. Likes olives on Monday, hates them on Friday. I have a board with string on it.',
    comments: [
      'Or, and stay with me, there are good and bad olives.',
      hero('There is only one of me. Most people find that plenty.'),
      'Exactly what a twin would say.',
      'May we see the board? I love a board.',
      'Why stop at two? My evidence points to four.',
      'Your evidence is a hall of mirrors, we have been over this.',
      'Five minutes is easy if you cut through the laundry.',
      'I believe it, purely because it is more fun.',
    ],
  },
  {
    title: 'Everything here happens on a Tuesday',
    body: 'I went through every big event in {topic} and nine of ten were on a Tuesday. The tenth was just after midnight on a Wednesday. Explain that.',
    comments: [
      'I was born on a Tuesday. Am I involved?',
      'You only come here on Tuesdays.',
      'Do not bring method into this.',
      hero('I have plans next Tuesday, and now I am nervous about them.'),
      'Monday is for dread and Wednesday is for recovery. It adds up.',
      'And Thursday? Nobody ever thinks of Thursday.',
      'I checked your figures and I am sorry to say they hold.',
      'Staying in bed next week, just in case.',
    ],
  },
  {
    title: 'Is {persona} secretly running everything?',
    body: 'Think about it. Always there when something happens, never surprised, and {hero} goes quiet whenever the name comes up.',
    comments: [
      hero('I do not go quiet. I pause for effect.'),
      'That pause lasted until the next morning.',
      'I timed it. The effect was considerable.',
      'If so, I would like to say that I am happy with the management.',
      'Sometimes I feel we only talk when {persona} is looking.',
      'Stop it. I want to sleep tonight.',
      'The quiet ones always have the keys.',
      'If you are reading this: more weekends, please.',
    ],
  },
];
