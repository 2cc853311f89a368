/*
 * Loads recommended characters page by page and shows them under a carousel of banners.
 * RecommendFeed joins language and gender preference into one key and holds it still while another
 * tab is in front. Feed passes that key to both useBanners and usePagedList, so the two are read
 * for the same state. The load of the first page also gives failed banners another try, and the
 * first reply reports the end of the page load to the timing hooks.
 */
import { useRef } from 'react';

import { searchRolesApi } from '@/core/api/role';
import { openPage } from '@/core/navigation';
import { useFirstScreenTrack } from '@/core/page-timing';
import { useLocalize } from '@/i18n/use-localize';
import { useAppSelector } from '@/state/hooks';
import { HOME_PAGE, MOCK_GENDER_KEY } from '@/state/new-search';
import { selectUserId } from '@/state/user';
import { usePageTrackContext } from '@/ui/layout';
import { EmptyState } from '@/ui/lists/empty-state';
import { pageOfReply } from '@/ui/lists/page-of-reply';
import { usePagedList } from '@/ui/lists/use-paged-list';
import { Illustration } from '@/ui/pictures/illustration';

import { CardSkeletons } from '../cards/card-skeleton';
import { cardId, WaterFall } from '../cards/water-fall';
import { BannerCarousel } from './banner-carousel';
import { useBanners } from './use-banners';
import { useKeyWhenShown } from './use-key-when-shown';

interface RecommendFeedProps {
  /** Off while a finger is on the banners, or a swipe there would turn the page as well. */
  setSwiperScrollEnabled?: (enabled: boolean) => void;
}

/** The characters that the service recommends, under its banners. */
export function RecommendFeed(props: RecommendFeedProps) {
  const language = useAppSelector((state) => state.language.appLanguage);
  const genders = useAppSelector((state) => state.newSearch.genderPreference);
  // With the language 'en' and the genders 'a' and 'b' the key is 'en|a,b'. The order of the
  // genders counts: 'b,a' makes another key and so another load.
  const key = useKeyWhenShown(HOME_PAGE.recommend, `${language}|${genders.join()}`);
  // The key goes in as the plain prop 'of' and not as a React key, so Feed stays mounted when it
  // changes and keeps its banners and its first-load mark.
  return key === undefined ? <CardSkeletons /> : <Feed {...props} of={key} />;
}

function Feed({ setSwiperScrollEnabled, of }: RecommendFeedProps & { of: string }) {
  const localize = useLocalize();
  const userId = useAppSelector(selectUserId);
  // Tells the carousel whether its page is in front; Feed stays mounted behind the other tabs.
  const isShown = useAppSelector((state) => state.newSearch.swiperIndex === HOME_PAGE.recommend);
  const markFirstLoad = useFirstLoadMark();
  // Asked for before the characters: the banners stand above them.
  const { banners, retryIfFailed } = useBanners(of);
  const list = usePagedList({
    of,
    idOf: cardId,
    load: async (page) => {
      // On the very first load this usually does nothing, because the banner call has not failed
      // yet. It matters when the first page is loaded again after such a failure.
      if (page === 1) retryIfFailed();
      const reply = await searchRolesApi({
        page,
        pageSize: 20,
        searchContent: '',
        type: '',
        sort: 'recommend',
        tags: [MOCK_GENDER_KEY],
        source: 'square',
        language: 'all',
        userId,
      });
      // The code of the reply is not looked at, so an answer that reports an error ends the timing
      // too.
      markFirstLoad();
      return pageOfReply(reply);
    },
  });

  // The carousel's key is made of the banner ids, for instance '3,7'. A different set or order
  // mounts a new carousel, so no position is carried over from the old one; the same ids leave it
  // as it is.
  return (
    <WaterFall
      list={list}
      source="recommend"
      searchType="recommend"
      showComment
      header={
        <BannerCarousel
          key={banners.map(({ id }) => id).join()}
          items={banners}
          isShown={isShown}
          onInteractStart={() => setSwiperScrollEnabled?.(false)}
          onInteractEnd={() => setSwiperScrollEnabled?.(true)}
        />
      }
      empty={
        <EmptyState
          text={localize('square.empty.label')}
          picture={<Illustration name="characters" />}
          button={{ title: localize('square.empty.btnTxt'), onPress: () => openPage('/ugc') }}
        />
      }
    />
  );
}

/** The app counts as started when the first characters are there, or could not be loaded. */
function useFirstLoadMark() {
  // markPageLoadEnd can be missing from the context, which is why the function below checks for
  // it.
  const { markPageLoadEnd } = usePageTrackContext();
  const { markDataReady, markTTIEnd } = useFirstScreenTrack();
  const isMarked = useRef(false);
  return () => {
    // Without markPageLoadEnd the function returns before it sets the flag, so a later load can
    // still do the marking. Once set, the flag keeps refreshes and further pages from marking
    // again.
    if (isMarked.current || !markPageLoadEnd) return;
    isMarked.current = true;
    markDataReady();
    markPageLoadEnd();
    markTTIEnd();
  };
}
