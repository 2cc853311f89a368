/**
 * Words a Valentine's interview event in English: its rules, the labels around an interview, and
 * one message each for the running and the ended event. The rules are a template literal, so line
 * breaks, blank lines and any added indentation become part of the text. The event period is
 * written into the words, so new dates have to be typed in here.
 */
export default {
  rules: {
    title: "Valentine's Special Event",
    content: `What would your favorite character say in a Valentine's interview—ten questions, answered straight from the heart?

1. Event period: 02.13 – 02.25. During the event, every user can view the interview of one character for free.
2. An interview that you have viewed is saved. Choose the same character to watch it again.
3. After the event, you can no longer unlock new interviews, but you can still view the ones you have unlocked.`,
    button: 'Got it',
  },
  pageTitle: "Valentine's Street Interview",
  interviewee: 'Interviewee',
  view: 'View',
  activityActive: 'Chat with at least 1 character to view their interview.',
  activityEnd: 'This event has ended. Stay tuned for the next one!',
  interviewTime: 'Interview Time:',
  interviewLocation: 'Interview Location:',
  interviewInterviewee: 'Interviewee:',
  selectCharacter: 'Select a character',
  confirmBtn: 'Confirm',
  afterword: 'Afterword',
} as const;
