/** Every text of a phone is ready to show. */
export interface PhoneTrip {
  time: string;
  duration: string;
  source: string;
  destination: string;
}

export interface PhoneNote {
  content: string;
  time: string;
}

export interface PhoneTransaction {
  location_emoji: string;
  location: string;
  amount: string;
  reason: string;
  time: string;
}

export interface PhoneMessageLine {
  /** "char" is the phone's owner; anything else is the contact. */
  role?: string;
  /** HTML. */
  content: string;
}

export interface PhoneContact {
  contact: string;
  time: string;
  conversations?: PhoneMessageLine[];
}

export interface PhoneSearch {
  content: string;
}

/** What the character's phone holds at one moment. */
export interface PhoneRecord {
  /** The user's hearts after this look. */
  kivo_num?: number;
  /** Of the lock screen. */
  date?: string;
  time?: string;
  maps?: { record?: PhoneTrip[] };
  notes?: { record?: PhoneNote[] };
  wallet?: { balance?: string; record?: PhoneTransaction[] };
  message?: { record?: PhoneContact[] };
  browser?: { record?: PhoneSearch[] };
}

export interface PhoneHistoryItem {
  id: string;
  date: string;
}
