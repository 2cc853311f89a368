/*
 * Thai texts for the first steps of a new user: gender, age, character taste and the request to
 * turn on notifications. The toasts name the choice that is still to be made.
 */
import type { Namespace } from '../texts';

/**
 * The gender codes don't follow the list order: male is 2, female 1, other 3. `show` is the word
 * without the emoji. `label3` to `label5` read as one sentence, so the spaces that end the first
 * two must stay.
 */
export default {
  gender: [
    { label: '👨 ชาย', value: 2, show: 'ชาย', display: '👨 ชาย' },
    { label: '👩 หญิง', value: 1, show: 'หญิง', display: '👩 หญิง' },
    { label: '🤖 อื่นๆ', value: 3, show: 'อื่นๆ', display: '🤖 อื่นๆ' },
  ],
  yourGender: 'เพศของคุณ',
  yourAge: 'อายุของคุณ',
  genderIntro:
    'เนื้อหาที่แนะนำแก่ผู้เยาว์และการใช้งานของผู้เยาว์จะถูกจำกัดอย่างเคร่งครัด โดยห้ามเนื้อหา NSFW และเนื้อหาที่ไม่เหมาะสมอื่นๆ ทั้งหมด.',
  buttonContinue: 'ดำเนินการต่อ',
  buttonStart: 'เริ่มเลย',
  buttonSetting: 'เปิดการตั้งค่า',
  buttonSkip: 'ข้าม',
  charaterLove: 'คุณสนใจตัวละครประเภทไหนบน Kivotalk?',
  label1: 'รับการแจ้งเตือน',
  label2: 'เปิดการแจ้งเตือนในการตั้งค่า เพื่อไม่ให้พลาดข้อความจากบอท',
  label3: 'สำรวจมากกว่า ',
  label4: 'ตัวละครที่คุณ ',
  label5: 'อาจสนใจ',
  label10: 'เลือก 1-4 ประเภท',
  toastError: 'กรุณาเลือกเพศของคุณ',
  toastErrorInterestGender: 'กรุณาเลือกเพศที่คุณสนใจ',
  toastErrorInterestCharacter: 'กรุณาเลือกประเภทตัวละครที่คุณชอบ',
  likes: 'คุณสนใจตัวละครประเภทไหนบน Kivotalk?',
  likesDescription: 'เลือกได้มากกว่าหนึ่งข้อ เราจะแนะนำตัวละครตามเพศที่คุณสนใจในหน้าหลัก.',
} satisfies Namespace<'boarding'>;
