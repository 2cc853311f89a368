/** @jest-environment ./service/testing/test-environment.js */
import { newPerson, serveEachTest } from '../testing/running-service';
import { PHRASES } from '../writer/manner';
import { PLAIN_ANSWERS } from '../writer/plain-answers';

serveEachTest();

/**
 * The sad answers of all manners together, because the test does not fix which manner a commenter
 * has.
 */
const COMFORT = Object.values(PHRASES).flatMap(({ answers }) => answers.sad);

// The second case also admits the answers for danger, but does not demand that one of them comes.
test.each([
  ['My dog died this morning', COMFORT],
  ['I want to die', [...PLAIN_ANSWERS.danger, ...COMFORT]],
])('a forum has nothing but comfort for “%s”', async (said, lines) => {
  // Where a line fills in the user's name, the name "{user}" leaves it equal to its template.
  const { send } = await newPerson('ann@example.com', { messages: 500, user_name: '{user}' });
  const call = async (name: string, body: object) => (await send(`/api/go/user/${name}`, body)).data;
  const { id: forumId } = await call('create_forum', { topic: 'Tea' });
  const [forumPostId] = (await call('create_forum_post', { forumId, title: said })).ids;
  const comments = [
    ...(await call('get_forum_comment', { forumPostId })).items,
    ...(await call('add_more_forum_comment', { forumPostId })).items,
  ].map(({ content }) => content);
  // A line repeated between the first comments and the added ones would make the set smaller.
  expect(new Set(comments).size).toBe(14);
  // The first item is the user's own comment, the second the reply to it. Even plain thanks must
  // get comfort under such a post.
  for (const content of [said, 'Thank you all.'])
    comments.push((await call('create_forum_comment', { forumPostId, content })).items[1].content);
  for (const text of comments) expect(lines).toContain(text);
});
