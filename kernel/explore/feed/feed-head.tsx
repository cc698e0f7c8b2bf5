/*
 * Stacks what stands above the feed: the hero, the reels banner and, if there is a feed, a titled
 * section with the channel rail. It keeps no state: the chosen channel comes in as a prop and a
 * pick goes out through onPickChannel, so the rail shows a new choice only once the parent passes
 * it back.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChannelTab } from '@/kernel/explore/screen/channel-tabs';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ReelsEntryBanner } from '@/kernel/reels/reels-entry-banner';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';
import { space } from '@/kernel/ui/theme/tokens';

interface ExploreFeedHeadProps {
  /** The hero cards. */
  hero: ReactNode;
  /** Whether there is a feed below to choose a channel for. */
  hasFeed: boolean;
  /**
   * The options of the rail; the channel prop is the value selected among them.
   */
  tabs: readonly ChannelTab[];
  channel: string;
  onPickChannel: (channel: string) => void;
  onMore: () => void;
}

/** Above the rows of the feed. */
export function ExploreFeedHead({
  hero,
  hasFeed,
  tabs,
  channel,
  onPickChannel,
  onMore,
}: ExploreFeedHeadProps) {
  // The channel title is used twice, as the section's heading and as the rail's label.
  const home = useTexts(HOME_TEXTS);
  return (
    <View style={styles.column}>
      {hero}
      <ReelsEntryBanner />
      {hasFeed && (
        <AppSection
          flush
          title={home.channelTitle}
          subtitle={home.channelSub}
          moreLabel={home.more}
          onMore={onMore}
        >
          <AppFilterRail
            label={home.channelTitle}
            options={tabs}
            value={channel}
            onChange={onPickChannel}
            arrowKeys
            bleed
          />
        </AppSection>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: space.md } });
