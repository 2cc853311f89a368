/** Fields that many calls share, under the names that the service reads. */
export interface ByUser {
  userId: string;
}

export interface Paging {
  page: number;
  pageSize: number;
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

/** How lists are sent. */
export interface Items<Row> {
  items: Row[];
}
