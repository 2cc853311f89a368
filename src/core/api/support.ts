import { get, post } from '../endpoint';
import type { ByUser, Items, Zoned } from './fields';

export interface FaqQuestion {
  id: string;
  question: string;
}

export interface FaqGroup {
  title: string;
  q: FaqQuestion[] | null;
}

export interface FaqAnswer extends FaqQuestion {
  /** Markdown. */
  answer: string;
}

/** An empty `content` finds every question. */
export const searchFapApi = post<{ content: string }, Items<FaqGroup>>('/api/go/user/search_faq');
export const getFaqDetailApi = post<{ id: string }, FaqAnswer>('/api/go/user/get_faq_detail');

/** A report, a feedback or the questionnaire. */
export interface SurveySubmission extends Partial<ByUser>, Zoned {
  /** A `SURVEY_TYPE`. */
  type: string;
  /** The JSON text of the filled form. */
  content: string;
}

export const submitSurveyApi = post<SurveySubmission>('/api/app/role/submitSurveyApi');

/** A question of the questionnaire, together with its answer so far. */
export interface FormField {
  /** Names the answer in the submission. */
  formkey: string;
  /** "select" (a scale), "checkbox", "radio", "dropdown" or "textarea"; any other is not shown. */
  type: string;
  label: string;
  subLabel?: string;
  optional?: boolean;
  options?: { label: string; value: string }[] | null;
  /** The chosen values, in the order of choosing. */
  selected?: string[] | null;
  /** What was typed. */
  content?: string;
  /** The option "Others" opens a text field. */
  hasInput?: boolean;
  placeholder?: string;
}

export interface FormConfig {
  /** HTML. */
  intro?: string;
  options?: FormField[];
}

/** The questionnaire that earns a reward. */
export const getFormConfigApi = get<{ data?: FormConfig }>('/api/app/common/get-form');
