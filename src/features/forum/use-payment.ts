import { useState } from 'react';

import { paidCall } from '@/actions/paid-call';
import type { Paid } from '@/core/api/forum';
import type { ApiResponse } from '@/core/endpoint';
import { sleep } from '@/core/timing';
import { localize } from '@/i18n/translator';
import { forgetFreeForum, getForumConfigAction } from '@/state/forum';
import { store } from '@/state/store';
import { SECOND_TAP, useBusy } from '@/ui/use-busy';

interface Payment<Data> {
  call: () => Promise<ApiResponse<Data | null>>;
  /** Loads what may have been paid for when the reply was lost. */
  reload?: () => unknown;
  failure?: string;
}

/** Gives what was bought, or null once the user has been told why not. */
export async function payInForum<Data extends Paid>({
  call,
  reload,
  failure = localize('common.failedToast'),
}: Payment<Data>): Promise<Data | null> {
  const { code, data } = await paidCall<Data>({
    call,
    balance: ({ remains }) => remains,
    failure,
    forget: () => store.dispatch(forgetFreeForum()),
    reload: async () => {
      const [prices] = await Promise.all([store.dispatch(getForumConfigAction()).unwrap(), reload?.()]);
      return !!prices;
    },
  });
  return code === 0 ? data : null;
}

/** For a paid button: one payment at a time, and one for a double tap however quick the reply is. */
export function usePayment() {
  const [, run] = useBusy();
  const [isPaying, setPaying] = useState(false);
  const pay = <Data extends Paid>(payment: Payment<Data>, onPaid: (data: Data) => unknown) =>
    run(async () => {
      const doubleTap = sleep(SECOND_TAP);
      setPaying(true);
      const data = await payInForum(payment);
      setPaying(false);
      if (data) onPaid(data);
      await doubleTap;
    });
  return [isPaying, pay] as const;
}
