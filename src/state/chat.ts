import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { affinityProgress } from '@/core/affinity';
import type { ChatPersona, RoleConversation } from '@/core/api/chat-records';
import type { PhoneRecord } from '@/core/api/phone-records';
import type { ChatMessage } from '@/core/chat-lists';
import { DEFAULT_TEXT_SIZE } from '@/core/chat-text-size';

/** Where the pressed bubble stands in the window. */
export interface MaskAnchor {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** One flag for each popup and sheet of the chat page. */
const noPopups = {
  showHistoryLimitPopup: false,
  showFunctionLimitPopup: false,
  showResetPopup: false,
  showDeletePopup: false,
  showMsgLimitPopup: false,
  showAppStorePopup: false,
  showModelScorePopup: false,
  showAffinityPopup: false,
  showMorePopup: false,
  showEditPopup: false,
  showSubscriptionPopup: false,
  showChatModePopup: false,
  showInnerThoughtPopup: false,
  showConnectedPopup: false,
  showCollectPopup: false,
  showPreviewImage: false,
  showBatchDeletePopup: false,
  showCheckPhonePopup: false,
  showVoiceToast: false,
  showFeedbackPopup: false,
  showTextSizePopup: false,
};

export type ChatPopup = keyof typeof noPopups;

export interface ChatState {
  showPopups: Record<ChatPopup, boolean>;
  /** Empty: the service picks the latest conversation with the character. */
  convId: string;
  /** Oldest first. */
  chatLists: ChatMessage[];
  chatItems: RoleConversation[];
  /** A send, regenerate or continue waits for its reply. */
  msgSendingLocked: boolean;
  loading: boolean;
  /** While true, a tap on a character card opens no chat. */
  loadingShare: boolean;
  /** The reply that can be browsed, regenerated and continued. */
  lastCharMessage: string | null;
  /** What the menu, the editor, the feedback and the inner-thought sheet are about. */
  activeMessage: ChatMessage | null;
  hadJumpPayOnChat: boolean;
  /** "yes": leaving the chat asks for a rating. */
  popWindow: string;
  totalScore: number;
  /** Fill of the affinity bar, from 0 to 1. */
  barProgress: number;
  /** Null until the user has chosen. */
  enableAffinity: boolean | null;
  pinChat: boolean;
  /** Characters in the order in which their chats were opened. */
  roleIds: string[];
  maskVisible: boolean;
  maskAnchor: MaskAnchor;
  isCheckMode: boolean;
  /** Shown by the full-screen preview. */
  imagesUrls: { uri: string }[];
  currentPersona: ChatPersona | null;
  connectedDays: number;
  phoneDetail: PhoneRecord | null;
  enableVoice: boolean;
  /** The character's voice, if it has one. */
  showVoiceEntry: string | null;
  textSize: number;
}

const initialState: ChatState = {
  showPopups: noPopups,
  convId: '',
  chatLists: [],
  chatItems: [],
  msgSendingLocked: false,
  loading: false,
  loadingShare: false,
  lastCharMessage: null,
  activeMessage: null,
  hadJumpPayOnChat: false,
  popWindow: 'no',
  totalScore: 0,
  barProgress: 0,
  enableAffinity: false,
  pinChat: false,
  roleIds: [],
  maskVisible: false,
  maskAnchor: { x: 0, y: 0, w: 0, h: 0 },
  isCheckMode: false,
  imagesUrls: [],
  currentPersona: null,
  connectedDays: 0,
  phoneDetail: null,
  enableVoice: true,
  showVoiceEntry: null,
  textSize: DEFAULT_TEXT_SIZE,
};

const write =
  <Field extends keyof ChatState>(field: Field) =>
  (state: ChatState, { payload }: PayloadAction<ChatState[Field]>) => {
    state[field] = payload;
  };

const show =
  (popup: ChatPopup) =>
  (state: ChatState, { payload }: PayloadAction<boolean>) => {
    state.showPopups[popup] = payload;
  };

const slice = createSlice({
  name: 'chat',
  initialState,
  reducers: {
    updateChatLists(state, { payload }: PayloadAction<ChatMessage[]>) {
      const last = payload.at(-1);
      state.chatLists = payload;
      // A lone greeting can be neither regenerated nor continued.
      state.lastCharMessage = payload.length > 1 && last?.role === 'char' ? last.msg_id : null;
    },
    updateTotalScore(state, { payload }: PayloadAction<number>) {
      state.totalScore = payload;
      state.barProgress = affinityProgress(payload) ?? state.barProgress;
    },
    updateConvId(state, { payload }: PayloadAction<string>) {
      // A rating that is due is about the conversation in which it became due.
      if (payload !== state.convId) state.popWindow = initialState.popWindow;
      state.convId = payload;
    },
    /** What belongs to one conversation goes, its popups included; wishes of the user stay. */
    clearConversation: ({ textSize, hadJumpPayOnChat, loadingShare, roleIds }) => ({
      ...initialState,
      textSize,
      hadJumpPayOnChat,
      loadingShare,
      roleIds,
    }),

    updateChatItems: write('chatItems'),
    updateMsgSendingLocked: write('msgSendingLocked'),
    updateLoading: write('loading'),
    updateLoadingShare: write('loadingShare'),
    updateActiveMessage: write('activeMessage'),
    updateHadJumpPayOnChat: write('hadJumpPayOnChat'),
    updatePopWindow: write('popWindow'),
    updateEnableAffinity: write('enableAffinity'),
    updatePinChat: write('pinChat'),
    updateRoleIds: write('roleIds'),
    updateMaskVisible: write('maskVisible'),
    updateMaskAnchor: write('maskAnchor'),
    updateIsCheckChatList: write('isCheckMode'),
    updateImageUrl: write('imagesUrls'),
    updateCurrentPersona: write('currentPersona'),
    updateConnectedDays: write('connectedDays'),
    updateStorePhoneDetail: write('phoneDetail'),
    updateEnableVoice: write('enableVoice'),
    updateShowVoiceEntry: write('showVoiceEntry'),
    updateTextSize: write('textSize'),

    updateShowHistoryLimitPopup: show('showHistoryLimitPopup'),
    updateShowFunctionLimitPopup: show('showFunctionLimitPopup'),
    updateShowResetPopup: show('showResetPopup'),
    updateShowDeletePopup: show('showDeletePopup'),
    updateShowMsgLimitPopup: show('showMsgLimitPopup'),
    updateShowAppStorePopup: show('showAppStorePopup'),
    updateShowModelScorePopup: show('showModelScorePopup'),
    updateShowAffinityPopup: show('showAffinityPopup'),
    updateShowMorePopup: show('showMorePopup'),
    updateShowEditPopup: show('showEditPopup'),
    updateShowSubModal: show('showSubscriptionPopup'),
    updateShowChatModePopup: show('showChatModePopup'),
    updateShowInnerThoughtPopup: show('showInnerThoughtPopup'),
    updateShowConnectedPopup: show('showConnectedPopup'),
    updateShowCollectPopup: show('showCollectPopup'),
    updateShowPreviewImage: show('showPreviewImage'),
    updateShowBatchDeletePopup: show('showBatchDeletePopup'),
    updateShowCheckPhonePopup: show('showCheckPhonePopup'),
    updateShowVoiceToast: show('showVoiceToast'),
    updateShowFeedback: show('showFeedbackPopup'),
    updateShowTextSize: show('showTextSizePopup'),
  },
});

export const {
  updateChatLists,
  updateTotalScore,
  clearConversation,
  updateConvId,
  updateChatItems,
  updateMsgSendingLocked,
  updateLoading,
  updateLoadingShare,
  updateActiveMessage,
  updateHadJumpPayOnChat,
  updatePopWindow,
  updateEnableAffinity,
  updatePinChat,
  updateRoleIds,
  updateMaskVisible,
  updateMaskAnchor,
  updateIsCheckChatList,
  updateImageUrl,
  updateCurrentPersona,
  updateConnectedDays,
  updateStorePhoneDetail,
  updateEnableVoice,
  updateShowVoiceEntry,
  updateTextSize,
  updateShowHistoryLimitPopup,
  updateShowFunctionLimitPopup,
  updateShowResetPopup,
  updateShowDeletePopup,
  updateShowMsgLimitPopup,
  updateShowAppStorePopup,
  updateShowModelScorePopup,
  updateShowAffinityPopup,
  updateShowMorePopup,
  updateShowEditPopup,
  updateShowSubModal,
  updateShowChatModePopup,
  updateShowInnerThoughtPopup,
  updateShowConnectedPopup,
  updateShowCollectPopup,
  updateShowPreviewImage,
  updateShowBatchDeletePopup,
  updateShowCheckPhonePopup,
  updateShowVoiceToast,
  updateShowFeedback: updateShowFeedbackPopup,
  updateShowTextSize: updateShowTextSizePopup,
} = slice.actions;
export const chatReducer = slice.reducer;

/** A popup or a lock that stood when the app was closed would never end: what was said returns, those do not. */
export function restoreChat(kept: unknown): ChatState {
  const stored = kept as Partial<ChatState> | null | undefined;
  if (!Array.isArray(stored?.chatLists)) return initialState;
  const { convId, chatLists, textSize, phoneDetail } = { ...initialState, ...stored };
  return {
    ...initialState,
    convId,
    textSize,
    phoneDetail,
    chatLists: chatLists.filter((message) => message?.msg_id && !message.__isLoading),
  };
}
