/*
 * Thai texts for a character's memories: listing, adding, editing, deleting and buying room for
 * more. The two popup configurations explain the same feature under different rules: A states one
 * free allowance through `%{memSlot}`, while B ties the number of memories to the relationship and
 * lists 3 for an acquaintance up to 15 for a life partner.
 */
import type { Namespace } from '../texts';

/**
 * What `%{MYCODE}` stands for depends on the text: the character in the buy and delete questions,
 * the price in `popupConfigB.label3`, the character limit in `formFieldLength`. A value of 200
 * there gives "กรอกได้ไม่เกิน 200 ตัวอักษร". In `inputPlaceHolder` it occurs twice, and one value
 * fills both places.
 */
export default {
  pageTitle: { label: 'ความทรงจำ' },
  empty: { label: 'ตัวละครนี้ยังไม่มีความทรงจำ\nกรุณาแตะ + เพื่อเพิ่ม หรือไปแชทกันก่อน' },
  options: [
    { label: 'ทั้งหมด', value: 'all' },
    { label: 'สำคัญ', value: 'important' },
  ],
  popover: [
    { label: 'แก้ไข', value: 'edit' },
    { label: 'ลบ', value: 'delete' },
  ],
  buyMemoryToast: {
    label: 'ต้องการซื้อช่องความทรงจำใหม่ไหม? ช่องนี้ใช้ได้กับ %{MYCODE} เท่านั้น',
    button: 'ใช่',
  },
  remainToast: {
    label1: 'ความทรงจำที่เพิ่งแก้ไขจะไม่ถูกบันทึก ต้องการออกใช่ไหม?',
    button1: 'ใช่',
    button2: 'ยกเลิก',
  },
  deleteToast: {
    label: 'ความทรงจำนี้ของ %{MYCODE} จะถูกลบ ต้องการลบใช่ไหม?',
    button1: 'ใช่',
    button2: 'ยกเลิก',
  },
  popupConfigB: {
    title: 'ความทรงจำ',
    label1: '1. ความทรงจำมาจากแชทของคุณ โดยคุณแก้ไขและเพิ่มใหม่ได้',
    label2: '2. จำนวนความทรงจำขึ้นอยู่กับระดับความสัมพันธ์ของคุณกับตัวละคร:',
    label3: '3. คุณซื้อความทรงจำใหม่ได้ในราคา %{MYCODE} หัวใจ',
    button: 'เข้าใจแล้ว',
    options: [
      { label: '🙂 คนรู้จัก', value: 3 },
      { label: '🧑‍🤝‍🧑 เพื่อน', value: 6 },
      { label: '💓 ครัช', value: 9 },
      { label: '🌹 คนรัก', value: 12 },
      { label: '💍 คู่ชีวิต', value: 15 },
    ],
  },
  popupConfigA: {
    title: 'ความทรงจำ',
    label1: '1. ความทรงจำมาจากแชทของคุณ โดยคุณแก้ไขและเพิ่มใหม่ได้',
    label2: '2. ตัวละครแต่ละตัวมีความทรงจำฟรี %{memSlot} ช่อง คุณซื้อความทรงจำใหม่ได้ในราคา %{memoryCost} หัวใจ',
    button: 'เข้าใจแล้ว',
  },
  addToImportant: 'ตั้งเป็นเรื่องสำคัญ',
  removeFromImportant: 'นำออกจากเรื่องสำคัญ',
  inputPlaceHolder:
    'เพิ่มเรื่องที่อยากให้ %{MYCODE} จดจำได้ทุกเรื่อง เนื้อหาที่ละเอียดและซับซ้อนเกินไปอาจทำให้ %{MYCODE} เข้าใจได้ยาก',
  createTitle: 'สร้างความทรงจำ',
  editTitle: 'แก้ไขความทรงจำ',
  formButton: 'เสร็จสิ้น',
  formFieldLength: 'กรอกได้ไม่เกิน %{MYCODE} ตัวอักษร',
  memoryFullToast: 'ความทรงจำเต็มแล้ว ความทรงจำใหม่จะไม่ถูกบันทึก กรุณาแก้ไขหรือซื้อความทรงจำเพิ่ม',
  remainingMemory: 'ความทรงจำ',
} satisfies Namespace<'memory'>;
