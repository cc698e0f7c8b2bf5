/*
 * Shows a rail of community works under a heading. Built-in and live posters are narrowed to one
 * list, which loses the works the user has hidden and gets tags for the user's own. The posters
 * and the queue for the detail sheet both come from that final list, so they keep the same order.
 */
import { View } from 'react-native';
import { openWork } from '@/kernel/apps/open-work';
import { useOwnContentPhases } from '@/kernel/creation/publish/use-publish-phases';
import { markOwnTags } from '@/kernel/explore/assembly/own-tags';
import { useHiddenDiscoverIds } from '@/kernel/explore/kept/use-hidden-ids';
import { withoutHidden } from '@/kernel/explore/kept/without-hidden';
import { homePosters } from '@/kernel/explore/posters';
import { useLiveRows } from '@/kernel/explore/use-live-rows';
import { useSessionIdentityKey } from '@/kernel/hooks';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import type { HomeTexts } from '@/kernel/i18n/english/home';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openDiscoverList } from '@/kernel/surfaces/links/explore-links';
import { SignedEmpty } from '@/kernel/ui/empty/signed-empty';
import { AppSectionHead } from '@/kernel/ui/layout/app-section';
import { AppPosterRail } from '@/kernel/ui/shelves/app-poster-rail';
import { pickCommunityRows } from '@/kernel/ui/state/surface-pick';
import { resolveWorkVisual } from '@/kernel/ui/visuals/work-visual';
import { cachedPosters, fetchLivePosters } from './load-posters';
import { openPoster, type PosterRow } from './poster-rows';

interface HomeHotWorksProps {
  /** The works are read again when this changes. */
  reloadKey: number;
}

/** What people have made and others like. */
export function HomeHotWorks({ reloadKey }: HomeHotWorksProps) {
  const { surface } = useTexts();
  const home = useTexts(HOME_TEXTS);
  const { mineChip, mineQueuedChip } = useTexts(EXPLORE_TEXTS).detail;
  // The empty note needs this value as well as an empty list. Without it, an empty rail is drawn.
  const hidden = useHiddenDiscoverIds();
  const owned = useOwnContentPhases(useSessionIdentityKey());
  const { rows: live } = useLiveRows(SOURCE, reloadKey);

  // Hiding comes after the choice of rows, so it applies to built-in posters too. The tags set
  // here also matter on a press, because openPoster reads them.
  const rows = markOwnTags(
    withoutHidden(pickCommunityRows(showcasePosters(home), live), hidden),
    owned,
    { mine: mineChip, queued: mineQueuedChip },
  );
  // Rows without a seed are skipped: seeds a, none and c give a queue of a and c.
  const queue = rows.flatMap(({ seed }) => seed ?? []);
  return (
    <View>
      <AppSectionHead
        title={home.hotTitle}
        actionLabel={home.more}
        onAction={() => openDiscoverList()}
      />
      {hidden && rows.length === 0 ? (
        <SignedEmpty title={surface.emptyDiscover} body={surface.emptyDiscoverBody} />
      ) : (
        <AppPosterRail
          items={rows.map((row) => {
            const { id, title, meta, tag, type, hot, cover, appId } = row;
            const { icon } = resolveWorkVisual({ id, title, tag, type, appId });
            // The press gets the whole row, since the item returned below lacks the seed and
            // cdnUrl that openPoster uses.
            const onPress = () => openPoster(row, queue);
            return { id, title, meta, tag, hot, cover, icon, onPress };
          })}
        />
      )}
    </View>
  );
}

/**
 * Kept outside the component, so that useLiveRows gets the same object on every render.
 */
const SOURCE = { atHand: cachedPosters, load: fetchLivePosters };

function showcasePosters(home: HomeTexts): PosterRow[] {
  return homePosters(home, openWork).map((poster) => {
    const { id, title, meta, cover } = poster;
    // With a seed of its own, a built-in poster can join the queue like a live one.
    return { ...poster, seed: { id, title, meta, cover } };
  });
}
