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
import { roles, speakerOf, type Role } from '../records/roles';
import { write } from '../writer';
import { writeAnswer, writeComment, writePost, type Slots } from '../writer/forum';
import { writeComfort } from '../writer/forum/comfort';
import { LOCAL_HEROES, member, ownAlias, type Author } from '../writer/forum/members';
import { callOf, needsComfort } from '../writer/hearing';
import { numberOf, picker } from '../writer/pick';

const FIRST_POSTS = 8;
const HOT_PLACES = [1, 3];
/** Posts of a refresh, and comments of a paid load or under the user's post. */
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

/** Each post draws its members from another stretch of the list. */
const memberAt = (forum: Forum, place: number, turn: number) => member(forum.seed + place * 7 + turn);

const NEW_POST = { chosen: '', isHot: false, views: 0, written: 0, answered: 0 };

function addComment(post: Post, fields: Pick<Comment, 'author' | 'content'> & Partial<Comment>): Comment {
  const comment = { id: randomUUID(), isOwn: false, parentName: '', likes: 0, isLiked: false, ...fields };
  post.comments.push(comment);
  return comment;
}

export function addComments(call: UserCall, post: Post, count: number): Comment[] {
  const forum = forumOf(call, post);
  // Nobody gives away who wrote an anonymous post.
  const persona = isOwnPost(post) ? post.author.name : personaOf(call, forum).persona_name;
  const slots = slotsOf(forum, post.hero, persona);
  const others = castOf(call, forum).filter(({ id }) => id !== post.hero.roleId);
  const heard = callOf(`${post.title}\n${post.content}`);
  const line = (turn: number) =>
    isOwnPost(post) && needsComfort(heard)
      ? writeComfort(picker(forum.id, turn + (post.ownPlace ?? 0) * BATCH), heard, turn, persona)
      : writeComment({ ...post, forumSeed: forum.seed }, turn, slots);
  const authorAt = (turn: number) => {
    if (line(turn).byHero) return post.hero;
    // The forum's other characters join in now and then.
    const other = turn % 7 === 6 ? others[turn % others.length] : undefined;
    return other ? authorOf(other) : memberAt(forum, post.place ?? post.ownPlace ?? 0, turn + 1);
  };
  return Array.from({ length: count }, () => {
    const turn = post.written++;
    const { content, isAnswer, byHero } = line(turn);
    const likes = (numberOf(content) % 24) + (byHero ? 40 : 0);
    return addComment(post, {
      author: authorAt(turn),
      content,
      likes,
      parentName: isAnswer ? authorAt(turn - 1).name : '',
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
    const { options, ...texts } = writePost(forum.seed, place, slotsOf(forum, hero, persona));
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
    addComments(call, post, BATCH + ((place + 1) % 4));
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
  addComments(call, post, BATCH);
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
  const turn = post.answered++;
  const author = parent && !parent.isOwn ? parent.author : post.hero;
  const role = roles(call.state).get(author.roleId ?? '');
  // A made-up member has only light answers of its own.
  const speaker = canTakePart(role)
    ? speakerOf(role)
    : needsComfort(callOf(content)) && { name: author.name };
  const answer = speaker
    ? spokenPart(write(speaker, 'reply', { text: content, from: user.name }, turn))
    : writeAnswer(turn, slotsOf(forum, post.hero, user.name));
  return [own, addComment(post, { author, content: answer, parentName: user.name })];
}
