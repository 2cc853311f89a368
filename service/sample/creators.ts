/*
 * Holds the sample creators and gives each an id, a status and a portrait file derived from a
 * short key. The table is written by hand; `CREATOR` and `sampleCreators` are both computed from
 * it when the module loads. They get their ids through the same function, so a character that
 * names its creator through `CREATOR` points at the record in the list. A new creator therefore
 * needs only a new entry in the table, and a picture file named after its key.
 */
import { stableId } from './stable-id';
import type { SampleCreator } from './types';

/**
 * What an entry of the table has to state. The id and the picture cannot be written there, since
 * they follow from the key, and the status may be left out by everybody who has the usual one.
 */
type Written = Omit<SampleCreator, 'id' | 'user_status' | 'picture'> &
  Partial<Pick<SampleCreator, 'user_status'>>;

/**
 * `satisfies` checks every entry but keeps the exact keys, which an annotation as a record would
 * widen to any string. The amount in `rank_change` is never negative, since the direction stands
 * in `rank_change_type`; with "new" and "unchanged" it is 0. The entries run from the most
 * followers to the fewest, except for the banned and the deleted creator, who close the table.
 */
const written = {
  lanternfox: {
    user_name: 'Lanternfox',
    user_intro:
      'I build night markets and the people who get lost in them. New character every other Friday.',
    follow_num: 18240,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2024-11-02T18:00:00Z',
  },
  velvet: {
    user_name: 'Velvet & Vinegar',
    user_intro: 'Elegant people with terrible problems.',
    follow_num: 16905,
    rank_change_type: 'up',
    rank_change: 2,
    created_at: '2024-12-11T09:30:00Z',
  },
  moss: {
    user_name: 'moss.on.stone',
    user_intro: 'Slow characters for long evenings. I answer every comment, just not quickly.',
    follow_num: 15512,
    rank_change_type: 'down',
    rank_change: 1,
    created_at: '2024-10-20T07:10:00Z',
  },
  papermoon: {
    user_name: 'Papermoon',
    user_intro: 'Librarian by day. By night also librarian, but with ghosts.',
    follow_num: 13870,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2025-09-01T20:45:00Z',
  },
  neonrain: {
    user_name: 'neon_rain',
    user_intro: 'City lights, wet streets, people who pretend not to care.',
    follow_num: 12466,
    rank_change_type: 'up',
    rank_change: 5,
    created_at: '2025-01-15T22:22:00Z',
  },
  kettle: {
    user_name: 'The Kettle Is On',
    user_intro: 'Comfort first. If you had a long day, start with Juno.',
    follow_num: 11030,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2025-02-03T06:50:00Z',
  },
  orbit: {
    user_name: 'Orbit Decay',
    user_intro: 'Space is big, so I fill it with small talk.',
    follow_num: 9954,
    rank_change_type: 'up',
    rank_change: 1,
    created_at: '2025-01-28T13:37:00Z',
  },
  saltwater: {
    user_name: 'Saltwater Sam',
    user_intro: 'Grew up on a ferry. Everything I write smells of tar and oranges.',
    follow_num: 8731,
    rank_change_type: 'down',
    rank_change: 3,
    created_at: '2025-03-09T05:15:00Z',
  },
  drfable: {
    user_name: 'Dr. Fable',
    user_intro: 'Not that kind of doctor. I prescribe dragons.',
    follow_num: 8102,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2025-04-18T16:05:00Z',
  },
  inkwell: {
    user_name: 'Inkwell Society',
    user_intro: 'Three friends, one typewriter, many arguments about commas.',
    follow_num: 7655,
    rank_change_type: 'up',
    rank_change: 4,
    created_at: '2025-02-22T11:11:00Z',
  },
  afterhours: {
    user_name: 'after.hours',
    user_intro: 'For everybody who is still awake.',
    follow_num: 7240,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2025-10-10T01:20:00Z',
  },
  marigold: {
    user_name: 'Marigold Jones',
    user_intro: 'Florist, aunt, writer of soft-hearted people with dirty fingernails.',
    follow_num: 6518,
    rank_change_type: 'down',
    rank_change: 2,
    created_at: '2025-03-30T08:00:00Z',
  },
  oldoak: {
    user_name: 'Old Oak Tales',
    user_intro: 'My grandchildren asked for stories. Now you have them too.',
    follow_num: 5990,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2025-04-25T17:40:00Z',
  },
  bee: {
    user_name: 'busy bee',
    user_intro: 'kind characters only. the world has enough of the other sort',
    follow_num: 5127,
    rank_change_type: 'up',
    rank_change: 7,
    created_at: '2025-06-06T10:06:00Z',
  },
  encore: {
    user_name: 'Encore!',
    user_intro: 'Backstage stories. The show is only the part that people see.',
    follow_num: 4873,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2025-08-12T19:30:00Z',
  },
  northernlou: {
    user_name: 'Northern Lou',
    user_intro: 'Snow, dogs, strong coffee.',
    follow_num: 4406,
    rank_change_type: 'down',
    rank_change: 4,
    created_at: '2025-07-19T04:55:00Z',
  },
  twocats: {
    user_name: 'Two Cats, One Desk',
    user_intro: 'The cats write. I only hold the pen.',
    follow_num: 4015,
    rank_change_type: 'up',
    rank_change: 3,
    created_at: '2025-05-14T12:12:00Z',
  },
  homeroom: {
    user_name: 'Homeroom B',
    user_intro:
      'School festivals, lost umbrellas, first letters. All characters are adults remembering how it felt.',
    follow_num: 3688,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2025-05-27T15:25:00Z',
  },
  gearwork: {
    user_name: 'Gearwork Gwen',
    user_intro: 'If it ticks, I have written it a personality.',
    follow_num: 2954,
    rank_change_type: 'up',
    rank_change: 1,
    created_at: '2025-06-30T14:00:00Z',
  },
  sunnyside: {
    user_name: 'Sunny Side Up',
    user_intro: 'Breakfast people.',
    follow_num: 2310,
    rank_change_type: 'down',
    rank_change: 6,
    created_at: '2025-09-17T06:30:00Z',
  },
  wildflower: {
    user_name: 'wildflower.exe',
    user_intro: '',
    follow_num: 1207,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2025-11-21T21:00:00Z',
  },
  pocketatlas: {
    user_name: 'Pocket Atlas',
    user_intro: 'One character from every place I have missed a train in.',
    follow_num: 846,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2026-01-08T09:09:00Z',
  },
  firstdraft: {
    user_name: 'First Draft',
    user_intro: 'New here! Be gentle, or at least be funny.',
    follow_num: 3,
    rank_change_type: 'new',
    rank_change: 0,
    created_at: '2026-02-01T18:18:00Z',
  },
  loudvoice: {
    user_name: 'LOUDVOICE',
    user_intro: 'BUY MY COURSE',
    user_status: 'banned',
    follow_num: 512,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2025-08-08T08:08:00Z',
  },
  gonefishing: {
    user_name: 'Gone Fishing',
    user_intro: 'It was lovely here. Thank you all.',
    user_status: 'deleted',
    follow_num: 2077,
    rank_change_type: 'unchanged',
    rank_change: 0,
    created_at: '2024-12-24T12:00:00Z',
  },
} satisfies Record<string, Written>;

/**
 * The union of the table's keys. Through it a misspelled creator in a character's file is a
 * compile error instead of an undefined id.
 */
type CreatorName = keyof typeof written;

/**
 * Made from the key and not from `user_name`, so a creator can be given another display name and
 * keep the id, while a renamed key leads to another one. The word in front keeps a creator apart
 * from a character or a banner of the same name.
 */
const idOf = (name: string) => stableId(`creator ${name}`);

/** Ids of the creators, for the characters' files. */
export const CREATOR = Object.fromEntries(Object.keys(written).map((name) => [name, idOf(name)])) as Record<
  CreatorName,
  string
>;

/**
 * The entry is spread last so that its own status wins over the default: "lanternfox" says nothing
 * and becomes "authenticated", "loudvoice" stays "banned". The type argument is needed because
 * most entries have no `user_status`, and the exact type of the table would show that. The order
 * of the table is kept.
 */
export const sampleCreators: SampleCreator[] = Object.entries<Written>(written).map(([name, creator]) => ({
  id: idOf(name),
  user_status: 'authenticated',
  picture: `creator-${name}.jpg`,
  ...creator,
}));
