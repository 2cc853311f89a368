/*
 * Lists the sample banners, each with an id and a picture file derived from one short name.
 */
import { stableId } from './stable-id';
import type { SampleBanner } from './types';

/**
 * The name "market" gives the picture "banner-market.jpg" and the id of "banner market". Renaming
 * a banner therefore changes its id and needs a picture file under the new name, while a new title
 * changes neither.
 */
const banner = (name: string, fields: Omit<SampleBanner, 'id' | 'picture'>): SampleBanner => ({
  id: stableId(`banner ${name}`),
  picture: `banner-${name}.jpg`,
  ...fields,
});

/** "{service}" in a link is the address under which the service was called. */
export const sampleBanners: SampleBanner[] = [
  banner('news', { title: 'What is new in Kivotalk', type: 'event_out_link', link: '{service}/en/news' }),
  banner('market', { title: 'Night Market Week', type: 'event_detail', link: '' }),
  banner('interview', {
    title: 'On the street with your favourite',
    type: 'event_in_link',
    link: 'activity-review',
  }),
  banner('year', {
    title: 'Your year in conversations',
    type: 'event_out_link',
    link: '{service}/en/annual-report',
  }),
  banner('creatures', { title: 'Paws, Wings & Tails', type: 'event_share', link: '' }),
  banner('lines', { title: 'How to write a first line', type: 'event_text', link: '' }),
];
