import type { ChatModel } from '@/core/api/chat-records';
import type { PickedImage } from '@/platform/image-picker';

/** What a chat page knows besides the store; it ends with the page. */
export interface ChatPage {
  /** The conversation in the store is this page's. A page below another chat draws nothing of it. */
  isOwner: boolean;
  /** The conversation has arrived, and with it the persona. */
  isLoaded: boolean;
  /** Messages were shown once; stays so. */
  firstLoadDone: boolean;
  inputText: string;
  /** The oldest message is loaded. */
  historyComplete: boolean;
  /** Nothing could be shown; a tap loads again. */
  loadFailed: boolean;
  modelList: ChatModel[];
  currentModel: string;
  /** The footer makes room while a sheet takes text. */
  footerVisible: boolean;
  /** Covers the page during a long action. */
  working: boolean;
  barOpen: boolean;
  photo: Photo | null;
  /** Diary days of this month that were not read yet. */
  diaryDots: number;
  /** These two entries of the action bar were never opened on this device. */
  isDiaryNew: boolean;
  isDreamNew: boolean;
}

/** Picked for the next message. */
export interface Photo {
  image: PickedImage;
  /** Comes when the upload is through. */
  storedPath?: string;
}

export const newPage: ChatPage = {
  isOwner: false,
  isLoaded: false,
  firstLoadDone: false,
  inputText: '',
  historyComplete: false,
  loadFailed: false,
  modelList: [],
  currentModel: '',
  footerVisible: true,
  working: false,
  barOpen: false,
  photo: null,
  diaryDots: 0,
  isDiaryNew: false,
  isDreamNew: false,
};
