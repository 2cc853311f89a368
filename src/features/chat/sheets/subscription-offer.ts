import { storePrices } from '@/actions/purchase';
import { getSubscriptionGoodsApi } from '@/core/api/pay';
import { setSubscriptionGoods } from '@/state/goods';
import { store } from '@/state/store';

/** The service writes this where the store's own price belongs. */
const PRICE_MARK = '$4.99';

/** A failure keeps the offer that was there; without a price from the store the service's text stands. */
export async function loadSubscriptionOffer() {
  const { user } = store.getState().user;
  if (!user) return;
  const { code, data } = await getSubscriptionGoodsApi({ userId: user.id, group: user.user_group ?? '' });
  if (code !== 0 || !data?.banner) return;

  const { googleProductId, btn_text = '' } = data.banner;
  const product = { id: googleProductId, googleProductId };
  const price = (await storePrices([product]))(product) ?? PRICE_MARK;
  // Given as a text, the "$" of a price could be read as a pattern.
  const banner = { ...data.banner, btn_text: btn_text.replace(PRICE_MARK, () => price) };
  store.dispatch(setSubscriptionGoods({ ...data, banner }));
}
