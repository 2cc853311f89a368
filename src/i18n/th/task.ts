/*
 * Thai invitation texts; here `%{MYCODE}` takes the sender's invitation code.
 */
import type { Namespace } from '../texts';

export default {
  enterInvitationCode: 'กรอกรหัสเชิญ',
  shareInvitationLang:
    'มาเล่น Kivotalk ด้วยกัน! เริ่มต้นด้วยรหัสเชิญของฉัน %{MYCODE} โดยกรอกในหน้า "แก้ไขโปรไฟล์" แล้วมาสนุกกันเลย!',
} satisfies Namespace<'task'>;
