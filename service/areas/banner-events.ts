/*
 * Serves the event pages behind banners and takes characters entered for an event. Both page
 * requests share one function, which finds the event by banner id, gathers its characters, sorts
 * them, cuts one page and turns the roles into cards. A submitted character is filed with the
 * event's `banner_page_config`, and the page picks submissions by that same value. Events
 * published through the door are kept in the state and looked up before the sample ones.
 */
import { randomUUID } from 'node:crypto';

import type { BannerPage } from '../../src/core/api/activity-records';
import { getBannerRoleApi, getBannerRoleV2Api, submitBannerRoleApi } from '../../src/core/api/role';
import type { Area } from '../area';
import { answer, type Received, type UserCall } from '../http/answer';
import { pageOf, text } from '../http/input';
import { refuse } from '../http/refusal';
import { roles, type Role } from '../records/roles';
import { submissions } from '../records/submissions';
import { publicRoles, roleCard } from '../rules/role-cards';
import { detailOf, submitCharacter } from '../rules/submitting';
import { sampleBanners } from '../sample/banners';
import { sampleEvents, type BannerEvent } from '../sample/events';
import { sampleRoles } from '../sample/roles';
import { table } from '../state';

/** Events that were published later, by their banner's id. */
const published = table<BannerEvent>('events');

function eventNamed({ state }: UserCall, id: unknown): BannerEvent {
  // Sample events are keyed by banner title, so the id has to be turned into a title first.
  const title = sampleBanners.find((banner) => banner.id === id)?.title ?? '';
  const sample = sampleEvents[title];
  // A published event wins over a sample with the same id. The sample is copied with its title,
  // because the title is only its key.
  return published(state).get(text(id)) ?? (sample ? { ...sample, title } : refuse(404, 'No such event.'));
}

/** The public characters of an event, the latest entry first. */
function entered(call: UserCall, { tags, banner_page_config }: BannerEvent): Role[] {
  // One shared tag is enough for a sample character to belong.
  const samples = sampleRoles.filter(({ tag }) => tag.some((one) => tags.includes(one)));
  const entries = [...submissions(call.state).values()]
    .filter(({ taskType, status }) => taskType === banner_page_config && status !== 'Rejected')
    .flatMap(({ role }) => role ?? []);
  // Roles are read from the state by id, so a character that was deleted since drops out. The Set
  // below then keeps one that is both a sample and an entry from showing twice.
  const all = [...samples, ...entries].flatMap(({ id }) => roles(call.state).get(id) ?? []);
  return publicRoles(call, new Set(all)).reverse();
}

function bannerPage(body: Received<Parameters<typeof getBannerRoleApi>[0]>, call: UserCall): BannerPage {
  const event = eventNamed(call, body.bannerId);
  // The tags only serve to find characters, so they are split off before the event is spread into
  // the answer.
  const { tags: _, ...shown } = event;
  // The app asks for page 1 before it knows the tabs, and for page 2 with the first of them.
  const sort = text(body.sort) || event.tabs?.[0]?.type;
  const all = entered(call, event);
  // With 'latest' the order from `entered` stands; any other sort, or none, ranks by `chat_num`,
  // highest first.
  if (sort !== 'latest') all.sort((a, b) => b.chat_num - a.chat_num);
  const items = pageOf(all, body).map((role) => roleCard(role, call));
  return { button_type: 'none', ...shown, items, total: all.length };
}

export const bannerEvents: Area = {
  answers: [
    answer(getBannerRoleApi, bannerPage),
    answer(getBannerRoleV2Api, bannerPage),

    answer(submitBannerRoleApi, (body, call) => {
      const { banner_page_config = '' } = eventNamed(call, body.bannerId);
      const detail = detailOf(body.detail);
      // The character is named in the body and again in the detail, and both must agree before
      // anything is submitted.
      if (detail.role_id !== body.roleId) refuse(400, 'The entry names two characters.');
      submitCharacter(call, banner_page_config, detail);
      return null;
    }),
  ],

  door: {
    /** Publishes an event with these fields, in which every sample character is entered. Gives its `id`. */
    event(fields, { state }) {
      const id = randomUUID();
      // The tags are the union of those of all sample characters and come after the given fields,
      // so tags passed in are replaced.
      published(state).set(id, { ...fields, tags: [...new Set(sampleRoles.flatMap(({ tag }) => tag))] });
      return { id };
    },
  },
};
