import { CODES } from '../codes';
import type { ApiResponse } from '../endpoint';

/** What to tell the user about a failed reply: the service's own words only where they are meant for people. */
export function getToastMessage({ code, msg }: Pick<ApiResponse, 'code' | 'msg'>): string {
  const forPeople = code === CODES.no_message || code === CODES.refresh;
  return (forPeople && msg) || 'Response generate failed';
}
