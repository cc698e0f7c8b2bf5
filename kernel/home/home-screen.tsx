/*
 * Draws Home as one list: the engine, suggestions, rail and later sections are its header, and the
 * cards of the chosen channel are its rows. The code for the sections and cards comes late, and
 * until then the feed gets null in its place and the header ends at the rail. One hook supplies
 * the rail, suggestions and spotlight, and its reloadKey goes to both the feed and the sections.
 * Module switches decide which parts take part.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KernelHomeEngine } from '@/kernel/engine/home-engine-card';
import { pickChannelTab, useVisibleChannelTabs } from '@/kernel/explore/screen/channel-tabs';
import { HOME_TEXTS } from '@/kernel/i18n/english/home';
import { useTexts } from '@/kernel/i18n/use-texts';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { ModuleGate, useModuleOn } from '@/kernel/modules/module-gate';
import { scrollTabToTop } from '@/kernel/nav/tab-scroll-top';
import { useValue } from '@/kernel/signals/use-value';
import { stageIsFree } from '@/kernel/stage/stage';
import { createLateCode, useLateCode } from '@/kernel/surfaces/screens/late-code';
import { AppScreen } from '@/kernel/ui/layout/app-screen';
import { AppList } from '@/kernel/ui/lists/app-list';
import { useAfterInteractions } from '@/kernel/ui/state/use-after-interactions';
import { space } from '@/kernel/ui/theme/tokens';
import { useChannelPages } from './channel-feed/use-channel-pages';
import { HomeDeferred } from './home-deferred';
import { HOME_RAIL_ACTIONS } from './home-rail-actions';
import { HomeSuggest } from './home-suggest';
import { AppQuickRail } from './quick-rail';
import { overlayHomeRail } from './rail-overlay';
import { homeQuickRail } from './showcase/rail-entries';
import { shownSpaces } from './space-grid/shown-spaces';
import { useHomeSurfaceLive } from './use-home-surface-live';

/**
 * The import has to stay dynamic: a static import of home-below anywhere on the path to this
 * screen would load that code with the first frame.
 */
const belowCode = createLateCode(async () => (await import('./home-below')).HOME_BELOW);

/** The Home tab. Its first frame has only what is in view; the rest is fetched, drawn and read after it. */
export function KernelHomeScreen() {
  const copy = useTexts();
  const home = useTexts(HOME_TEXTS);
  // The readerKey is the React key of HomeSuggest. When it changes, that component mounts anew and
  // drops the chips it was holding back.
  const { readerKey, rail, suggest, spotlight, reloadKey, refreshing, onRefresh } =
    useHomeSurfaceLive();
  // A miss is shown as the list's failure only while the code is still absent, and retrying then
  // calls fetchAgain.
  const { value: below, misses, fetchAgain } = useLateCode(belowCode, useAfterInteractions());
  // When this is off and the late code is here, the list gets no rows and null as its empty view,
  // which leaves the header alone.
  const hasFeed = useModuleOn('home.channel');
  const [channel, setChannel] = useState('recommend');
  const tabs = useVisibleChannelTabs(home, null);
  // The feed, the cards and the channel head all go by this tab, not by the stored id, so that
  // they agree on one channel.
  const tab = pickChannelTab(tabs, channel);
  // Read before the module is asked about, so that the hooks run in the same order whether the
  // space grid is on or off.
  const spaces = useValue(shownSpaces);
  const above = useModuleOn('home.space') ? spaces : undefined;
  const feed = useChannelPages(tab, hasFeed ? below : null, above, reloadKey);
  useEffect(() => {
    // The header appears before this screen. If the user has opened the search from there, the keyboard must stay open.
    if (stageIsFree()) dismissKeyboard();
  }, []);

  // Opening a card hands over the whole list, so it needs an array even before the feed has rows.
  const rows = feed.rows ?? [];
  return (
    <AppScreen>
      <AppList
        tab="index"
        rows={below && !hasFeed ? [] : feed.rows}
        failure={below || misses === 0 ? null : misses}
        onRetry={fetchAgain}
        rowKey={({ id }) => id}
        renderRow={(card) =>
          below ? (
            <below.Card
              card={card}
              channelId={tab.id}
              onOpen={(opened) => below.openCard(opened, rows)}
            />
          ) : (
            <View />
          )
        }
        header={
          <View style={styles.column}>
            <ModuleGate id="home.engine">
              <KernelHomeEngine onFocusComposer={showWholeEngine} />
            </ModuleGate>
            <ModuleGate id="home.suggest">
              <HomeSuggest key={readerKey} items={suggest} refreshing={refreshing} />
            </ModuleGate>
            <ModuleGate id="home.rail">
              <AppQuickRail
                items={overlayHomeRail(homeQuickRail(home, copy, HOME_RAIL_ACTIONS), rail)}
              />
            </ModuleGate>
            <HomeDeferred ready={below !== null}>
              {below && <below.Sections reloadKey={reloadKey} spotlight={spotlight} />}
              {below && hasFeed && (
                <below.FeedHead tabs={tabs} channel={tab.id} onPickChannel={setChannel} />
              )}
            </HomeDeferred>
          </View>
        }
        empty={hasFeed ? undefined : null}
        paging={feed.isAdding ? 'reading' : null}
        onEndReached={feed.onEndReached}
        onEndReachedThreshold={0.4}
        onRefresh={onRefresh}
        refreshing={refreshing}
        contentContainerStyle={styles.content}
      />
    </AppScreen>
  );
}

/** Scrolls up to the engine, once the keyboard has started to open. */
function showWholeEngine(): void {
  setTimeout(() => scrollTabToTop('index'), 120);
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: space.lg, paddingTop: space.sm },
  column: { gap: space.lg },
});
