/*
 * Vietnamese captions for listing, creating and editing the user's own personas. The same form
 * wording serves several states, which is why there are three submit captions: submitButton1 says
 * done, submitButton2 create and submitButton3 update.
 */
import type { Namespace } from '../texts';

/**
 * Under prompt, the placeholder invites free text, while age, appearance and personality are
 * separate short captions. default is the short "default" mark; setDefault is the longer phrase
 * that applies a persona to all conversations.
 */
export default {
  pageTitle: { label: 'Nhân vật của tôi' },
  createTitle: { label: 'Tạo nhân vật' },
  editTitle: { label: 'Sửa nhân vật' },
  deleteButton: { label: 'Xóa' },
  editButton: { label: 'Sửa' },
  submitButton1: { label: 'Xong' },
  submitButton2: { label: 'Tạo' },
  submitButton3: { label: 'Cập nhật' },
  name: { label: 'Tên của bạn' },
  gender: { label: 'Giới tính' },
  avatar: { label: 'Ảnh đại diện' },
  default: { label: 'Mặc định' },
  prompt: {
    label: 'Về tôi',
    placeholder: 'Hãy viết bất cứ điều gì bạn muốn nhân vật biết về mình.',
    age: 'Tuổi',
    appearance: 'Ngoại hình',
    personality: 'Tính cách',
  },
  setDefault: 'Mặc định cho mọi cuộc trò chuyện',
} satisfies Namespace<'persona'>;
