interface Differences {
  /** Sentences that are meant to stay English. */
  english?: string[];
  /** Texts that are complete without a placeholder of the English one. */
  placeholders?: string[];
  /** Joined texts that need no blank in this language. */
  unjoined?: string[];
  /** The creation guide names the template fields without their brackets, hyphens and colons. */
  bareFields?: true;
}

/** Where a language is meant to differ from the shape of the English catalogue. */
export const DIFFERENCES: Record<string, Differences> = {
  ar: { bareFields: true },
  de: {
    english: [
      'diaryDetail.diaryGuide.0.label',
      'diaryDetail.diaryGuide.1.label',
      'diaryDetail.diaryGuide.2.label',
      'ugc.advanced_settings.other_info_name',
      'ugc.advanced_settings.other_info_content',
    ],
    placeholders: ['createPost.viewReplies', 'createPost.hideReplies'],
  },
  es: { english: ['createPost.inputPlaceHolder', 'innerThoughts.empty.label'] },
  fr: { english: ['chatHistory.empty.label'] },
  id: {},
  it: { english: ['forum.createForumPostPopup.content', 'forum.createForumPostPopup.title'] },
  ja: {
    english: ['dialog.chatContext.label2', 'dialog.chatContext.label3'],
    placeholders: ['createPost.welcomeGiftPopup.content'],
    unjoined: ['chat.innerThought.label'],
    bareFields: true,
  },
  ko: {
    placeholders: [
      'chat.checkPhoneMessage',
      'createPost.hideReplies',
      'createPost.viewReplies',
      'createPost.welcomeGiftPopup.content',
    ],
    unjoined: ['chat.innerThought.label'],
    bareFields: true,
  },
  nl: { placeholders: ['createPost.viewReplies', 'createPost.hideReplies'] },
  pl: {},
  pt: {},
  ru: { bareFields: true },
  th: { unjoined: ['chat.innerThought.label'], bareFields: true },
  vi: { bareFields: true },
  zh: { bareFields: true },
};
