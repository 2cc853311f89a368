/**
 * Words the diary pages in English, from unlocking to the full rules. `label_11` to `label_51` are
 * headings, each paired with the `content_` text of the same number. By these rules more than 5
 * messages the day before qualify a character for the free diary, while 1 is enough to unlock one
 * for hearts: after 4 messages only the paid way is open. If the diary of the most-messaged
 * character is already paid for, the free one passes to the second. The price of 20 hearts is
 * written out in both `content_21` and `content_51`, so change them together.
 */
export default {
  pageTitle: { title: "%{MYCODE}'s Diary" },
  button: { label: 'Start to Chat' },
  unlockDiary: {
    title: 'Unlock the Diary',
    content: "Are you sure you want to unlock this day's diary?",
    button: 'Unlock',
  },
  diaryConfig: {
    crush: "%{char}'s crush diary——The Unspoken HeartBeat",
    lover: "%{char}'s lover diary——A Paired Heartbeat",
    partner: "%{char}'s partner diary——Days Woven Together",
  },
  diaryGuide: [
    {
      id: 1,
      title: 'Locked Diary',
      label: 'Falls from daily conversations but must be unlocked before you can read it.',
    },
    {
      id: 2,
      title: 'Normal Dairy',
      label: 'Earned from daily conversations and available to read right away.',
    },
    { id: 3, title: 'Special Dairy', label: 'A rare diary unlocked by increasing your affection level.' },
  ],
  diaryRules: {
    title: 'Diary Rules',
    label_11: '1. Diary Generation Rules',
    content_11: `Every day you get one free diary, written by a character to whom you sent more than 5 messages the day before.
- Time: The diary is written every day between 10:00 AM and 12:00 PM. We will let you know when it is ready.
- Order: The character to whom you sent the most messages comes first.`,
    label_21: '2. How to Unlock Diaries',
    content_21: `- How: Choose a locked date in the calendar and unlock its diary for 20 hearts.
- Condition: You sent the character at least 1 message the day before that date.
- Time limit: None. You can unlock the diary at any later time.`,
    label_31: '3. Special Diaries',
    content_31:
      'Special diaries appear as your relationship with a character grows deeper. There are three stages: crush → lover → partner. Keep chatting to reach the next one!',
    label_41: '4. Special Diaries vs. Regular Diaries',
    content_41: `- Same day: On a day with a special diary, it takes the place of the regular diary.
- Already unlocked: If you unlocked a regular diary earlier, you can still get a special diary.`,
    label_51: '5. Free Diaries vs. Paid Diaries',
    content_51: `- Next character: If you have already paid to unlock the first character's diary, the free diary goes to the character with the second-most messages, and so on.
- No free diary: If you have paid to unlock the diaries of all these characters, no free diary is written that day.
- More diaries: After the one free diary, each further diary costs 20 hearts.`,
  },
  nodiary: '%{MYCODE} didn’t write a diary today.',
  congratulations: 'Congratulations!',
  check: 'Check',
  diaryUnlocked: 'Diary unlocked.',
  diaryLockedFaild: 'Diary unlock failed. Please try again.',
  typeDiary: 'Types of Diary',
  specialDiaryTips: 'I left a special diary for you.',
} as const;
