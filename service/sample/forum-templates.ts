/*
 * Turns a short table of topics and descriptions into the list of forum templates that the app's
 * type asks for. Each id is worked out from the position in the table, so the table itself holds
 * only text. Both are built once, when the module loads.
 */
import type { ForumTemplate } from '../../src/core/api/forum-records';

/**
 * The order counts, because it gives the ids: the first row becomes "1" and the ninth "9". A row
 * put in the middle would shift the ids of all rows after it, so new themes belong at the end. 'as
 * const' keeps each row a fixed pair, so that the map below can unpack it into exactly a topic and
 * a description.
 */
const THEMES = [
  ['Campus Confessions', 'What happens after the last bell stays on this board.'],
  ['The Adventurers’ Guild', 'Quests, complaints, and who left a dragon egg in the cloakroom.'],
  ['Backstage Pass', 'Fans, crew and the odd star in disguise talk about the tour.'],
  ['Maple Street Neighbours', 'Lost cats, borrowed ladders and everything seen through the curtains.'],
  ['Starship Break Room', 'Forty light years from home, and the coffee machine is broken again.'],
  ['The Royal Court Whisperer', 'All the news that the herald is not allowed to read out.'],
  ['Midnight Detective Club', 'Bring a clue, a theory or at least biscuits.'],
  ['Academy of Small Magic', 'Homework help, spell accidents and notes passed under the desk.'],
  ['Office After Hours', 'The meeting is over. Now for what everybody really thinks.'],
] as const;

/** Ids begin at 1: "0" stands for a theme of the user's own. */
export const forumTemplates: ForumTemplate[] = THEMES.map(([topic, description], index) => ({
  id: String(index + 1),
  topic,
  description,
}));
