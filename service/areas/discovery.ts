/*
 * Helps users find characters: by search, by ranking, by common tags and by likeness to another
 * one. These lists start from publicRoles, and those that return characters turn them into cards
 * with roleCard at the end. A single character is looked up in the whole table instead, so
 * roleDetail decides how much of it the caller may read. Collects and blocks are rows under the
 * key "user>other", which the answers here test or delete directly. Search and the character's
 * page also count views, which happens after their refusals.
 */
import { randomUUID } from 'node:crypto';

import {
  collectRoleApi,
  getBannerApi,
  getKeywordConfigApi,
  getRoleInfoApi,
  getRoleRankingApi,
  searchRolesApi,
} from '../../src/core/api/role';
import { CODES } from '../../src/core/codes';
import { greetingOf } from '../../src/core/role-definition';
import type { Area } from '../area';
import { answer, answerAnybody, type OpenCall } from '../http/answer';
import { pageOf, text, texts, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { collects } from '../records/collects';
import { conversationsWith } from '../records/conversations';
import { roles, type Role } from '../records/roles';
import { blocks, GENDER_WORDS, type User } from '../records/users';
import { countViews } from '../records/views';
import { compact } from '../rules/counts';
import { collect } from '../rules/fans';
import { creatorName, publicRoles, roleCard } from '../rules/role-cards';
import { PERIODS, talkedSince } from '../rules/talked-since';
import { sampleBanners } from '../sample/banners';
import { clipPath } from '../servers/voice';
import { userNamed } from '../testing/test-door';

const SIMILAR = 8;
const RANKED = 50;

/** What is shown first: much talked to, and three times as readily when the makers recommend it. */
const weight = (role: Role) => role.message_num * (role.show_recommend ? 3 : 1);

/**
 * The keys are the values that a search accepts as its order. With 40 messages a recommended
 * character weighs 120 and comes before another with 100 under "recommend", but after it under
 * "popular".
 */
const ORDERS: Record<string, (a: Role, b: Role) => number> = {
  recommend: (a, b) => weight(b) - weight(a),
  popular: (a, b) => b.message_num - a.message_num,
  new: (a, b) => b.created_at.localeCompare(a.created_at),
};

/** "#tag" finds that tag; other words all have to stand somewhere on the character's card, in any order. */
function finder(state: OpenCall['state'], wanted: string): (role: Role) => boolean {
  const words = wanted.trim().toLowerCase();
  // The whole text has to equal one tag, whatever the case: "#sci fi" finds the tag "Sci Fi",
  // "#sci" does not.
  if (words.startsWith('#')) return (role) => role.tag.some((tag) => `#${tag.toLowerCase()}` === words);
  return (role) => {
    // The line breaks keep a word from matching across the end of one field and the start of the
    // next, since the wanted words contain no white space.
    const card = [role.role_name, role.introduction, creatorName(state, role), ...role.tag]
      .join('\n')
      .toLowerCase();
    // Parts of words count too. An empty search splits into one empty word, which every card
    // includes, so it lets all characters through.
    return words.split(/\s+/).every((word) => card.includes(word));
  };
}

/** Characters that share most with this one, those of the same gender first among equals. */
function similarTo(role: Role, call: OpenCall): Role[] {
  // A shared tag gives 2 points and the same gender 1, so gender can only decide between equal
  // numbers of tags: three shared tags make 6, two with the same gender make 5.
  const likeness = (other: Role) =>
    other.tag.filter((tag) => role.tag.includes(tag)).length * 2 + Number(other.gender === role.gender);
  // Equal likeness is settled by weight. The character itself would share all its tags and has to
  // be taken out first.
  return publicRoles(call)
    .filter((other) => other.id !== role.id)
    .sort((a, b) => likeness(b) - likeness(a) || weight(b) - weight(a))
    .slice(0, SIMILAR);
}

/**
 * Collects are added when reading, on top of the stored like_num. A change to the collects
 * therefore shows up at once, and adding it to like_num as well would count it twice.
 */
const likes = ({ state }: OpenCall, role: Role) =>
  role.like_num + [...collects(state).values()].filter((row) => row.roleId === role.id).length;

/** Greeting and stories of a character that is not public are for its maker and for those who talk with it. */
const mayRead = ({ state }: OpenCall, role: Role, user: User | undefined) =>
  role.role_status === 'public' ||
  (!!user && (role.creator_id === user.id || conversationsWith(state, user.id, role.id).length > 0));

/**
 * Works in two steps: the card is for everybody who gets this far, the rest only for those who
 * pass mayRead. A new private field belongs after that test.
 */
function roleDetail(role: Role, call: OpenCall) {
  const { state, user, picture } = call;
  const card = roleCard(role, call);
  if (!mayRead(call, role, user)) return card;
  const count = likes(call, role);
  // Without a signed-in user the status is "uncollect". Likes stay a plain number up to 999 and go
  // through compact from 1000 on, so the field can hold either form.
  return {
    ...card,
    role_avatar_full_list: role.pictures.map(picture),
    gender: role.gender,
    like_num: count < 1000 ? count : compact(count),
    collect_status: user && collects(state).has(`${user.id}>${role.id}`) ? 'collect' : 'uncollect',
    created_time: new Date(role.created_at).toLocaleDateString('en', {
      dateStyle: 'medium',
      timeZone: 'UTC',
    }),
    creator_note: role.creator_note,
    public_info: role.public_info,
    back_story: role.back_story,
    first_message: greetingOf(role),
    voice_url: role.voice_id && picture(clipPath(role.id)),
  };
}

export const discovery: Area = {
  answers: [
    answer(searchRolesApi, (body, call) => {
      const { state, user } = call;
      // Only the first tag counts, and it is compared with the gender; without one, "All" switches
      // that filter off.
      const [wanted = 'All'] = texts(body.tags);
      const preferred = user.interest_gender.map((code) => GENDER_WORDS[code]);
      const order = text(body.sort) || 'popular';
      // hasOwn looks at the listed orders alone. A plain lookup of "constructor" would find
      // something inherited and hand it to sort.
      if (!Object.hasOwn(ORDERS, order)) refuse(400, 'There is no such order.');
      const isFound = finder(state, text(body.searchContent, 200));
      // The user's preferred genders matter only when the source is "square", and only if some are
      // set. Filtering makes a new array, so sorting it leaves the result of publicRoles as it
      // was.
      const found = publicRoles(call)
        .filter((role) => wanted === 'All' || role.gender === wanted)
        .filter((role) => body.source !== 'square' || !preferred.length || preferred.includes(role.gender))
        .filter(isFound)
        .sort(ORDERS[order]);
      const page = pageOf(found, body);
      // Views are counted for the characters on this page, while total covers everything found.
      countViews(call, page);
      return { items: page.map((role) => roleCard(role, call)), total: found.length };
    }),

    answer(getBannerApi, (_body, { picture, origin }) => ({
      items: sampleBanners.map(({ picture: name, link, ...banner }) => ({
        ...banner,
        link: link.replace('{service}', origin),
        img_url: picture(`sample/${name}`),
      })),
    })),

    answer(getKeywordConfigApi, (_body, call) => {
      // A tag weighs the messages of all public characters that carry it: two characters with 10
      // and 30 messages give it 40.
      const counts = new Map<string, number>();
      for (const role of publicRoles(call))
        for (const tag of role.tag) counts.set(tag, (counts.get(tag) ?? 0) + role.message_num);
      return {
        data: [...counts]
          .sort((a, b) => b[1] - a[1])
          .slice(0, 12)
          .map(([tag]) => tag),
      };
    }),

    answerAnybody(getRoleInfoApi, (body, call) => {
      const role = roles(call.state).get(text(body.roleId)) ?? refuse(404, 'There is no such character.');
      // A visitor need not be signed in, so the block is tested only when there is a user. It
      // concerns the creator, not the single character.
      if (call.user && blocks(call.state).has(`${call.user.id}>${role.creator_id}`))
        refuse(CODES.user_blocked, 'You have blocked this creator.');
      // Stands after both refusals, so a page that is refused adds no view.
      countViews(call, [role]);
      const detail = roleDetail(role, call);
      if (!body.with_similar_roles) return detail;
      return { ...detail, similar_roles: similarTo(role, call).map((other) => roleCard(other, call)) };
    }),

    answer(collectRoleApi, (body, call) => {
      const { state, user } = call;
      const role = roles(state).get(text(body.roleId)) ?? refuse(404, 'There is no such character.');
      // Whatever is not "collect" removes the row. Removing one that is not there changes nothing,
      // so a repeated request does no harm.
      if (body.action === 'collect') collect(call, role);
      else collects(state).delete(`${user.id}>${role.id}`);
      return null;
    }),

    answer(getRoleRankingApi, (body, call) => {
      // A period that is not in the table counts as unlimited.
      const days = PERIODS[text(body.time)] ?? Infinity;
      // The talk is worked out once per character and kept beside it, since the sort would
      // otherwise ask for it again in many comparisons.
      const talked = new Map(publicRoles(call).map((role) => [role, talkedSince(call, role, days)]));
      const best = [...talked].sort((a, b) => b[1] - a[1]).slice(0, RANKED);
      return { items: best.map(([role]) => roleCard(role, call)) };
    }),
  ],

  seeds: {
    /** Copies of a sample character, made by `userId`; further fields of the record count for all of them. */
    characters(body, service) {
      const { state, clock } = service;
      // What names the seed, its maker and the number is taken out; the rest goes into the records
      // as it is.
      const { kind: _, userId: __, count, ...fields } = body;
      const maker = userNamed(body, service);
      // The first character in the table is the pattern, so at least one must exist before this
      // seed is used.
      const [pattern] = roles(state).values();
      return Array.from({ length: whole(count, 1) }, (_unused, index) => {
        // The order of the spreads matters. The counters of the pattern are reset, then the given
        // fields win over these defaults, and the id comes last so that copies never share one.
        // Each copy is 1 ms younger than the one before, which gives the order "new" a clear
        // answer.
        const role: Role = {
          ...pattern!,
          role_name: `Character ${index + 1}`,
          creator_id: maker.id,
          chat_num: 0,
          like_num: 0,
          message_num: 0,
          created_at: new Date(clock.now() + index).toISOString(),
          ...fields,
          id: randomUUID(),
        };
        roles(state).set(role.id, role);
        return { id: role.id };
      });
    },
  },
};
