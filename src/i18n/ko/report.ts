/*
 * Supplies the Korean texts of the report form: what is being reported, which problem it has and a
 * field for details.
 */
import type { Namespace } from '../texts';

/**
 * Each `value` in `problems` and `surfaces` stays in English, apart from the label on display, so
 * rewording a label leaves the chosen value unchanged.
 */
export default {
  pageTitle: { label: '신고' },
  submitButton: { label: '제출' },
  content: { placeholder: '신고 내용을 자세히 입력해 주세요' },
  surfaceLabel: '신고할 항목을 선택하세요',
  problemLabel: '신고할 문제를 선택하세요',
  problems: [
    { label: '성적인 콘텐츠', value: 'Sexual content' },
    { label: '자살 또는 자해', value: 'Suicide or self-harm' },
    { label: '아동 안전', value: 'Child safety' },
    { label: '혐오 발언 및 차별', value: 'Hate speech and discrimination' },
    { label: '그 밖의 문제', value: 'Something else' },
  ],
  surfaces: [
    { label: '이미지', value: 'Image' },
    { label: '이름/태그라인', value: 'Name/Tagline' },
    { label: '인사말', value: 'Greeting' },
    { label: '메시지', value: 'Messages' },
    { label: '기타', value: 'Others' },
  ],
} satisfies Namespace<'report'>;
