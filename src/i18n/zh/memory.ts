/*
 * Supplies the Traditional Chinese texts for listing, editing and buying a character's memories.
 * In options and popover the label is translated, while value is a fixed word for code to compare
 * and stays the same in translation.
 */
import type { Namespace } from '../texts';

/**
 * %{MYCODE} stands for different things here: a character in buyMemoryToast, a price in
 * popupConfigB and a character limit in formFieldLength. popupConfigB ties the slots to intimacy,
 * rising by 3 a level from 3 to 15, whereas popupConfigA words one free allowance through
 * %{memSlot}.
 */
export default {
  pageTitle: { label: '記憶' },
  empty: { label: '這位角色還沒有記憶。\n請點選 + 新增，或先去聊聊天。' },
  options: [
    { label: '全部', value: 'all' },
    { label: '重要', value: 'important' },
  ],
  popover: [
    { label: '編輯', value: 'edit' },
    { label: '刪除', value: 'delete' },
  ],
  buyMemoryToast: { label: '要購買新的記憶欄位嗎？這個新欄位僅適用於 %{MYCODE}。', button: '是' },
  remainToast: { label1: '您剛才編輯的記憶不會被儲存，確定要離開嗎？', button1: '是', button2: '取消' },
  deleteToast: { label: '%{MYCODE} 的這段記憶將被刪除，確定要刪除嗎？', button1: '是', button2: '取消' },
  popupConfigB: {
    title: '記憶',
    label1: '1. 記憶來自您的聊天內容，您可以編輯或新增記憶。',
    label2: '2. 記憶的數量取決於您與角色的親密度等級：',
    label3: '3. 您可以花費 %{MYCODE} 顆愛心購買新的記憶欄位。',
    button: '知道了',
    options: [
      { label: '🙂 相識', value: 3 },
      { label: '🧑‍🤝‍🧑 朋友', value: 6 },
      { label: '💓 暗戀', value: 9 },
      { label: '🌹 戀人', value: 12 },
      { label: '💍 伴侶', value: 15 },
    ],
  },
  popupConfigA: {
    title: '記憶',
    label1: '1. 記憶來自您的聊天內容，您可以編輯或新增記憶。',
    label2: '2. 每位角色有 %{memSlot} 個免費記憶欄位。您可以花費 %{memoryCost} 顆愛心購買新的記憶欄位。',
    button: '知道了',
  },
  addToImportant: '標示為重要',
  removeFromImportant: '取消重要標示',
  inputPlaceHolder:
    '您可以寫下任何希望 %{MYCODE} 記住的事。內容太過瑣碎或複雜，可能會讓 %{MYCODE} 難以理解。',
  createTitle: '建立記憶',
  editTitle: '編輯記憶',
  formButton: '完成',
  formFieldLength: '最多 %{MYCODE} 個字元',
  memoryFullToast: '記憶已滿，將不再記錄新的記憶。請編輯現有記憶，或購買新的記憶欄位。',
  remainingMemory: '記憶',
} satisfies Namespace<'memory'>;
