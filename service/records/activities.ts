/*
 * Joins the sample activity pages with those published later, which win when both have the same
 * key.
 */
import type { ActivityPage, ActivityPageConfig } from '../../src/core/api/activity-records';
import { sampleActivities } from '../sample/activities';
import { table, type State } from '../state';

/** Pages that were published later, by their key. */
export const publishedActivities = table<ActivityPage>('activities');

export const activityConfig = (state: State): ActivityPageConfig => ({
  ...sampleActivities,
  ...Object.fromEntries(publishedActivities(state)),
});

export function blocksOf(state: State, key: string) {
  const config = activityConfig(state);
  // An unknown key, an inherited name or a page without content gives an empty list.
  return Object.hasOwn(config, key) ? (config[key]!.pageContent ?? []) : [];
}
