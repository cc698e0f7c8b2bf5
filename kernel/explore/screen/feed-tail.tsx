/*
 * Draws what follows the rows of the feed, from top to bottom: a control that shows more or folds,
 * a shelf of posters and one row of media. It keeps no state of its own; counts, flags and
 * handlers come in as props, so the caller decides what a press changes. The control needs cards
 * and the shelf needs posters, while the row of media depends on its module gate alone.
 */
import { StyleSheet, View } from 'react-native';
import { EXPLORE_TEXTS } from '@/kernel/i18n/english/explore';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { hapticLight } from '@/kernel/platform/haptics';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppShowMore } from '@/kernel/ui/layout/app-show-more';
import { AppMediaRow } from '@/kernel/ui/rows/app-media-row';
import { AppPosterRail, type PosterItem } from '@/kernel/ui/shelves/app-poster-rail';
import { space } from '@/kernel/ui/theme/tokens';

interface ExploreFeedTailProps {
  hasCards: boolean;
  /** How many cards wait below those shown. */
  left: number;
  /**
   * Passed on next to the count of waiting cards without any check between the two, so the caller
   * has to keep them in step.
   */
  expanded: boolean;
  onShowMore: () => void;
  onFold: () => void;
  posters: readonly PosterItem[];
  /**
   * Belongs to the heading of the shelf. The rail gets nothing but the items, so a press on a
   * single poster has to be handled through them.
   */
  onMorePosters: () => void;
  /** Something to carry on with. */
  media: { title: string; body: string; cover?: string; onPress: () => void };
}

/** Below the rows of the feed. */
export function ExploreFeedTail({
  hasCards,
  left,
  expanded,
  onShowMore,
  onFold,
  posters,
  onMorePosters,
  media,
}: ExploreFeedTailProps) {
  const home = useTexts(HOME_TEXTS);
  const { more, fold } = useTexts(EXPLORE_TEXTS).feed;
  return (
    <View style={styles.column}>
      {hasCards && (
        <AppShowMore
          label={more}
          left={left}
          onPress={onShowMore}
          expanded={expanded}
          foldLabel={fold}
          onFold={onFold}
        />
      )}
      {posters.length > 0 && (
        <ModuleGate id="explore.posters">
          <AppSection
            flush
            title={home.hotWorks}
            subtitle={home.hotLive}
            moreLabel={home.more}
            onMore={onMorePosters}
          >
            <AppPosterRail items={posters} />
          </AppSection>
        </ModuleGate>
      )}
      <ModuleGate id="explore.media">
        <AppMediaRow
          title={media.title}
          subtitle={media.body}
          uri={media.cover}
          onPress={() => {
            hapticLight();
            media.onPress();
          }}
        />
      </ModuleGate>
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: space.lg, paddingTop: space.sm } });
