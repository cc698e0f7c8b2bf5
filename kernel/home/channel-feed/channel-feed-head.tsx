/*
 * Draws a titled section with a rail for choosing a channel. It keeps no state: a pick goes out
 * through `onPickChannel`, and the rail shows it only when the parent passes it back as `channel`.
 * The gate encloses the rail alone, so the title doesn't depend on it.
 */
import type { ChannelTab } from '@/kernel/explore/screen/channel-tabs';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { AppSection } from '@/kernel/ui/layout/app-section';
import { AppFilterRail } from '@/kernel/ui/search/app-filter-rail';

interface ChannelFeedHeadProps {
  tabs: readonly ChannelTab[];
  channel: string;
  onPickChannel: (channel: string) => void;
}

/** Above the cards, which are the rows of the screen's list. */
export function ChannelFeedHead({ tabs, channel, onPickChannel }: ChannelFeedHeadProps) {
  const { channelTitle } = useTexts(HOME_TEXTS);
  return (
    <AppSection flush title={channelTitle}>
      <ModuleGate id="home.channelTabs">
        <AppFilterRail
          label={channelTitle}
          options={tabs}
          value={channel}
          onChange={onPickChannel}
          bleed
        />
      </ModuleGate>
    </AppSection>
  );
}
