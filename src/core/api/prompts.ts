import { get } from '../endpoint';

/** The newest published version of the app. */
export interface UpdateInfo {
  timestamp: number;
  title: string;
  version: string;
  /** Nobody may go on without it. */
  is_update: boolean;
  url: string;
  /** HTML. */
  content: string;
}

export interface ActivityInfo {
  id: string;
  title?: string;
  /** Markdown. */
  content?: string;
  showClose?: boolean;
  showConfirmButton?: boolean;
  confirmButton?: string;
  /** `url` is a route of the app. */
  isJumpApp?: boolean;
  url?: string;
}

export const checkAppVersion = get<Partial<UpdateInfo>>('/api/app/check-update');
export const checkActivityStatus = get<{ show: boolean; data?: ActivityInfo }>('/api/app/check-activity');
