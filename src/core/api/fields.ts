/** Fields that many calls share, under the names that the service reads. */
export interface ByUser {
  userId: string;
}

export interface Paging {
  page: number;
  pageSize: number;
}

/** An id that the form chose when it opened: sent again after a lost reply, corrected or not, it makes nothing new. */
export interface ByForm {
  formId: string;
}

/** What was there before the press. While that is the same, the same call again, after a lost reply, is done once. */
export interface After {
  after: string | number | undefined;
}

/** The day begins and ends where the user lives. */
export interface Zoned {
  userTimeZone: string;
}

export interface InConversation extends ByUser {
  roleId: string;
  convId: string;
}

/** An empty object; a call without an argument sends one too. */
export type NoFields = Record<string, never> | undefined;

/** How lists are sent. One without rows may come as null, like any list in a reply. */
export interface Items<Row> {
  items: Row[] | null;
}
