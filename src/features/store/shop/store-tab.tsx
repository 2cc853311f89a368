/*
 * Shows the store's offers and runs purchases and claims from their cards. Rows come from
 * loadStoreItems when the tab mounts, when the user id changes and on a pull, and sectionsOf
 * groups them for display. A successful purchase loads them again, and a claim gets the same
 * reload passed into checkServer, so the cards show what the service last reported.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { payInstance } from '@/actions/purchase';
import { MONTHLY_PASS, type StoreItem } from '@/core/api/hearts-records';
import { describeFailure, sendFeishuDebug } from '@/core/reports';
import { useLocalize } from '@/i18n/use-localize';
import { handleHaptics } from '@/platform/haptics';
import { useAppSelector } from '@/state/hooks';
import { selectUserId } from '@/state/user';
import { SpinnerOverlay } from '@/ui/loading';
import { useBusy } from '@/ui/use-busy';

import { STORE_TIME_RANGE } from '../constants';
import { sectionsOf } from '../sections';
import { afterLoad, TabBody, TabSection, type Loaded } from '../tab-body';
import { HeartPackCard } from './heart-pack-card';
import { MonthlyPassCard } from './monthly-pass-card';
import { checkServer, loadStoreItems } from './store-items';

/** What the special pack would cost without its discount. */
function originPriceIn(items: StoreItem[]) {
  const regular = items.find(({ id }) => id === '400messages');
  // Uses || rather than ??, so an empty btn_text_price also falls back to btn_text. Without a
  // regular pack in the list the result is an empty string.
  return regular?.btn_text_price || regular?.btn_text || '';
}

/** The Store tab: heart packs and the monthly pass. */
export function CompMessages() {
  const localize = useLocalize();
  const userId = useAppSelector(selectUserId);
  // False as well while no user is loaded, since undefined is not 'B'.
  const seesEvent = useAppSelector(({ user }) => user.user?.newyear_group === 'B');
  const [items, setItems] = useState<Loaded<StoreItem>>('loading');
  const [isBuying, run] = useBusy();

  // afterLoad returns an updater, so React applies it to the rows held at that moment: undefined
  // after 'loading' gives 'failed', undefined after five rows keeps the five.
  const reload = () => loadStoreItems().then((loaded) => setItems(afterLoad(loaded)));
  // reload is a new function on each render. As an effect dependency it would load, set state,
  // render and load again without end; the effect event keeps it out of the list.
  const load = useEffectEvent(() => void reload());
  // userId only triggers the load; loadStoreItems reads the current id itself.
  useEffect(() => load(), [userId]);

  const handlePurchase = (item: StoreItem) => {
    handleHaptics();
    // The second argument of then turns a rejected payment into a report, so the rejection does
    // not reach run. The reload is not awaited, so the promise given to run does not wait for
    // fresh rows.
    run(() =>
      payInstance.pay(item.googleProductId).then(
        ({ success }) => success && void reload(),
        (error: unknown) => sendFeishuDebug(`Purchase failed:${describeFailure(error)}`),
      ),
    );
  };

  // Takes the whole list besides the item because the regular pack that gives the original price
  // may stand in another section.
  const card = (item: StoreItem, all: StoreItem[]) =>
    item.id === MONTHLY_PASS ? (
      <MonthlyPassCard
        key={item.id}
        item={item}
        onBuy={() => handlePurchase(item)}
        onClaim={() => checkServer(item, reload)}
      />
    ) : (
      <HeartPackCard
        key={item.id}
        item={item}
        onBuy={() => handlePurchase(item)}
        originPrice={originPriceIn(all)}
        seesEvent={seesEvent}
      />
    );

  const duration = localize('pay.eventDuration', { range: STORE_TIME_RANGE });
  // The event note needs three things at once: a user in the event group, a section after the
  // first, and a first item whose action is 'purchase'.
  return (
    <>
      <TabBody rows={items} onPull={reload}>
        {(all) =>
          sectionsOf(all).map(({ title, lists }, index) => (
            <TabSection
              key={title}
              title={title}
              note={seesEvent && index > 0 && lists[0]?.action === 'purchase' ? duration : undefined}
            >
              {lists.map((item) => card(item, all))}
            </TabSection>
          ))
        }
      </TabBody>
      <SpinnerOverlay visible={isBuying} />
    </>
  );
}
