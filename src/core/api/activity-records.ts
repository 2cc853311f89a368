import type { ByUser } from './fields';
import type { RoleCard } from './role-records';

/** An event of the home banners, with one page of the characters entered in it. */
export interface BannerPage {
  title?: string;
  /** Markdown. */
  desc?: string;
  items?: RoleCard[];
  total?: number;
  /** The key of the activity page on which users take part. */
  banner_page_config?: string;
  tabs?: { name?: string; type?: string }[];
  /** "in" opens the activity page, "out" the web page `button_link`; "none" shows no button. */
  button_type?: string;
  button_link?: string;
  button_title?: string;
}

export interface InterviewStatus {
  is_free: boolean;
  /** Of an interview that is not free, in hearts. */
  price?: number;
}

export interface InterviewCandidate {
  role_id: string;
  role_name: string;
  role_avatar_full?: string;
  total_score?: number;
  /** Empty until the interview is generated. */
  interview_id?: string;
}

export interface InterviewQaItem {
  /** "question" or "answer". */
  role: string;
  content: string;
}

export interface InterviewTranscript {
  time?: string;
  location?: string;
  role_name?: string;
  role_avatar_full?: string;
  qa?: InterviewQaItem[];
  afterword?: string;
}

/** By language code. There is no fallback from one language to another. */
export type Localized<Value> = Partial<Record<string, Value>>;
export type LocalizedText = Localized<string>;

export interface TextBlock {
  type: 'textBlock';
  title?: LocalizedText;
  /** Both are HTML. */
  tip?: LocalizedText;
  content?: LocalizedText;
}

export interface UploadBlock {
  type: 'uploadBlock';
  /** The picture's field in a submission's `detail`. */
  key: string;
  label?: LocalizedText;
  uploadTips?: LocalizedText;
}

interface SubmittingBlock {
  label1?: LocalizedText;
  label2?: LocalizedText;
  /** The link to the history, as HTML. */
  label3?: LocalizedText;
  btn?: LocalizedText;
  reward?: unknown[];
  toast?: { success?: LocalizedText; imgToast?: LocalizedText };
}

/** `label1` heads the choices, `label2` the link field. Each choice has its `reward`. */
export interface PostBlock extends SubmittingBlock {
  type: 'postBlock';
  radio?: Localized<string[]>;
  isRequiredImage?: boolean;
}

/** `label1` picks a character, `label2` creates one, `label4` is the placeholder of the search. */
export interface CharBlock extends SubmittingBlock {
  type: 'charBlock';
  label4?: LocalizedText;
}

export type ActivityBlock = TextBlock | UploadBlock | PostBlock | CharBlock;

export interface ActivityPage {
  title?: LocalizedText;
  pageContent?: ActivityBlock[];
}

/** By task id or `banner_page_config`. */
export type ActivityPageConfig = Record<string, ActivityPage>;

export interface SubmissionRecord extends ByUser {
  taskType: string;
  reward: unknown;
  /** `link` and `views`, or `role_id`; and the address of each picture under its block's key. */
  detail: Record<string, string>;
  bannerId: string;
  activityFrom?: string;
}

export interface SubmissionHistoryRow {
  id: string;
  /** Lines of HTML. */
  show_detail?: Localized<string[]>;
  created_at?: string;
  status?: string;
}
