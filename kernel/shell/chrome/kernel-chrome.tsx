/*
 * Mounts what can lie over the screens and decides when the assistant's button shows. Each kind of
 * surface has its own store; the component subscribes to them and turns their values into
 * `visible` flags. The surfaces in `LATE_SURFACES` are in the tree from the start, but fetch their
 * code when first opened, unless `loadAhead` was quicker. The search, assistant, content and voice
 * surfaces share one `StageHeld` with the sheet host, while the job sheet stands outside it.
 */
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { jobInFront } from '@/kernel/creation/job-sheet/job-in-front';
import { useFabVisible } from '@/kernel/hooks';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useShellBackFallback } from '@/kernel/nav/back-claims';
import { catchBrowserBack } from '@/kernel/platform/browser-back';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { AssistantFab } from '@/kernel/shell/overlay/assistant-fab';
import { KernelArcLayer } from '@/kernel/shell/tabs/arc/arc-layer';
import { currentArcMenu, subscribeArcMenu } from '@/kernel/shell/tabs/arc/arc-menu-store';
import { useValue } from '@/kernel/signals/use-value';
import { closeTopOverlayLayer } from '@/kernel/stage/overlay-layers';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { currentChromeSheet, subscribeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import {
  isHeaderDropdownOpen,
  subscribeHeaderDropdown,
} from '@/kernel/surfaces/overlay/header-dropdown';
import { currentOverlay, subscribeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { loadAhead } from '@/kernel/surfaces/screens/load-ahead';
import { getVoiceState, subscribeVoiceSheet } from '@/kernel/voice/voice-state';
import { ChromeSheetHost } from './chrome-sheet-host';
import { LATE_SURFACES } from './late-surfaces';
import { SHEET_PANELS } from './sheet-panels';
import { useStageFollowsRoute } from './use-stage-follows-route';

/** The surfaces that a tap is likely to open next: most screens have a button or a card for them. Fetched ahead. */
const LIKELY_SURFACES = [
  LATE_SURFACES.content,
  LATE_SURFACES.search,
  SHEET_PANELS.profile.panel,
  SHEET_PANELS.auth.panel,
  SHEET_PANELS.inbox.panel,
  SHEET_PANELS.settings.panel,
  LATE_SURFACES.assistant,
  LATE_SURFACES.checkout,
];

/** Screens that have the assistant themselves, or need their whole room. */
const WITHOUT_ASSISTANT = ['/run', '/reels', '/assistant', '/chat'];

/** Everything that can lie over the screens: sheets, overlays, menus and the assistant's button. */
export function KernelChrome() {
  // The path serves twice below: for the fallback of the back button and for the screens without
  // the assistant.
  const path = useStageFollowsRoute();
  useShellBackFallback(path);
  // `void` drops the result, as React would take a returned value for the effect's cleanup. The
  // next effect does hand its result to React.
  useEffect(() => void loadAhead(LIKELY_SURFACES), []);
  useEffect(() => catchBrowserBack(closeTopOverlayLayer), []);

  const overlay = useSyncExternalStore(subscribeOverlay, currentOverlay);
  const sheet = useSyncExternalStore(subscribeChromeSheet, currentChromeSheet);
  const dropdownOpen = useSyncExternalStore(subscribeHeaderDropdown, isHeaderDropdownOpen);
  const job = useValue(jobInFront);
  // Just `isOpen` is used, but the component draws again whenever the voice state's snapshot
  // changes.
  const voiceOpen = useSyncExternalStore(subscribeVoiceSheet, getVoiceState).isOpen;
  const arcOpen = useSyncExternalStore(subscribeArcMenu, currentArcMenu).open;

  const wantsFab = useFabVisible();
  const hasFab = useModuleOn('assistant.fab');
  // Voice and job are left out: neither of them takes the button away by itself. The sheet counts
  // as soon as it is the current one, even if its window still waits for another to leave.
  const inFront = overlay !== null || sheet !== null || dropdownOpen || arcOpen;
  // Compares beginnings, so that deeper paths count too: `/chat/42` hides the button just as
  // `/chat` does.
  const hidesFab = WITHOUT_ASSISTANT.some((start) => path.startsWith(start));

  return (
    <>
      <View style={styles.layer}>
        {wantsFab && hasFab && !inFront && !hidesFab && <AssistantFab />}
        <KernelArcLayer />
      </View>
      <StageHeld>
        <ChromeSheetHost />
        <LATE_SURFACES.search visible={overlay === 'search'} />
        <LATE_SURFACES.assistant visible={overlay === 'assistant'} />
        <LATE_SURFACES.content visible={overlay === 'content'} />
        <LATE_SURFACES.voice visible={voiceOpen} />
      </StageHeld>
      {/* The job sheet takes the stage itself, away from the surface that opened it. */}
      <LATE_SURFACES.job visible={job !== null} />
    </>
  );
}

/**
 * The layer covers the whole screen, so `box-none` is essential: taps beside its children fall
 * through to the screen below. Without it nothing beneath could be pressed.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 400,
    elevation: IS_HARMONY ? 0 : 24,
    pointerEvents: 'box-none',
  },
});
