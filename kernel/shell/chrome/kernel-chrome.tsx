import { useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFabVisible } from '@/kernel/hooks';
import { useModuleOn } from '@/kernel/modules/module-gate';
import { useHardwareBack, useShellBackFallback } from '@/kernel/nav/back-claims';
import { IS_HARMONY } from '@/kernel/platform/flags';
import { SearchOverlay } from '@/kernel/search/search-overlay';
import { AssistantFab } from '@/kernel/shell/overlay/assistant-fab';
import { AssistantOverlay } from '@/kernel/shell/overlay/assistant-overlay';
import { OverlayContentHost } from '@/kernel/shell/overlay/content-host';
import { KernelArcLayer } from '@/kernel/shell/tabs/arc/arc-layer';
import {
  closeArcMenu,
  currentArcMenu,
  subscribeArcMenu,
} from '@/kernel/shell/tabs/arc/arc-menu-store';
import { useEscapeToClose } from '@/kernel/stage/overlay-layers';
import { StageHeld } from '@/kernel/stage/stage-depth';
import { currentChromeSheet, subscribeChromeSheet } from '@/kernel/surfaces/chrome/chrome-sheets';
import {
  isHeaderDropdownOpen,
  subscribeHeaderDropdown,
} from '@/kernel/surfaces/overlay/header-dropdown';
import { currentOverlay, subscribeOverlay } from '@/kernel/surfaces/overlay/overlay-store';
import { GlobalVoiceOverlay } from '@/kernel/voice/global-voice-overlay';
import { ChromeSheetHost } from './chrome-sheet-host';
import { useStageFollowsRoute } from './use-stage-follows-route';

/** Screens that have the assistant themselves, or need their whole room. */
const WITHOUT_ASSISTANT = ['/run', '/reels', '/assistant', '/chat'];

/** Everything that stands over the screens and is none. */
export function KernelChrome() {
  const path = useStageFollowsRoute();
  useShellBackFallback(path);

  const overlay = useSyncExternalStore(subscribeOverlay, currentOverlay);
  const sheet = useSyncExternalStore(subscribeChromeSheet, currentChromeSheet);
  const dropdownOpen = useSyncExternalStore(subscribeHeaderDropdown, isHeaderDropdownOpen);
  const arcOpen = useSyncExternalStore(subscribeArcMenu, currentArcMenu).open;

  useEscapeToClose(arcOpen, closeArcMenu);
  useHardwareBack(arcOpen, 'layer', () => {
    closeArcMenu();
    return true;
  });

  const wantsFab = useFabVisible();
  const hasFab = useModuleOn('assistant.fab');
  const inFront = overlay !== null || sheet !== null || dropdownOpen || arcOpen;
  const hidesFab = WITHOUT_ASSISTANT.some((start) => path.startsWith(start));

  return (
    <>
      <View style={styles.layer}>
        {wantsFab && hasFab && !inFront && !hidesFab && <AssistantFab />}
        <KernelArcLayer />
      </View>
      <StageHeld>
        <ChromeSheetHost />
        <SearchOverlay visible={overlay === 'search'} />
        <AssistantOverlay visible={overlay === 'assistant'} />
        <OverlayContentHost />
        <GlobalVoiceOverlay />
      </StageHeld>
    </>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 400,
    elevation: IS_HARMONY ? 0 : 24,
    pointerEvents: 'box-none',
  },
});
