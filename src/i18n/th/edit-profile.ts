/*
 * Thai texts for editing the profile and redeeming a gift code, with a separate message for each
 * reason a code is refused.
 */
import type { Namespace } from '../texts';

/**
 * `fieldMaxLength` says "shorter than", so a `length` of 20 tells the user that 19 characters
 * still fit.
 */
export default {
  pageTitle: { label: 'โปรไฟล์' },
  avatar: { label: 'รูปโปรไฟล์' },
  gender: { label: 'อยากให้เรียกคุณว่าอย่างไร?' },
  submitButton: { label: 'บันทึก' },
  nickname: { label: 'ชื่อเล่น', placeholder: 'ชื่อของคุณ' },
  introduction: { label: 'คำแนะนำตัว', placeholder: 'ข้อความนี้จะแสดงในโปรไฟล์ของคุณ' },
  giftCode: {
    invalidCodeError: 'รหัสไม่ถูกต้อง',
    alreadyUsedError: 'รหัสนี้ถูกใช้ไปแล้ว',
    expiredError: 'รหัสนี้หมดอายุแล้ว',
    limitError: 'รหัสนี้ถูกใช้ครบจำนวนแล้ว',
    successToast: 'ใช้รหัสสำเร็จแล้ว',
  },
  fieldMaxLength: '%{field} ต้องสั้นกว่า %{length} ตัวอักษร.',
} satisfies Namespace<'editProfile'>;
