/*
 * Walks through signing up, signing in and out, deleting an account and changing its settings in a
 * browser, and compares what the screen says with what was sent or stored. `door` reaches behind
 * the app: it makes accounts, reads mail and recorded calls, moves the clock and, with `next`,
 * spoils the coming request to a path. Such a fault has to be set before the click that should
 * meet it. The record stored under `kivotalk_user_infos` shows whom the app takes the person for.
 */
import type { Page } from '@playwright/test';

import { stored } from './device';
import { expect, keep, test, type Door } from './kivotalk';
import { sentTo } from './steps';

/**
 * Keeps the order of the calls and cuts the area off each path. The list reaches back to earlier
 * steps of the test, so a check on one step has to slice it.
 */
const pathsOf = async (door: Door, area = '/api/app/user/') =>
  (await door('calls'))
    .filter(({ path }) => path.startsWith(area))
    .map(({ path }) => path.slice(area.length));

/**
 * Without a stored record the text `null` is parsed, so the result is `null` and not an exception.
 */
const userOf = async (page: Page) => JSON.parse((await stored(page)).kivotalk_user_infos ?? 'null');

const submit = (page: Page) => page.getByTestId('email-submit').click();
/**
 * The address opens on the sign-in form; the switch turns it into the sign-up form, and a second
 * click turns it back.
 */
const openSignUp = async (page: Page) => {
  await page.goto('/email');
  await page.getByTestId('email-switch').click();
};

async function signInWithPassword(page: Page, email: string, password: string) {
  await page.getByPlaceholder('Enter your email').fill(email);
  await page.getByPlaceholder('Enter your password').fill(password);
  await submit(page);
}

/**
 * Leaves the e-mail field alone, so the address must have been filled in before. Without `again`
 * the password is repeated exactly.
 */
async function fillSignUp(page: Page, fields: { code: string; password: string; again?: string }) {
  await page.getByPlaceholder('Enter 6-digit email code').fill(fields.code);
  await page.getByPlaceholder('At least 6 characters').fill(fields.password);
  await page.getByPlaceholder('Re-enter your password').fill(fields.again ?? fields.password);
  await submit(page);
}

/** Asks for a code and reads it in the mailbox. */
async function mailedCode(page: Page, door: Door, email: string): Promise<string> {
  await page.getByPlaceholder('Enter your email').fill(email);
  await page.getByTestId('email-send').click();
  await expect(page.getByText('The verification code has been sent to your email.')).toBeVisible();
  return (await door('mail', { to: email }))[0]?.code ?? '';
}

async function chooseGoogle(page: Page, name: string) {
  await page.getByText('Continue With Google').click();
  await page.getByRole('button', { name }).click();
}

/**
 * Both questions offer the same labels, so `first()` answers for the person's own gender and
 * `last()` for the one of interest. The age is left as the app proposes it.
 */
async function answerOnboarding(page: Page) {
  await page.getByText('👩 Female').first().click();
  await page.getByText('👨 Male').last().click();
  await page.getByText('Continue', { exact: true }).click();
}

/**
 * The name has to match exactly, or a longer label with the same digits in it would be found as
 * well.
 */
async function turnWheelTo(page: Page, age: number) {
  await page.getByRole('radio', { name: String(age), exact: true }).click();
  await page.getByText('Confirm').click();
}

// The home tab's one-time notice would stand in front of the tabs.
test.beforeEach(({ page }) => keep(page, { HAS_SHOW_CHECK_AGE_MODAL: 'Y' }));

test('a new person signs up by e-mail, answers three questions and is in', async ({ page, door }) => {
  await page.goto('/');
  await page.getByText('Continue With Email').click();
  await page.getByTestId('email-switch').click();

  await page.getByPlaceholder('Enter your email').fill('   ');
  await page.getByTestId('email-send').click();
  await expect(page.getByText('Please enter your email address.')).toBeVisible();

  const code = await mailedCode(page, door, 'mia.berg@example.com');
  // The countdown starts at 60, and the page may take some seconds to be read, so 50 to 60 are
  // accepted.
  await expect(page.getByTestId('email-send')).toHaveText(/^(60|5\d)s$/);
  // Going to the sign-in form and back must not end the countdown. A form that began afresh would
  // offer `Send` again.
  await page.getByTestId('email-switch').click();
  await page.getByTestId('email-switch').click();
  await expect(page.getByTestId('email-send')).toHaveText(/^5\ds$/);

  // Blanks around the address are ignored: the code mailed to the bare address still fits. Blanks
  // in a password count, so one at the end makes the two entries differ.
  await page.getByPlaceholder('Enter your email').fill(' mia.berg@example.com ');
  await fillSignUp(page, { code, password: 'a long password', again: 'a long password ' });
  await expect(page.getByText('The two entered passwords do not match.')).toBeVisible();
  await fillSignUp(page, { code, password: 'a long password' });

  await expect(page.getByText('Your Gender')).toBeVisible();
  const proceed = page.getByText('Continue', { exact: true });
  await proceed.click();
  await expect(page.getByText('Please select your gender')).toBeVisible();
  await page.getByText('👩 Female').first().click();
  // A tap so soon after the first counts as a double one.
  await proceed.click({ delay: 400 });
  await expect(page.getByText('Please select your interest gender')).toBeVisible();
  // The order of the taps is the order in what is sent: Others is 3 and Female is 1, hence `[3,
  // 1]` below.
  await page.getByText('🤖 Others').last().click();
  await page.getByText('👩 Female').last().click();

  // The notice belongs to the age chosen last. It comes with 18 and has to go again with 20.
  const notice = page.getByText('Content recommended to minors');
  await page.getByTestId('boarding-age').click();
  await turnWheelTo(page, 18);
  await expect(notice).toBeVisible();
  await page.getByTestId('boarding-age').click();
  await turnWheelTo(page, 20);
  await expect(notice).toBeHidden();

  await proceed.click();
  // A double click must send the answers once. The expected list below has one entry, and a second
  // call would make it too long.
  await page.getByText('Start Now').dblclick();
  await page.getByText('Skip').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  expect(await sentTo(door, '/api/app/user/setOnboardingApi')).toMatchObject([
    { userAge: 20, userName: 'Mia', userGender: 1, interestGender: [3, 1], interestTags: [] },
  ]);

  // A finished sign-up must not be reachable through the browser's history, where its last
  // question would otherwise turn up again.
  await page.goto('/');
  await expect(page.getByTestId('tab-index')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('Skip')).toBeHidden();
});

test('a password opens the app, and signing out leaves nothing behind', async ({ page, door }) => {
  await door('user', { email: 'ann@example.com', password: 'a long password' });
  await page.goto('/email');
  await signInWithPassword(page, 'ann@example.com', 'wrong words');
  await expect(page.getByText('Login failed, please try again.')).toBeVisible();
  const reports = await door('received', { kind: 'reports' });
  // The report carries the address and the reason, but not the password that was typed. The
  // comparison is exact, so an addition to the text fails here.
  expect(reports.map(({ text }) => text)).toEqual(['Email: ann@example.com => "Invalid login credentials"']);

  // The failed attempt may have left calls of its own, so their count marks where those of the
  // successful one begin.
  const before = (await pathsOf(door)).length;
  await signInWithPassword(page, 'ann@example.com', 'a long password');
  await expect(page.getByTestId('tab-profile')).toBeVisible();
  // The order matters: whether the address may register is asked before anything about the person
  // is read or changed.
  expect((await pathsOf(door)).slice(before, before + 4)).toEqual([
    'allowRegisterApi',
    'getUserInfoApi',
    'updateUserInfoApi',
    'getUserMealApi',
  ]);

  // Stands for a draft the person left in a chat, which the next one on this device must not find.
  await page.evaluate(() => localStorage.setItem('chat_prefix_7', 'an unsent text'));
  // The session has to go from the device even when its service cannot be reached.
  await page.route('**/auth/v1/logout**', (route) => route.abort());
  await page.getByTestId('tab-profile').click();
  await page.getByText('Log Out').click();
  await expect(page.getByText('Continue With Email')).toBeVisible();
  // The pattern matches if a single key fits it, and the negation therefore demands that no draft,
  // session or user record is left.
  expect(Object.keys(await stored(page))).not.toEqual(
    expect.arrayContaining([expect.stringMatching(/chat_prefix_|SUPABASE|kivotalk_user_infos/)]),
  );
  await page.goto('/');
  await expect(page.getByText('Continue With Email')).toBeVisible();
});

test('Google: backing out, somebody new, somebody known, a refused token', async ({ page, door }) => {
  await page.goto('/login');
  await page.getByText('Continue With Google').click();
  await page.getByText('Cancel').click();

  // The fault hits one request and is then used up, so the same choice succeeds further down
  // without any clearing.
  await door('next', { path: '/auth/v1/token', status: 400, msg: 'Bad token' });
  await chooseGoogle(page, 'Mara Lind');
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  const reports = await door('received', { kind: 'reports' });
  // A single entry also shows that backing out, done before, was not reported as a failure.
  expect(reports.map(({ text }) => text)).toEqual(['Google:  mara.lind@example.com => "Bad token"']);

  // A known person lands on the tabs at once, while somebody new is led to the questions first.
  await chooseGoogle(page, 'Mara Lind');
  await page.getByTestId('tab-profile').click();
  await expect(page.getByText('Mara Lind')).toBeVisible();
  await page.getByText('Log Out').click();

  await chooseGoogle(page, 'Somebody new');
  await expect(page.getByText('Your Gender')).toBeVisible();
});

test('a deleted account is gone, and its address has to wait seven days', async ({ page, door }) => {
  await page.goto('/login');
  await chooseGoogle(page, 'June Okafor');
  await expect(page.getByTestId('tab-profile')).toBeVisible();
  const { id } = await userOf(page);
  await page.goto('/settings');
  await page.getByText('Delete Account').click();

  const typed = page.getByPlaceholder('Your User ID');
  // The id has to be typed exactly; a blank in front of it is enough to refuse the deletion.
  await typed.fill(` ${id}`);
  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Please enter your user ID', { exact: true })).toBeVisible();

  // The request is lost on its way, so the account must survive on the device too: the record
  // stays, and so does the typed id, which lets the next click try again without typing.
  await door('next', { path: '/api/app/user/deleteUserApi', drop: 'before' });
  await typed.fill(id);
  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Please try again later.')).toBeVisible();
  await expect(typed).toHaveValue(id);
  expect((await userOf(page)).id).toBe(id);

  await page.getByTestId('delete-account').click();
  await expect(page.getByText('Continue With Google')).toBeVisible();
  // Searches keys and values in one text, so neither the id nor the name may be left anywhere in
  // the storage.
  expect(JSON.stringify(await stored(page))).not.toMatch(new RegExp(`${id}|june`));

  // Also closes the dialog, which would otherwise lie over the next way in that is tried.
  const blocked = async () => {
    await expect(page.getByText('Register Tips')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
  };
  // Google, a password and a mailed code are tried in turn. All three must meet the same dialog,
  // or the waiting time could be got round by changing the way in.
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

  // Eight days are one more than the waiting time. The person then counts as new and gets the
  // questions again.
  await door('clock', { advance: 8 * 24 * 3600_000 });
  await chooseGoogle(page, 'June Okafor');
  await expect(page.getByText('Your Gender')).toBeVisible();
});

test('a failed sign-up never touches the password of whoever was here before', async ({
  page,
  door,
  signedIn,
}) => {
  // Ann stays signed in while the form for Bob is used, so a password set at the wrong moment
  // would land on her account.
  const ann = await signedIn();
  await openSignUp(page);
  const code = await mailedCode(page, door, 'bob@example.com');
  // The wrong code must really be wrong: should the mailed one happen to be 111111, 222222 is sent
  // instead.
  await fillSignUp(page, { code: code === '111111' ? '222222' : '111111', password: 'not for ann' });
  await expect(page.getByText('Login failed, please try again later')).toBeVisible();
  // The password is set through the path `user`, for whichever session is current. After a refused
  // code that is still Ann's, so the call must not be made.
  expect(await pathsOf(door, '/auth/v1/')).not.toContain('user');

  // The code is used up once it was right, so only the password is asked for again.
  await fillSignUp(page, { code, password: '123' });
  await expect(page.getByText('Registration failed: Please try again later.')).toBeVisible();
  // The same code is handed in once more, although it is used up. The app must remember that it
  // was accepted and send the new password alone.
  await fillSignUp(page, { code, password: 'the second try' });
  await expect(page.getByText('Your Gender')).toBeVisible();

  // Ann's old password has to work still, and Bob's must be the second one, not the refused `123`.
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
  await door('next', { path: '/auth/v1/otp', status: 500 });
  await page.getByPlaceholder('Enter your email').fill('new@example.com');
  await page.getByTestId('email-send').click();
  await expect(page.getByText('Failed to send code, please try again.')).toBeVisible();
  // A failed request must not start the countdown, or the person would wait for a code that never
  // comes.
  await expect(page.getByTestId('email-send')).toHaveText('Send');
});

test.describe('at the start of the app', () => {
  test('nobody gets in with the record of one person and the session of another', async ({
    page,
    signedIn,
  }) => {
    await signedIn();
    await page.goto('/settings');
    // The page is opened beforehand because the storage belongs to its origin. Just the id is
    // changed, so the record stays readable and differs from the session in nothing but the
    // person.
    await page.evaluate(() => {
      const user = JSON.parse(localStorage.kivotalk_user_infos);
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
    await door('next', { path: '/api/app/user/getUserInfoApi', status: 401 });
    await page.goto('/');
    await expect(page.getByText('Continue With Email')).toBeVisible();
    // `toBeHidden` is content at the first look, so the pause gives a late redirect to the tabs
    // time to show itself.
    await page.waitForTimeout(1000);
    await expect(page.getByTestId('tab-index')).toBeHidden();
  });
});

test('answers that could not be sent follow at the next start', async ({ page, door }) => {
  await page.goto('/login');
  await chooseGoogle(page, 'Somebody new');
  await answerOnboarding(page);
  // The answers are lost on the way, yet the person goes on into the app. Until the next start the
  // stored record is what keeps them.
  await door('next', { path: '/api/app/user/setOnboardingApi', drop: 'before' });
  await page.getByText('Start Now').click();
  await page.getByText('Skip').click();
  await expect(page.getByTestId('tab-index')).toBeVisible();
  expect(await userOf(page)).toMatchObject({ user_gender: 1, age: 20 });

  await page.goto('/');
  await expect(page.getByTestId('tab-index')).toBeVisible();
  // The dropped request is counted as well: one at the end of the questions and one repeated at
  // the start.
  expect(await sentTo(door, '/api/app/user/setOnboardingApi')).toHaveLength(2);
  // The record fetched at the start must not put older values over the answers.
  expect(await userOf(page)).toMatchObject({ user_gender: 1, age: 20 });
});

test('the profile is saved with a picture that is still being uploaded', async ({ page, door, signedIn }) => {
  await signedIn();
  await page.goto('/edit-profile');
  const name = page.getByPlaceholder('Your Name');
  // The limit is tried from both sides: 41 characters are refused before a call is made, and 40
  // are saved further down.
  await name.fill('x'.repeat(41));
  await page.getByText('Save').click();
  await expect(page.getByText('Nickname must be less than 40 characters.')).toBeVisible();
  expect(await pathsOf(door)).not.toContain('updateUserInfoApi');

  // Holds the upload for 1500 ms, long enough for the name, the gender and the Save button to be
  // dealt with while it runs.
  await door('next', { path: '/uploadApi', delay: 1500 });
  // The waiting begins before the click and is awaited after it; begun later, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Avatar' }).click();
  await (await chooser).setFiles('assets/app/favicon.png');
  await expect(page.getByRole('progressbar').first()).toBeVisible();
  await name.fill('y'.repeat(40));
  await page.getByText('Him').click();
  await page.getByText('Save').click();
  await expect(name).toBeHidden();

  const [saved] = await sentTo(door, '/api/app/user/updateUserInfoApi');
  expect(saved).toMatchObject({ userName: 'y'.repeat(40), userGender: 2 });
  // Save was pressed before the upload had ended, so a path in this place proves that saving
  // waited for it.
  expect(saved?.userAvatar).toMatch(/^user_avatar\//);
  expect(await userOf(page)).toMatchObject({ user_avatar: saved?.userAvatar, user_gender: 2 });

  await page.goto('/edit-profile');
  await door('next', { path: '/api/app/user/updateUserInfoApi', code: 500 });
  await name.fill('Zoe');
  await page.getByText('Save').click();
  // A refused save must keep the form open with what was typed, so that nothing has to be entered
  // twice.
  await expect(name).toHaveValue('Zoe');
});

test('age, preferred genders and language change in the settings', async ({ page, door, signedIn }) => {
  await signedIn({ age: 25 });
  await page.goto('/settings');
  const age = page.getByRole('button', { name: /^Age/ });
  await door('next', { path: '/api/app/user/updateUserAgeApi', code: 500 });
  await age.click();
  await turnWheelTo(page, 27);
  await expect(page.getByText('Failed to save')).toBeVisible();
  // The row goes back to the stored 25 when saving fails, and the same turn of the wheel then
  // works with the fault used up.
  await expect(age).toHaveText(/25/);
  await age.click();
  await turnWheelTo(page, 27);
  await expect(age).toHaveText(/27/);

  await page.getByText('Gender Preference').click();
  // Nothing has been changed yet, so there is nothing to save.
  await expect(page.getByRole('button', { name: 'Save' })).toBeDisabled();
  await page.getByText('🤖 Others').click();
  await page.getByText('👨 Male').click();
  await page.getByRole('button', { name: 'Save' }).click();
  await expect(page.getByText('Account Setting')).toBeVisible();
  // Others, 3, is tapped before Male, 2, yet 2 comes first here. The order of the taps is not kept
  // as it is in the questions at sign-up.
  expect(await sentTo(door, '/api/app/user/updateInterestGender')).toEqual([{ interestGender: [2, 3] }]);

  await page.goto('/language-setting');
  await page.getByText('日本語').click();
  await page.getByRole('button', { name: 'Back' }).click();
  // Tapping a language is no more than a proposal. Leaving by the arrow must store nothing; the
  // confirm button does.
  expect((await stored(page)).app_language).toBeUndefined();
  await page.goto('/language-setting');
  await page.getByText('日本語').click();
  await page.getByTestId('language-confirm').click();
  // The click does not wait for the storage, so the value is asked for until it is there.
  await expect.poll(async () => (await stored(page)).app_language).toBe('ja');
  await page.goto('/language-setting');
  // The chosen language moves to the top of the list when the screen is opened again.
  await expect(page.getByRole('radio').first()).toHaveText('日本語');
});
