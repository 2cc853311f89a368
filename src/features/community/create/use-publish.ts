import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import { paidCall } from '@/actions/paid-call';
import { triggerEvent } from '@/core/analytics';
import { checkCreatePostFreeApi, createPostApi } from '@/core/api/post';
import { USER_CREATE_FREE_POST_NUM, USER_CREATE_POST_COST_HEART_NUM } from '@/core/api/post-records';
import { appEvents } from '@/core/app-events';
import { goBack } from '@/core/navigation';
import { useLocalize } from '@/i18n/use-localize';
import { useLoad } from '@/ui/lists/use-load';
import { freeQuota, type Price } from '@/ui/price-tag';
import { useScreenFocused } from '@/ui/screen-focus';

import { sayNotSent } from '../say-not-sent';
import { useToday } from '../use-today';

async function loadFreeLeft() {
  const { code, data } = await checkCreatePostFreeApi();
  return code === 0 ? data?.freeLeft : undefined;
}

/** What the next post costs, and the way to send it. The screen closes once it is published. */
export function usePublish() {
  const localize = useLocalize();
  const isFocused = useScreenFocused();
  const quota = useLoad({ load: loadFreeLeft, of: useToday() });
  const [isPublished, setPublished] = useState(false);

  // A late reply must not close a screen that has been opened above this one.
  useEffect(() => {
    if (isPublished && isFocused) goBack();
  }, [isPublished, isFocused]);

  const publish = async (body: Parameters<typeof createPostApi>[0]) => {
    Keyboard.dismiss();
    void triggerEvent('create_post');
    const { code } = await paidCall({
      call: () => createPostApi(body),
      balance: ({ remains }) => remains,
      failure: sayNotSent,
      forget: () => quota.change(() => 0),
      reload: () => {
        appEvents.emit('post-refresh');
        return quota.reload();
      },
    });
    if (code !== 0) return;
    void triggerEvent('post_send');
    appEvents.emit('post-refresh');
    setPublished(true);
  };

  // An unknown count shows the price: "Free" must be true.
  const freeLeft = quota.phase === 'loaded' ? (quota.data ?? 0) : 0;
  const price: Price = {
    cost: USER_CREATE_POST_COST_HEART_NUM,
    free: freeQuota(localize('createPost.free'), freeLeft, USER_CREATE_FREE_POST_NUM),
  };
  return { price, publish, isPublished };
}
