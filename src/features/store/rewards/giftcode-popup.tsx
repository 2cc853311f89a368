/*
 * Lets the user redeem a gift code and tells the outcome. CodePopup calls setGiftCode with the
 * code; the reply then ends as no reply, as a refusal with its own message, or as a success, which
 * shows a toast and sets the hearts. The two addresses from the props become links within the
 * first line of the popup's text.
 */
import { currentUserId, refreshPlan, setHearts } from '@/actions/user';
import { comfirmGiftCodeApi } from '@/core/api/user';
import { CODES } from '@/core/codes';
import { NO_REPLY } from '@/core/endpoint';
import { withTimeout } from '@/core/timing';
import { showToast } from '@/core/toast';
import { useLocalize } from '@/i18n/use-localize';
import { CodePopup, type CodePopupProps } from '@/ui/popups/code-popup';

import { sayClaimError } from '../claims';

const REFUSALS = {
  invalid: 'editProfile.giftCode.invalidCodeError',
  expired: 'editProfile.giftCode.expiredError',
  limit: 'editProfile.giftCode.limitError',
  used: 'editProfile.giftCode.alreadyUsedError',
} as const;

/** The address comes from the service: it may lead to a web page, and may not end its own attribute. */
export const linkTo = (address: string, label: string) =>
  /^https?:\/\//i.test(address)
    ? `<a href="${address.replace(/["<>]/g, encodeURIComponent)}" style="text-decoration:none">${label}</a>`
    : label;

interface GiftcodePopupProps extends Pick<CodePopupProps, 'visible' | 'onAction'> {
  link_discord: string;
  link_x: string;
}

export function GiftcodePopup({ link_discord, link_x, ...popup }: GiftcodePopupProps) {
  const localize = useLocalize();

  async function setGiftCode(giftCode: string) {
    // Read once before the wait, so that the hearts or the refreshed plan go to the account that
    // sent the code, even if another one is current by then.
    const userId = currentUserId();
    const { code, data } = await withTimeout(comfirmGiftCodeApi({ userId, giftCode }), NO_REPLY);
    if (code === CODES.no_reply) {
      sayClaimError(localize('createPost.label1'));
      // It may have been redeemed all the same.
      void refreshPlan(userId);
      return 'keep';
    }
    // A non-zero code or a reply without data counts as 'invalid'. Only a status that is a key of
    // REFUSALS stops here; with code 0, 'used' gives the alreadyUsedError text, while a status
    // that is not listed goes on to the success toast.
    const status = code === 0 && data ? data.status : 'invalid';
    const refusal = REFUSALS[status as keyof typeof REFUSALS];
    if (refusal) return sayClaimError(localize(refusal));
    showToast({ type: 'success', text1: localize('editProfile.giftCode.successToast') });
    // A missing total gives NaN and a total of 0 is falsy, so in both cases the hearts stay as
    // they are.
    if (Number(data?.total)) setHearts(userId, data?.total);
  }

  const links = { link_discord: linkTo(link_discord, '@Discord'), link_x: linkTo(link_x, '@X') };
  return (
    <CodePopup
      {...popup}
      title={localize('dialog.giftCode.title')}
      lines={[localize('dialog.giftCode.label1', links), localize('dialog.giftCode.label2')]}
      button={localize('dialog.giftCode.button1')}
      redeem={setGiftCode}
    />
  );
}
