/*
 * Drives the account screens in a browser and compares what the person sees with what the device
 * stored and what the service was asked. The tests prepare a state or a single fault through
 * `door`, act on the page, then read back through `door`, `userOf` or `stored`. A fault has to be
 * set before the click that meets it. Checks on requests and reports mostly poll, because a screen
 * can change before the matching call has been recorded. The helpers at the top hold no state.
 */
import type { Page } from '@playwright/test';

import { answerOnboarding, fillSignUp, mailedCode, submit } from '../support/account-steps';
import { answerFirstPopups, rows, send } from '../support/chat-steps';
import { stored, userOf } from '../support/device';
import { expect, keep, test, type Door } from '../support/kivotalk';
import { fromDrawer } from '../support/profile-steps';
import { button, choosePicture, reported, sentTo, signInWithPassword, words } from '../support/steps';

const USER = '/api/app/user/';

/**
 * Cuts the area off each address, so '/api/app/user/getUserInfoApi' becomes 'getUserInfoApi' and
 * '/auth/v1/logout' becomes 'logout'. The order of the recorded calls is kept, and a test below
 * compares a slice of it.
 */
const pathsOf = async (door: Door, area = USER) =>
  (await door('calls'))
    .filter(({ path }) => path.startsWith(area))
    .map(({ path }) => path.slice(area.length));

const reportsOf = async (door: Door) => (await door('received', { kind: 'reports' })).map(({ text }) => text);

/**
 * The address opens on the password sign-in, and one press of the switch turns it into the
 * sign-up. A second press would turn it back.
 */
const openSignUp = async (page: Page) => {
  await page.goto('/email');
  await page.getByTestId('email-switch').click();
};

async function chooseGoogle(page: Page, name: string) {
  await page.getByText('Continue With Google').click();
  await page.getByRole('button', { name }).click();
}

/**
 * `exact` matters here: a name is otherwise matched as a part, and a short number would also be
 * found inside a longer one.
 */
async function turnWheelTo(page: Page, age: number) {
  await page.getByRole('radio', { name: String(age), exact: true }).click();
  await page.getByText('Confirm').click();
}

// The home tab's one-time notice would stand in front of the tabs.
test.beforeEach(({ page }) => keep(page, { HAS_SHOW_CHECK_AGE_MODAL: 'Y' }));

test('a newcomer gets from the first button to a first reply without a form or an offer', async ({
  page,
  door,
}) => {
  await page.goto('/');
  await chooseGoogle(page, 'Somebody new');
  await answerOnboarding(page);
  await page.getByText('Start Now').click();
  await page.getByText('Skip').click();
  await words(page, 'Corvin Ashdown').first().click();
  await button(page, 'Start to Chat').click();
  await answerFirstPopups(page);
  await expect(rows(page).last()).toContainText('Robin');
  // The chat already holds rows before anything is sent, so the count is taken first. The two rows
  // added are the message and its reply.
  const before = await rows(page).count();
  await send(page, 'Hello! I am new here.');
  await expect(rows(page)).toHaveCount(before + 2);

  // An array in `toMatchObject` has to agree in length and order, while each entry may have
  // further fields. A second 'login' event would therefore fail the test.
  expect(
    await reported({ page, door }, 'login_view', 'login_btn_click', 'login', 'onboarding'),
  ).toMatchObject([
    { name: 'login_view', page: 'default' },
    { name: 'login_btn_click', type: 'google' },
    { name: 'login', provider: 'google' },
    { name: 'onboarding', page: 'tochat', progress: 1 },
  ]);
});

test('a new person signs up by e-mail, answers three questions and is in', async ({ page, door }) => {
  await page.goto('/');
  await page.getByText('Continue With Email').click();
  await page.getByTestId('email-switch').click();

  // Three blanks count as no address, so the message has to be the one for an empty field.
  await page.getByPlaceholder('Enter your email').fill('   ');
  await page.getByTestId('email-send').click();
  await expect(page.getByText('Please enter your email address.')).toBeVisible();

  const code = await mailedCode(page, door, 'mia.berg@example.com');
  await expect(page.getByTestId('email-send')).toHaveText(/^\d+s$/);
  // Two presses go to the sign-in and back. The countdown has to survive this, or the switch would
  // be a way to ask for another code at once.
  await page.getByTestId('email-switch').click();
  await page.getByTestId('email-switch').click();
  await expect(page.getByTestId('email-send')).toHaveText(/^\d+s$/);

  // The blanks around the address must not matter, but the one at the end of the repeated password
  // does: 'a long password ' is a different password.
  await page.getByPlaceholder('Enter your email').fill(' mia.berg@example.com ');
  await fillSignUp(page, { code, password: 'a long password', again: 'a long password ' });
  await expect(page.getByText('The two entered passwords do not match.')).toBeVisible();
  await fillSignUp(page, { code, password: 'a long password' });

  await expect(page.getByText('Your Gender')).toBeVisible();
  // Without `exact` this locator would also match longer texts that contain the word, such as
  // 'Continue With Email'.
  const proceed = page.getByText('Continue', { exact: true });
  // Pressed with nothing chosen, the button asks for the person's own gender first. The question
  // about the preferred genders comes only once that is answered.
  await proceed.click();
  await expect(page.getByText('Please select your gender')).toBeVisible();
  await page.getByText('👩 Female').first().click();
  await proceed.click();
  await expect(page.getByText('Please select your interest gender')).toBeVisible();
  // Both questions offer the same labels, so `first()` takes the person's own gender and `last()`
  // the preferred one. Others is tapped before Female on purpose, as the request below is checked
  // for that order.
  await page.getByText('🤖 Others').last().click();
  await page.getByText('👩 Female').last().click();

  const notice = page.getByText('Content recommended to minors');
  await page.getByTestId('boarding-age').click();
  // An age of 18 still brings the notice and 20 takes it away. The wheel is opened twice to show
  // that the notice follows a changed answer.
  await turnWheelTo(page, 18);
  await expect(notice).toBeVisible();
  await page.getByTestId('boarding-age').click();
  await turnWheelTo(page, 20);
  await expect(notice).toBeHidden();

  await proceed.click();
  // A double press must save the answers once: the list of requests below has exactly one entry.
  await page.getByText('Start Now').dblclick();
  await page.getByText('Skip').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  expect(await sentTo(door, `${USER}setOnboardingApi`)).toMatchObject([
    { userAge: 20, userName: 'Mia', userGender: 1, interestGender: [3, 1], interestTags: [] },
  ]);

  // Neither sign-in nor onboarding stays under the tabs.
  await expect(page.getByText(/Continue With Email|Your Gender|Start Now/)).toHaveCount(0);

  await page.goto('/');
  await page.getByTestId('tab-profile').click();
  await fromDrawer(page, 'Log Out');
  // Notifications are offered once on a device.
  await chooseGoogle(page, 'Somebody new');
  await answerOnboarding(page);
  await page.getByText('Start Now').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
});

test('a password opens the app, and signing out leaves nothing behind', async ({ page, door }) => {
  await door('user', { email: 'ann@example.com', password: 'a long password' });
  await page.goto('/email');
  await signInWithPassword(page, 'ann@example.com', 'wrong words');
  await expect(page.getByText('Login failed, please try again.')).toBeVisible();
  // The report may arrive after the message is on the screen, hence the poll. The one-entry list
  // also fails if the same mistake is reported twice.
  await expect.poll(() => reportsOf(door)).toEqual(['Email: ann@example.com => "Invalid login credentials"']);

  // The refused attempt may have left calls of its own, so the comparison starts behind them. It
  // ends after four, because the tabs go on to load things in no order that matters here.
  const before = (await pathsOf(door)).length;
  await signInWithPassword(page, 'ann@example.com', 'a long password');
  await expect(page.getByTestId('tab-profile')).toBeVisible();
  expect((await pathsOf(door)).slice(before, before + 4)).toEqual([
    'allowRegisterApi',
    'getUserInfoApi',
    'updateUserInfoApi',
    'getUserMealApi',
  ]);

  // Plants a draft as a chat would leave it, so that the check on the keys has something to find
  // if the sign-out skips it.
  await page.evaluate(() => localStorage.setItem('chat_prefix_7', 'an unsent text'));
  // The session has to go from the device even when its service cannot be reached.
  await page.route('**/auth/v1/logout**', (route) => route.abort());
  await page.getByTestId('tab-profile').click();
  await fromDrawer(page, 'Log Out');
  await expect(page.getByText('Continue With Email')).toBeVisible();
  // `arrayContaining` with one pattern is met as soon as one key matches. Negated, it demands that
  // no key matches: no draft, no session and no user record.
  expect(Object.keys(await stored(page))).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/chat_prefix_|SUPABASE|kivotalk_user_infos/)]),
  );
  // A fresh start reads only what is on the device, so this shows that no session can be restored
  // from it.
  await page.goto('/');
  await expect(page.getByText('Continue With Email')).toBeVisible();
});

test('Google: backing out, somebody new, somebody known, a refused token', async ({ page, door }) => {
  await page.goto('/login');
  await page.getByText('Continue With Google').click();
  // Backing out is not a failure. The list of reports checked further down has one entry, for the
  // refused token, so a report about the cancelled attempt would break it.
  await page.getByText('Cancel').click();

  // The fault is used up by one request. That is why the same person gets in at the next attempt
  // without anything being reset.
  await door('next', { path: '/auth/v1/token', status: 400, msg: 'Bad token' });
  await chooseGoogle(page, 'Mara Lind');
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  await expect.poll(() => reportsOf(door)).toEqual(['Google:  mara.lind@example.com => "Bad token"']);

  await chooseGoogle(page, 'Mara Lind');
  await page.getByTestId('tab-profile').click();
  await expect(page.getByText('Mara Lind', { exact: true })).toBeVisible();
  await fromDrawer(page, 'Log Out');

  const loads = async () => (await door('calls', { path: '/api/app/common/new-ad-config' })).length;
  const before = await loads();
  await chooseGoogle(page, 'Somebody new');
  await expect(page.getByText('Your Gender')).toBeVisible();
  // The sign-out emptied the store, so what the start had loaded is loaded again.
  await expect.poll(loads).toBeGreaterThan(before);
});

// A known person fails at the look-up and a new one at the creation of the account, so each row
// needs its own person to reach the call that fails.
for (const [what, person, call] of [
  ['a failed look-up', 'Mara Lind', 'getUserInfoApi'],
  ['an account that could not be made', 'Somebody new', 'createKivoUserApi'],
] as const)
  test(`${what} is said, and the next try gets in`, async ({ page, door }) => {
    await page.goto('/login');
    await door('next', { path: USER + call, code: 500 });
    await chooseGoogle(page, person);
    await expect(page.getByText('Login failed, please try again later')).toBeVisible();
    // The sign-in service has already accepted the person here. Without this check a half-finished
    // sign-in could leave a user record behind.
    expect(await userOf(page)).toBeNull();
    await chooseGoogle(page, person);
    // One body serves both rows: the known person lands on the tabs and the new one in the
    // onboarding.
    await expect(page.getByTestId('tab-index').or(page.getByText('Your Gender'))).toBeVisible();
  });

test('a new account gets its onboarding, also at the second try', async ({ page, door }) => {
  await openSignUp(page);
  const code = await mailedCode(page, door, 'mia@example.com');
  // The first entry names no fault, so the failure falls on the second look-up of the same
  // attempt. The retry must still lead to the onboarding and not straight to the tabs.
  await door('next', { path: `${USER}getUserInfoApi` });
  await door('next', { path: `${USER}getUserInfoApi`, code: 500 });
  await fillSignUp(page, { code, password: 'a long password' });
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  await submit(page);
  await expect(page.getByText('Your Gender')).toBeVisible();
});

test('on a small screen the sample notice stands whole above the button', async ({ page, signedIn }) => {
  await signedIn();
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto('/boarding-notify');
  // The text sits two elements below the card, and it is the whole card that has to fit, so the
  // locator climbs two levels.
  const notice = page.getByText('Isolde just sent you a message').locator('../..');
  await expect(notice).toBeInViewport({ ratio: 1 });
  const [card, below] = [await notice.boundingBox(), await button(page, 'Open Setting').boundingBox()];
  // The y axis runs downwards. A card at 100 with a height of 200 ends at 300, and the button has
  // to begin below that, at 320 for example.
  expect(card!.y + card!.height).toBeLessThan(below!.y);
});

test('a session that ends during the sign-in or the onboarding opens nothing', async ({ page, door }) => {
  // The logout call is awaited first because the address proves little alone: in the first half
  // the page is on /login from the start, and the check would pass before anything had happened.
  const isThrownOut = async () => {
    await expect.poll(() => pathsOf(door, '/auth/v1/')).toContain('logout');
    await expect(button(page, 'Continue With Google')).toHaveAttribute('aria-busy', 'false');
    await expect(page).toHaveURL(/\/login$/);
    expect(await userOf(page)).toBeNull();
  };
  await page.goto('/login');
  // The refusal comes as `code` here and as `status` in the test of an ended session further down.
  // Both forms have to end at the login screen.
  await door('next', { path: `${USER}getUserMealApi`, code: 401 });
  await chooseGoogle(page, 'Mara Lind');
  await isThrownOut();

  // The logout of the first half must not count for the second, or `isThrownOut` would be
  // satisfied too early.
  await door('reset');
  await page.goto('/login');
  await chooseGoogle(page, 'Somebody new');
  await answerOnboarding(page);
  // Set only after the questions are answered, so that the session ends at the very request that
  // saves them.
  await door('next', { path: `${USER}setOnboardingApi`, code: 401 });
  await page.getByText('Start Now').click();
  await isThrownOut();
});

test('a deleted account is gone, and its address has to wait seven days', async ({ page, door }) => {
  await page.goto('/login');
  await chooseGoogle(page, 'June Okafor');
  await expect(page.getByTestId('tab-profile')).toBeVisible();
  // The id has to be read now, since the record it comes from is gone from the device after the
  // deletion.
  const { id } = await userOf(page);
  await page.goto('/settings');
  await page.getByText('Delete Account').click();

  const typed = page.getByPlaceholder('Your User ID');
  // The id is compared with its case, so the upper-case form must be refused. This needs an id
  // with at least one letter: with digits alone both forms would be equal and the account would be
  // deleted here.
  await typed.fill(id.toUpperCase());
  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Please enter your user ID', { exact: true })).toBeVisible();

  await door('next', { path: `${USER}deleteUserApi`, drop: 'before' });
  await typed.fill(id);
  // Cancelling keeps what was typed. The id is not filled in again before the next press, so a
  // cleared field would bring the message about the missing id and not the one about the failed
  // request.
  await button(page, 'Cancel').click();
  await expect(typed).toBeHidden();
  await page.getByText('Delete Account').click();
  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Please try again later.')).toBeVisible();
  await expect(typed).toHaveValue(id);
  expect((await userOf(page)).id).toBe(id);

  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Continue With Google')).toBeVisible();
  // Searches everything stored as one text, for the id or for the start of the address, so a
  // remnant under any key is found.
  expect(JSON.stringify(await stored(page))).not.toMatch(new RegExp(`${id}|june`));

  // Closes the tip as well, because it would stand in front of the next way in. The three ways
  // tried are Google, the password and the request for a code.
  const blocked = async () => {
    await expect(page.getByText('Register Tips')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
  };
  await chooseGoogle(page, 'June Okafor');
  await blocked();
  await page.getByText('Continue With Email').click();
  await signInWithPassword(page, 'june.okafor@example.com', 'whatever');
  await blocked();
  await page.getByTestId('email-switch').click();
  await page.getByPlaceholder('Enter your email').fill('june.okafor@example.com');
  await page.getByTestId('email-send').click();
  await blocked();
  // The stored session of the refused sign-in must open nothing.
  await page.goto('/');
  await expect(page.getByText('Continue With Google')).toBeVisible();

  // Eight days are 691,200,000 milliseconds, one day more than the wait. Afterwards the same
  // person is treated as new and gets the onboarding.
  await door('clock', { advance: 8 * 24 * 3600_000 });
  await chooseGoogle(page, 'June Okafor');
  await expect(page.getByText('Your Gender')).toBeVisible();
});

test('a failed sign-up never touches the password of whoever was here before', async ({
  page,
  door,
  signedIn,
}) => {
  // Ann's session stays on the device while Bob signs up. A password set without Bob's own session
  // would be set for her.
  const ann = await signedIn();
  await openSignUp(page);
  const code = await mailedCode(page, door, 'bob@example.com');
  // Picks a code that is certain to be wrong: if the mailed one happens to be 111111, it takes
  // 222222.
  await fillSignUp(page, { code: code === '111111' ? '222222' : '111111', password: 'not for ann' });
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  // The sign-in service changes a password at 'user', for whoever the session belongs to. After a
  // wrong code that call must not be made at all.
  expect(await pathsOf(door, '/auth/v1/')).not.toContain('user');

  // The code is used up once it was right, so only the password is asked for again.
  await fillSignUp(page, { code, password: '123' });
  await expect(page.getByText('Registration failed: Please try again later.')).toBeVisible();
  // The password has been accepted by the time this look-up fails, so the next press has to finish
  // the sign-up with neither a new code nor a new password.
  await door('next', { path: `${USER}getUserInfoApi`, code: 500 });
  await fillSignUp(page, { code, password: 'the second try' });
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  await submit(page);
  await expect(page.getByText('Your Gender')).toBeVisible();

  // Signing in with both pairs is the real proof: Ann's old password still works, and Bob's is the
  // one from his second try.
  for (const [email, password] of [
    [ann.email, ann.password],
    ['bob@example.com', 'the second try'],
  ] as const) {
    await page.goto('/email');
    await signInWithPassword(page, email, password);
    await expect(page.getByTestId('tab-index')).toBeVisible();
  }
});

test('a taken address and a refused code request are said', async ({ page, door }) => {
  await door('user', { email: 'ann@example.com', password: 'a long password' });
  await openSignUp(page);
  await page.getByPlaceholder('Enter your email').fill('ann@example.com');
  await page.getByTestId('email-send').click();
  await expect(page.getByText('This email has been registered.')).toBeVisible();
  // Another address is used below because the taken one is turned away before a code is requested,
  // and this fault would never be met.
  await door('next', { path: '/auth/v1/otp', status: 500 });
  await page.getByPlaceholder('Enter your email').fill('new@example.com');
  await page.getByTestId('email-send').click();
  await expect(page.getByText('Failed to send code, please try again.')).toBeVisible();
  // No countdown may start after a failed request, so the code can be asked for again at once.
  await expect(page.getByTestId('email-send')).toHaveText('Send');
});

test('whoever is not signed in gets the sign-in, not a form that could not be saved', async ({ page }) => {
  for (const address of [
    ...[
      '/ugc',
      '/create',
      '/create-persona',
      '/edit-profile',
      '/gender-preference',
      '/conversation?convId=1',
    ],
    ...['/memory-post?convId=1&roleId=1', '/custom-activity?id=share_post'],
  ]) {
    await page.goto(address);
    // The second argument names the address in the failure message, since one test walks through
    // all of them. This line also has to come before the count, as an empty page has no text box
    // either.
    await expect(page.getByText('Continue With Email'), address).toBeVisible();
    await expect(page.getByRole('textbox'), address).toHaveCount(0);
  }
});

test.describe('at the start of the app', () => {
  test('nobody gets in with the record of one person and the session of another', async ({
    page,
    signedIn,
  }) => {
    await signedIn();
    await page.goto('/settings');
    await page.evaluate(() => {
      const user = JSON.parse(localStorage.kivotalk_user_infos);
      // Only the id in the stored record is changed and the session stays as it was, so the two no
      // longer belong together.
      localStorage.kivotalk_user_infos = JSON.stringify({ ...user, id: 'somebody-else' });
    });
    await page.goto('/');
    await expect(page.getByText('Continue With Email')).toBeVisible();
  });

  test('a session that the service ended leads to the login screen, and stays there', async ({
    page,
    door,
    signedIn,
  }) => {
    await signedIn();
    await door('next', { path: `${USER}getUserInfoApi`, status: 401 });
    await page.goto('/');
    await expect(page.getByText('Continue With Email')).toBeVisible();
    await expect.poll(() => pathsOf(door, '/auth/v1/')).toContain('logout');
    await expect(page).toHaveURL(/\/login$/);
  });

  // The two silences end differently. Without the sign-in service nobody can be let in, while a
  // backend that does not answer must not keep a signed-in person from the home tab.
  for (const [silent, path, opens] of [
    ['a silent sign-in service', '/auth/v1/user', 'Continue With Email'],
    ['a silent backend', `${USER}getUserMealApi`, '👍 Recommend'],
  ] as const)
    test(`${silent} keeps nobody waiting for ever`, async ({ page, door, signedIn }) => {
      await signedIn();
      await door('hold', { path });
      await page.goto('/');
      // The app has to give up waiting by itself, so the check allows more time than usual. The
      // held request is not released in this test.
      await expect(page.getByText(opens)).toBeVisible({ timeout: 20_000 });
    });
});

test.describe('answers that could not be sent', () => {
  // Brings each test to the same point: the answers are on the device, but the request that should
  // have saved them was dropped. The fault is set just before 'Start Now', the press that sends
  // them.
  test.beforeEach(async ({ page, door }) => {
    await openSignUp(page);
    await fillSignUp(page, {
      code: await mailedCode(page, door, 'mia@example.com'),
      password: 'a long password',
    });
    await answerOnboarding(page);
    await door('next', { path: `${USER}setOnboardingApi`, drop: 'before' });
    await page.getByText('Start Now').click();
    await page.getByText('Skip').click();
    await expect(page.getByTestId('tab-index')).toBeVisible();
    expect(await userOf(page)).toMatchObject({ user_gender: 1, age: 20 });
  });

  test('follow at the next start and undo nothing that was saved since', async ({ page, door }) => {
    await page.goto('/edit-profile');
    await page.getByPlaceholder('Your Name').fill('Zoe');
    await page.getByText('Save').click();
    await expect(page.getByTestId('tab-index')).toBeVisible();

    await page.goto('/');
    await expect(page.getByTestId('tab-index')).toBeVisible();
    // The dropped request is recorded too, which makes it the first entry, with the old name. The
    // second one carries the answers together with the new name, so sending them late does not
    // bring 'Mia' back.
    await expect
      .poll(() => sentTo(door, `${USER}setOnboardingApi`))
      .toMatchObject([{ userName: 'Mia' }, { userName: 'Zoe', userGender: 1, userAge: 20 }]);
    expect(await userOf(page)).toMatchObject({ user_name: 'Zoe', user_gender: 1, age: 20 });
  });

  test('follow at the next sign-in when the start found no network', async ({ page, door }) => {
    // The session cannot be confirmed at this start, so the person lands on the login screen with
    // the answers still waiting on the device.
    await door('next', { path: '/auth/v1/user', drop: 'before' });
    await page.goto('/');
    await page.getByText('Continue With Email').click();
    await signInWithPassword(page, 'mia@example.com', 'a long password');
    await expect(page.getByTestId('tab-index')).toBeVisible();
    expect(await userOf(page)).toMatchObject({ user_gender: 1, age: 20 });
  });
});

test('a profile that cannot be saved stays as it was typed', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/edit-profile');
  const name = page.getByPlaceholder('Your Name');
  // Each row breaks one limit by the smallest step. A blank counts as empty and 41 letters are one
  // too many. An emoji takes two UTF-16 units, so 250 of them and '!' make 501, although a reader
  // sees only 251 characters.
  for (const [nickname, introduction, fault] of [
    [' ', '', 'Nickname cannot be empty'],
    ['x'.repeat(41), '', 'Nickname must be less than 40 characters.'],
    ['Zoe', `${'🙂'.repeat(250)}!`, 'Introduction must be less than 500 characters.'],
  ] as const) {
    await name.fill(nickname);
    await page.getByPlaceholder('This will be displayed').fill(introduction);
    await button(page, 'Save').click();
    await expect(page.getByText(fault)).toBeVisible();
  }
  expect(await pathsOf(door)).not.toContain('updateUserInfoApi');

  await page.reload();
  await door('next', { path: `${USER}updateUserInfoApi`, code: 500 });
  await name.fill('Zoe');
  // The wait is set up before the click, since a quick answer could otherwise pass unnoticed.
  await Promise.all([page.waitForResponse('**/updateUserInfoApi'), button(page, 'Save').click()]);
  // A trial click waits until the button could be pressed but does not press it. The checks below
  // thus run after the page has become usable again.
  await button(page, 'Save').click({ trial: true });
  await expect(name).toHaveValue('Zoe');
  expect((await userOf(page)).user_name).not.toBe('Zoe');
});

test('the profile is saved with a picture that is still being uploaded', async ({ page, door, signedIn }) => {
  const { email } = await signedIn();
  await page.goto('/edit-profile');
  // Holding the upload keeps it unfinished while 'Save' is pressed. The saved picture path below
  // can only be there if saving waited for the upload.
  await door('hold', { path: '/uploadApi' });
  await choosePicture(page, 'Avatar', 'assets/app/favicon.png');
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await page.getByPlaceholder('Your Name').fill('y'.repeat(40));
  await page.getByText('Him').click();
  await page.getByText('Save').click();
  await door('release', { path: '/uploadApi' });
  await expect(page.getByTestId('tab-index')).toBeVisible();

  // One expectation serves the device and the service, so the two cannot drift apart. The name has
  // 40 letters, the longest that is accepted.
  const saved = {
    user_name: 'y'.repeat(40),
    user_gender: 2,
    user_avatar: expect.stringMatching(/^user_avatar\//),
  };
  expect(await userOf(page)).toMatchObject(saved);
  expect(await door('user', { email })).toMatchObject(saved);
});

test('age, preferred genders and language change in the settings', async ({ page, door, signedIn }) => {
  await signedIn({ age: 25 });
  await page.goto('/settings');
  const age = page.getByRole('button', { name: /^Age/ });
  // The first attempt fails, so the row has to show 25 again. The same choice is then repeated and
  // has to stay at 27.
  await door('next', { path: `${USER}updateUserAgeApi`, code: 500 });
  await age.click();
  await turnWheelTo(page, 27);
  await expect(page.getByText('Failed to save')).toBeVisible();
  await expect(age).toHaveText(/25/);
  await age.click();
  await turnWheelTo(page, 27);
  await expect(age).toHaveText(/27/);

  await page.getByText('Gender Preference').click();
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.getByText('🤖 Others').click();
  await page.getByText('👨 Male').click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Account Setting')).toBeVisible();
  // Others is tapped before Male, yet the request is expected to hold [2, 3]. `toEqual` also makes
  // sure that no other field is sent along.
  expect(await sentTo(door, `${USER}updateInterestGender`)).toEqual([{ interestGender: [2, 3] }]);

  await page.goto('/language-setting');
  await page.getByText('日本語').click();
  // Tapping a language is only a choice. Leaving with 'Back' must store nothing, and only the
  // confirm button writes 'ja'.
  await page.getByRole('button', { name: 'Back' }).click();
  expect((await stored(page)).app_language).toBeUndefined();
  await page.goto('/language-setting');
  await page.getByText('日本語').click();
  await page.getByTestId('language-confirm').click();
  await expect.poll(async () => (await stored(page)).app_language).toBe('ja');
  await page.goto('/language-setting');
  await expect(page.getByRole('radio').first()).toHaveText('日本語');
});
