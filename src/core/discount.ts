/** A price in hearts as this `newyear_group` pays it. Not times 0.8: that makes 2.4000000000000004 of 3. */
export const dealDiscount20 = <Price extends number | string>(price: Price, group?: string) =>
  group === 'B' ? (Number(price) * 8) / 10 : price;
