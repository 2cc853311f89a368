/*
 * Answers the requests about a person's own account, from the check of an address through
 * registration and onboarding to deletion. The wrapper decides who may call: `answerAnybody` needs
 * no sign-in, `answerAccount` needs a signed-in account that may not have a user row yet, and
 * `answer` works on an existing user. Handlers change the user's row in place and mostly reply
 * with null. Deletion leaves a hash in `blocked`, which the two address checks and the
 * registration consult. Hearts are not kept in the row but credited to the ledger and read back as
 * a balance.
 */
import { createHash, randomUUID } from 'node:crypto';

import {
  checkUserStatusApi,
  comfirmInvitationApi,
  createKivoUserApi,
  deleteUserApi,
  getUserByEmailApi,
  getUserInfoApi,
  getUserMealApi,
  setAppLanguageApi,
  setOnboardingApi,
  updateCurrentAppVersionApi,
  updateInterestGenderApi,
  updateUserAgeApi,
  updateUserInfoApi,
} from '../../src/core/api/user';
import { CODES } from '../../src/core/codes';
import type { Area } from '../area';
import { answer, answerAccount, answerAnybody } from '../http/answer';
import { list, text, whole } from '../http/input';
import { refuse } from '../http/refusal';
import { planLines } from '../records/goods';
import { addPersona, personasOf } from '../records/personas';
import { ownUpload } from '../records/uploads';
import { emailUser, GENDER_WORDS, newUser, userReply, users } from '../records/users';
import { DAY } from '../rules/days';
import { balance, credit } from '../rules/ledger';
import { forgetOrphans, orphanRolesOf } from '../rules/orphaned-roles';
import { sameAddress } from '../sign-in/accounts';
import { table, type State } from '../state';

/**
 * The refusal in `refuseBlocked` names the 7 days in words, so the two have to change together.
 */
const BLOCKED_FOR = 7 * DAY;
const WELCOME_HEARTS = 500;
const INVITATION_HEARTS = 100;

/** When a deleted account's address may register again. Under its hash, so that the address itself is not kept. */
const blocked = table<{ until: number }>('blocked');
/**
 * The address is brought to its common form before hashing; otherwise another spelling of it would
 * give another hash and slip past the block.
 */
const hashOf = (email: string) => createHash('sha256').update(sameAddress(email)).digest('hex');

/**
 * Expired entries are removed first, so after that the mere presence of the hash means blocked. An
 * address is free again at exactly `until`, 7 days after the deletion. Ends in a refusal or
 * returns nothing.
 */
function refuseBlocked(state: State, email: string, now: number) {
  for (const [hash, { until }] of blocked(state)) if (until <= now) blocked(state).delete(hash);
  if (blocked(state).has(hashOf(email)))
    refuse(CODES.block_register, 'This address can register again 7 days after its deletion.');
}

/** "mara.lind@..." is Mara. */
const nameFrom = (email: string) => {
  // Takes the letters at the very start only, of any alphabet. An address such as "42@..." has
  // none there and becomes "Friend".
  const letters = /^\p{L}+/u.exec(email)?.[0] ?? 'friend';
  return letters[0]!.toUpperCase() + letters.slice(1);
};

/** 1 female, 2 male, 3 others. */
const gender = (value: unknown) => [1, 2, 3].find((code) => code === whole(value));
/**
 * Codes outside 1 to 3 are left out instead of refused: 1, 7, 3 becomes 1, 3.
 */
const genders = (value: unknown) => list(value).flatMap((one) => gender(one) ?? []);
/**
 * Gives undefined for anything outside 1 to 100, so that each caller decides: the onboarding keeps
 * the old age, the age form refuses.
 */
const age = (value: unknown) => (whole(value) >= 1 && whole(value) <= 100 ? whole(value) : undefined);

export const account: Area = {
  answers: [
    answerAnybody(checkUserStatusApi, ({ user_email }, { state, now }) => {
      refuseBlocked(state, text(user_email), now);
      // Null says only that the address is not blocked, not whether it is registered.
      return null;
    }),

    // Anybody may ask, so nobody learns more than that the address is taken.
    answerAnybody(getUserByEmailApi, ({ email }, { state, now }) => {
      refuseBlocked(state, text(email), now);
      const user = emailUser(state, sameAddress(text(email)));
      return user ? { user_email: user.user_email } : null;
    }),

    answerAccount(getUserInfoApi, ({ email }, call) => {
      // The address is optional, but one that is sent has to be that of the signed-in account.
      if (email && sameAddress(text(email)) !== call.account.email)
        refuse(CODES.userid_mismatch, 'userid_mismatch');
      // Null tells a signed-in account that it has no user row yet and still has to register.
      return call.user ? userReply(call.user, call) : null;
    }),

    answerAccount(
      createKivoUserApi,
      ({ device, language, timezone }, { state, account: { id, email }, now, user }) => {
        refuseBlocked(state, email, now);
        // A registration that is sent again ends here, so it neither replaces the row nor adds a
        // second welcome gift.
        if (user) return null;
        users(state).set(
          id,
          newUser({
            id,
            user_email: email,
            user_name: nameFrom(email),
            register_at: new Date(now).toISOString(),
            device: text(device, 100),
            language: text(language, 20),
            timezone: text(timezone, 60),
            // The first evening is a talk, not a row of offers.
            chat_ad_group: 'B',
            dream_group: 'B',
            // The festival's group. Outside it, somebody without a chat is told that the interviews have ended.
            newyear_group: 'B',
          }),
        );
        credit(state, id, { key: 'welcome', amount: WELCOME_HEARTS, reason: 'Welcome gift', at: now });
        return null;
      },
    ),

    // Callers send their whole record: only what the profile editor and the sign-in may change is taken.
    answer(updateUserInfoApi, (body, call) => {
      const { user } = call;
      // A field that is missing or null keeps its old value, while an empty string is taken, so an
      // introduction can be cleared. The name differs: a blank one falls back to the old.
      const kept = (value: unknown, old: string, longest: number) =>
        value === undefined || value === null ? old : text(value, longest);
      user.user_name = text(body.userName, 40).trim() || user.user_name;
      user.user_gender = gender(body.userGender) ?? user.user_gender;
      // The current picture is passed along because the whole record comes back: an unchanged
      // picture that is no upload of this user, such as a sample one, has to stay valid.
      if (typeof body.userAvatar === 'string')
        user.user_avatar = ownUpload(call, 'user_avatar', body.userAvatar, user.user_avatar);
      user.user_intro = kept(body.userIntro, user.user_intro, 500);
      user.user_prompt = kept(body.userPrompt, user.user_prompt, 2000);
      user.device = kept(body.device, user.device, 100);
      user.timezone = kept(body.timezone, user.timezone, 60);
      user.language = kept(body.language, user.language, 20);
      return null;
    }),

    answer(getUserMealApi, (_body, { state, user }) => {
      // The balance goes out as `messages`; the lines about the plan are added only for somebody
      // who has one, as spreading `false` adds nothing.
      const messages = balance(state, user.id);
      return {
        meal_status: user.meal_status,
        messages,
        ...(user.meal_status !== 'none' && planLines(messages)),
      };
    }),

    answer(setOnboardingApi, (body, { state, user, now }) => {
      user.user_name = text(body.userName, 40).trim() || user.user_name;
      user.user_gender = gender(body.userGender) ?? user.user_gender;
      user.age = age(body.userAge) ?? user.age;
      // Unlike the three fields above, this one has no fallback: the valid codes replace the old
      // list, even if none are left.
      user.interest_gender = genders(body.interestGender);
      // So that the first message can be sent without filling in a form.
      if (personasOf(state, user.id).length) return null;
      // Uses the name and gender set above, so it has to come after them. Somebody who already has
      // a persona never gets here, so a repeated onboarding adds no second one.
      addPersona(state, {
        userId: user.id,
        persona_name: user.user_name,
        persona_gender: GENDER_WORDS[user.user_gender] ?? '',
        persona_avatar: '',
        persona_prompt: '',
        is_default: true,
        created_at: now,
      });
      return null;
    }),

    answer(updateInterestGenderApi, ({ interestGender }, { user }) => {
      user.interest_gender = genders(interestGender);
      return null;
    }),

    answer(updateUserAgeApi, ({ userAge }, { user }) => {
      // `refuse` throws, so with an age of 101 the old one stays as it was.
      user.age = age(userAge) ?? refuse(400, 'An age is a whole number from 1 to 100.');
      return null;
    }),

    answer(setAppLanguageApi, ({ appLanguage }, { user }) => {
      user.app_language = text(appLanguage, 20);
      return null;
    }),

    answer(updateCurrentAppVersionApi, ({ currentAppVersion }, { user }) => {
      user.app_version = text(currentAppVersion, 20);
      return null;
    }),

    answer(deleteUserApi, (_body, { state, user, now, forgetUser }) => {
      // The order counts: the address and the roles are dealt with while the user still exists,
      // then the user is forgotten, and the orphaned roles are cleaned up last, over the whole
      // state.
      blocked(state).set(hashOf(user.user_email), { until: now + BLOCKED_FOR });
      orphanRolesOf(state, user.id);
      forgetUser(user.id);
      forgetOrphans(state);
      return null;
    }),

    answer(comfirmInvitationApi, ({ invitationCode }, { state, user, now }) => {
      // A function, because the balance has to be read when the reply is made: after a success it
      // includes the gift, so 500 becomes 600.
      const total = () => balance(state, user.id);
      const code = text(invitationCode, 40).trim().toUpperCase();
      const host = [...users(state).values()].find((other) => other.invite_code === code);
      // One's own code counts as invalid too. This comes before the check for an earlier
      // invitation, so a wrong code is reported as wrong even to somebody already invited.
      if (!code || !host || host.id === user.id)
        return { status: 'invalid', toast_string: 'This invitation code is not valid.', total: total() };
      if (user.be_invite_code)
        return { status: 'invited', toast_string: 'You have already been invited.', total: total() };
      // Marks the user as invited, so any later valid code ends in "invited" and pays nobody.
      user.be_invite_code = code;
      const gift = { amount: INVITATION_HEARTS, at: now };
      credit(state, user.id, { ...gift, key: 'invited', reason: 'Invitation' });
      // A host can bring many friends, so each of these credits gets a key of its own, while a
      // guest is invited once and has a fixed one.
      credit(state, host.id, { ...gift, key: `invited:${randomUUID()}`, reason: 'Invited a friend' });
      return { status: 'success', toast_string: `You received ${INVITATION_HEARTS} hearts.`, total: total() };
    }),
  ],
};
