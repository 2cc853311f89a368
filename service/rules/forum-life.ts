/** What the members of a forum write: posts, comments, and answers to the user. */
import { randomUUID } from 'node:crypto';

import type { UserCall } from '../http/answer';
import {
  forumPosts,
  forums,
  isOwnPost,
  postsIn,
  type Comment,
  type Forum,
  type Post,
} from '../records/forums';
import { personas, personasOf } from '../records/personas';
import { readBy } from '../records/reading';
import { roles, speakerOf, type Role } from '../records/roles';
import { write } from '../writer';
import {
  threadOnOwnPost,
  writeAnswer,
  writeComfort,
  writeComment,
  writePost,
  type Slots,
} from '../writer/forum';
import { LOCAL_HEROES, member, ownAlias, type Author } from '../writer/forum/members';
import type { Line } from '../writer/forum/shape';
import { callOf, heardLast, needsComfort } from '../writer/hearing';
import { numberOf, picker } from '../writer/pick';

const FIRST_POSTS = 8;
const HOT_PLACES = [1, 3];
/** Posts of a refresh, and comments of a paid load. */
export const BATCH = 6;
const SPREAD_MS = 5 * 3600_000;

export const canTakePart = (role: Role | undefined): role is Role =>
  !!role && role.role_status !== 'banned' && role.role_status !== 'deleted';

export const castOf = ({ state }: UserCall, forum: Forum) =>
  forum.roleIds.map((id) => roles(state).get(id)).filter(canTakePart);

/** The forum's persona; without one the default, the newest, or the user's own name. */
export function personaOf({ state, user }: UserCall, forum: Forum) {
  const own = personasOf(state, user.id);
  const persona =
    personas(state).get(forum.personaId) ?? own.find(({ is_default }) => is_default) ?? own.at(-1);
  return (
    persona ?? { id: '', persona_name: user.user_name, persona_avatar: user.user_avatar, persona_prompt: '' }
  );
}

const forumOf = ({ state }: UserCall, post: Post) => forums(state).get(post.forumId)!;

const authorOf = (role: Role) => ({ name: role.role_name, picture: role.pictures[0], roleId: role.id });

/** The user as an author. An alias stays the same within one post. */
export function userAs(
  call: UserCall,
  { id, forumId }: Pick<Post, 'id' | 'forumId'>,
  isAnonymous: boolean,
): Author {
  if (isAnonymous) return ownAlias(numberOf(id));
  const { persona_name, persona_avatar } = personaOf(call, forums(call.state).get(forumId)!);
  return { name: persona_name, picture: persona_avatar };
}

function heroFor(call: UserCall, forum: Forum, turn: number): Author {
  const cast = castOf(call, forum);
  if (cast.length) return authorOf(cast[turn % cast.length]!);
  return { ...member(turn * 3), name: LOCAL_HEROES[turn % LOCAL_HEROES.length]! };
}

const slotsOf = (forum: Forum, hero: Author, persona: string): Slots => ({
  ...forum,
  hero: hero.name,
  persona,
});

/** The user's last words in a post or below it. A thread keeps to its subject. */
const heardIn = (post: Post) =>
  heardLast(
    [
      ...(isOwnPost(post) ? [`${post.title}\n${post.content}`] : []),
      ...post.comments.filter(({ isOwn }) => isOwn).map(({ content }) => content),
    ],
    Infinity,
  );

/** For one text. */
const pickFor = (call: UserCall) => picker('forum', 0, readBy(call));

/** Each post draws its members from another stretch of the list. */
const memberAt = (forum: Forum, place: number, turn: number) => member(forum.seed + place * 7 + turn);

const NEW_POST = { chosen: '', isHot: false, views: 0, written: 0 };

function addComment(post: Post, fields: Pick<Comment, 'author' | 'content'> & Partial<Comment>): Comment {
  const comment = { id: randomUUID(), isOwn: false, parentName: '', likes: 0, isLiked: false, ...fields };
  post.comments.push(comment);
  return comment;
}

/** So many comments by the members: first the lines of `thread`, which belong to the post. */
export function addComments(call: UserCall, post: Post, count: number, thread: Line[] = []): Comment[] {
  const forum = forumOf(call, post);
  // Nobody gives away who wrote an anonymous post.
  const persona = isOwnPost(post) ? post.author.name : personaOf(call, forum).persona_name;
  const slots = slotsOf(forum, post.hero, persona);
  const others = castOf(call, forum).filter(({ id }) => id !== post.hero.roleId);
  const heard = callOf(heardIn(post));
  return Array.from({ length: count }, (_, index) => {
    const turn = post.written++;
    const said = post.comments.map(({ content }) => content);
    const { content, byHero, isAnswer } = needsComfort(heard)
      ? writeComfort(pickFor(call), heard, said, slots)
      : writeComment(pickFor(call), turn, said, slots, thread[index]);
    // The forum's other characters join in now and then.
    const other = turn % 7 === 6 ? others[turn % others.length] : undefined;
    const author = other ? authorOf(other) : memberAt(forum, post.place ?? post.ownPlace ?? 0, turn + 1);
    return addComment(post, {
      author: byHero ? post.hero : author,
      content,
      likes: (numberOf(content) % 24) + (byHero ? 40 : 0),
      parentName: (isAnswer && post.comments.at(-1)?.author.name) || '',
    });
  });
}

/** Spread over the last hours, but never earlier than the post before. */
export function addPosts(call: UserCall, forum: Forum, count: number): Post[] {
  const since = Math.max(postsIn(call.state, forum)[0]?.at ?? 0, call.now - SPREAD_MS);
  const persona = personaOf(call, forum).persona_name;
  return Array.from({ length: count }, (_, index) => {
    const place = forum.written++;
    const hero = heroFor(call, forum, place);
    const titles = postsIn(call.state, forum).map(({ title }) => title);
    const slots = slotsOf(forum, hero, persona);
    const { options, thread, ...texts } = writePost(pickFor(call), place, titles, slots);
    const isHot = HOT_PLACES.includes(place);
    const post: Post = {
      ...NEW_POST,
      ...texts,
      id: randomUUID(),
      userId: forum.userId,
      forumId: forum.id,
      place,
      hero,
      author: memberAt(forum, place, 0),
      options: options?.map((text) => ({ id: randomUUID(), text, vote_count: 3 + (numberOf(text) % 60) })),
      isHot,
      views: (isHot ? 1200 : 180) + (numberOf(texts.title) % 700),
      at: Math.round(since + ((call.now - since) * (index + 1)) / count),
      comments: [],
    };
    forumPosts(call.state).set(post.id, post);
    addComments(call, post, thread.length, thread);
    return post;
  });
}

export type ForumFields = Pick<Forum, 'topic' | 'description' | 'personaId' | 'roleIds'>;

export function openForum(call: UserCall, fields: ForumFields, posts = FIRST_POSTS): Forum {
  const forum = {
    ...fields,
    id: randomUUID(),
    userId: call.user.id,
    at: call.now,
    seed: numberOf(fields.topic),
    written: 0,
  };
  forums(call.state).set(forum.id, forum);
  addPosts(call, forum, posts);
  return forum;
}

export function publish(
  call: UserCall,
  forum: Forum,
  texts: Pick<Post, 'title' | 'content'>,
  isAnonymous: boolean,
): Post {
  const ids = { id: randomUUID(), userId: forum.userId, forumId: forum.id };
  const hero = heroFor(call, forum, numberOf(texts.title));
  const post = {
    ...NEW_POST,
    ...ids,
    ...texts,
    ownPlace: (postsIn(call.state, forum).find(isOwnPost)?.ownPlace ?? -1) + 1,
    hero,
    author: userAs(call, ids, isAnonymous),
    at: call.now,
    comments: [],
  };
  forumPosts(call.state).set(post.id, post);
  const thread = threadOnOwnPost(pickFor(call));
  addComments(call, post, thread.length, thread);
  return post;
}

/** A chat reply acts between asterisks and speaks in quotes; a comment is the words alone. */
const spokenPart = (reply: string) =>
  reply
    .replace(/\*[^*]+\*|"/g, '')
    .replace(/\s+/g, ' ')
    .trim() || reply;

/** The user's comment and one answer: from whom it was addressed to, else from whom the post is about. */
export function discuss(
  call: UserCall,
  post: Post,
  content: string,
  isAnonymous: boolean,
  parent?: Comment,
): Comment[] {
  const forum = forumOf(call, post);
  const user = userAs(call, post, isAnonymous);
  const own = addComment(post, { author: user, content, isOwn: true, parentName: parent?.author.name ?? '' });
  const author = parent && !parent.isOwn ? parent.author : post.hero;
  const role = roles(call.state).get(author.roleId ?? '');
  const text = heardIn(post);
  const heard = callOf(text);
  const slots = slotsOf(forum, post.hero, user.name);
  const read = readBy(call);
  const answer = canTakePart(role)
    ? spokenPart(write(speakerOf(role), 'reply', { text, from: user.name, read }, numberOf(own.id)))
    : needsComfort(heard)
      ? writeComfort(pickFor(call), heard, [], slots).content
      : writeAnswer(pickFor(call), slots);
  return [own, addComment(post, { author, content: answer, parentName: user.name })];
}
