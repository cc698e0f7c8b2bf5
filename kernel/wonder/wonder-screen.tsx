/*
 * Lays out the Wonder tab: a sky behind one scrolling column with the dome, a rail of segments and
 * the view of the chosen one, and a sheet for picking the mood. The outer component only sets the
 * night scope, so that the inner one's hooks run within it. The id of the shown segment drives the
 * rail, the refresh and the reveal motion.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { WONDER_TEXTS } from '@/kernel/i18n/english/wonder';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppKeyboardAvoid } from '@/kernel/keyboard/keyboard-avoid';
import { ModuleGate } from '@/kernel/modules/module-gate';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { SwipeGestureContainer } from '@/kernel/nav/swipe-gesture-container';
import { useTabScrollTop } from '@/kernel/nav/tab-scroll-top';
import { useRereadOnReturn } from '@/kernel/signals/return-hooks';
import { AppScroll } from '@/kernel/ui/layout/app-scroll';
import { COLUMN } from '@/kernel/ui/layout/column';
import { TAB_SCROLL_PAD } from '@/kernel/ui/layout/use-scroller';
import { useRevealMotion } from '@/kernel/ui/motion/entry-motion';
import { useRefresh } from '@/kernel/ui/state/use-refresh';
import { space } from '@/kernel/ui/theme/tokens';
import { WonderDome } from './dome/dome';
import { runWonderRefresh } from './screen/reread';
import { WonderRail } from './screen/segment-rail';
import { useRailScroll } from './screen/use-rail-scroll';
import { useWonderSegment } from './screen/use-segment';
import { WonderAurora } from './sky/aurora';
import { WonderMoodSheet } from './sky/mood-sheet';
import { saveWonderMood, useWonderMood } from './sparks/look/mood';
import { WonderNightScope } from './sparks/look/night-scope';
import { wonderRhythm } from './sparks/look/tokens';

/** The Wonder tab: ideas to begin with, things to play with, what others make and say. It is night there, always. */
export function KernelWonderScreen() {
  return (
    <WonderNightScope>
      <NightScreen />
    </WonderNightScope>
  );
}

function NightScreen() {
  const texts = useTexts(WONDER_TEXTS);
  const mood = useWonderMood();
  // The dome opens the sheet, and the sheet's `onClose` is what closes it; picking a mood only
  // saves it.
  const [isPickingMood, setPickingMood] = useState(false);
  const rail = useRailScroll(wonderRhythm.tight);
  // The rail's hook has to come first, since its `keepRailInView` is handed in here. With fewer
  // than two segments the rail itself isn't drawn, as there is nothing to choose.
  const { segments, shown, choose } = useWonderSegment({ onHandOff: rail.keepRailInView });
  // A pull and a return to the screen reread the same segment, but only the pull passes through
  // `useRefresh` and so shows as refreshing.
  const { refreshing, refresh } = useRefresh(() => runWonderRefresh(shown.id));
  useRereadOnReturn(() => void runWonderRefresh(shown.id));
  // Shares the ref that the rail's hook made, so the tab and the rail act on the same scroll view.
  useTabScrollTop('wonder', rail.scrollRef);
  // The segment's id is the token of the motion and also the key of the animated view below. A
  // change of segment therefore mounts a fresh view, and local state in the old one is lost.
  const motion = useRevealMotion(shown.id, 0, 12);
  // The screen stays below others, where nobody sees the sky move.
  const isAwake = useAppPathname() === '/wonder';

  return (
    <AppKeyboardAvoid>
      <View style={styles.fill} onLayout={rail.onScreenLayout}>
        <WonderAurora mood={mood} awake={isAwake} />
        <SwipeGestureContainer style={COLUMN}>
          <AppScroll
            scrollRef={rail.scrollRef}
            onScroll={rail.onScroll}
            onRefresh={refresh}
            refreshing={refreshing}
            contentContainerStyle={styles.content}
          >
            <ModuleGate id="wonder.hero">
              <WonderDome onMoodPress={() => setPickingMood(true)} />
            </ModuleGate>
            {segments.length > 1 && (
              <View onLayout={rail.onRailLayout}>
                <WonderRail
                  label={texts.title}
                  items={segments.map(({ id, label }) => ({ id, label: texts[label] }))}
                  value={shown.id}
                  onChange={choose}
                />
              </View>
            )}
            <Animated.View key={shown.id} style={motion}>
              <shown.View />
            </Animated.View>
          </AppScroll>
        </SwipeGestureContainer>
      </View>
      <WonderMoodSheet
        value={mood}
        visible={isPickingMood}
        onClose={() => setPickingMood(false)}
        onPick={saveWonderMood}
      />
    </AppKeyboardAvoid>
  );
}

/**
 * The bottom padding adds 44 to the shared pad, so the last content can be scrolled further up
 * than other screens' pad alone would allow.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    // Close, so that on a small phone the assistant's round button floats below the first heading and its link.
    gap: space.lg,
    paddingHorizontal: space.lg,
    paddingTop: space.xs,
    paddingBottom: TAB_SCROLL_PAD + 44,
  },
});
