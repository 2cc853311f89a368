/*
 * Brings the event, interview and custom activity pages into the states that `scene` names.
 * `interview` and `activity` prepare the data, open the page, wait for a button that shows it has
 * loaded, and then press the given buttons in order. Without presses the scene ends at the loaded
 * page.
 */
import { sampleBanners } from '../../service/sample/banners';
import { addPicture, atInterview, pick } from '../support/activity-steps';
import { button, scrollTo, type Tools } from '../support/steps';
import { scene } from './scene';

for (const type of ['detail', 'share', 'text'])
  scene(`event-${type}`, async ({ page, signedIn }) => {
    await signedIn();
    // For "share" this takes the first sample banner of type "event_share" and opens
    // /activity-share with its id. A type without a banner throws here.
    await page.goto(`/activity-${type}?id=${sampleBanners.find((one) => one.type === `event_${type}`)!.id}`);
    await page.getByRole('heading').first().waitFor();
  });

async function interview(tools: Tools, ...presses: string[]) {
  await atInterview(tools, 4);
  // Needed above all when no presses follow, as nothing else would then wait for the content.
  await button(tools.page, 'View').waitFor();
  for (const name of presses) await button(tools.page, name).click();
}
scene('interview', (tools) => interview(tools));
// Calls `atInterview` directly and so skips the wait for "View" that the other interview scenes
// share.
scene('interview-nobody', (tools) => atInterview(tools, 0, { newyear_group: 'B' }));
scene('interview-rules', (tools) => interview(tools, 'Help'));
scene('interview-candidates', (tools) => interview(tools, 'Select a character'));
scene('interview-transcript', (tools) => interview(tools, 'View'));
scene('interview-afterword', async (tools) => {
  await interview(tools, 'View');
  await scrollTo(tools.page, tools.page.getByText('Afterword'), 3000);
});

async function activity({ page, door, signedIn }: Tools, id: string, ...presses: string[]) {
  const { id: userId } = await signedIn();
  // Characters and submissions are seeded before the page opens, so its first load already finds
  // them.
  await door('seed', { kind: 'characters', userId, count: 4 });
  await door('seed', { kind: 'submissions', userId, count: 3 });
  await page.goto(`/custom-activity?id=${id}`);
  await button(page, 'Submit').waitFor();
  for (const name of presses) await button(page, name).click();
}
scene('activity-post', async (tools) => {
  await activity(tools, 'share_post');
  await addPicture(tools.page);
});
scene('activity-discord', (tools) => activity(tools, 'discord'));
scene('activity-tip', (tools) => activity(tools, 'share_post', 'How it works'));
scene('activity-history', (tools) => activity(tools, 'share_post', 'Submission history'));
scene('activity-character', (tools) => activity(tools, 'recommend_character'));
scene('activity-picker', (tools) => activity(tools, 'recommend_character', 'Choose a character'));
scene('activity-notice', async (tools) => {
  await activity(tools, 'recommend_character', 'Choose a character');
  // The form gets its character before Submit, so the scene shows what follows a filled form.
  await pick(tools.page, 'Character 2');
  await button(tools.page, 'Submit').click();
});
