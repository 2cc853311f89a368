/*
 * Vietnamese text for entering and sharing an invitation code.
 */
import type { Namespace } from '../texts';

/**
 * The share text is double-quoted because it contains single quotes. %{MYCODE} is case-sensitive
 * and marks where the user's code goes.
 */
export default {
  enterInvitationCode: 'Nhập mã mời',
  shareInvitationLang:
    "Hãy tham gia Kivotalk! Dùng mã mời %{MYCODE} của tôi để bắt đầu, nhập mã tại trang 'Sửa hồ sơ' rồi cùng vui nhé!",
} satisfies Namespace<'task'>;
