import { useEffect, useState } from 'react';
import { Keyboard, RefreshControl, useWindowDimensions } from 'react-native';
import { dismissKeyboard } from '@/kernel/keyboard/keyboard';
import { HAS_FULL_NATIVE_COMPONENTS } from '@/kernel/platform/flags';
import { hapticLight } from '@/kernel/platform/haptics';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { DRAG_HIDES_KEYBOARD } from './drag-hides-keyboard';

/** The room that tab screens leave below their content for the tab bar. */
export const TAB_SCROLL_PAD = space.xxl + 96;

/** Where the assistant's round button floats over every screen, above the safe area. */
export const FLOATING_BUTTON = { bottom: 90, size: 44, slop: 16 } as const;
/**
 * For a wide button on a tab screen: it leaves room on both sides, so that it stands in the middle and never under the
 * floating button, however far the screen is scrolled.
 */
export const BESIDE_FLOATING = {
  marginHorizontal: FLOATING_BUTTON.size + FLOATING_BUTTON.slop,
} as const;
/** For a second button on a tab screen: at the start neither round button gets in its way, however far the screen is scrolled. */
export const AT_FREE_SIDE = {
  alignSelf: 'flex-start',
  marginEnd: BESIDE_FLOATING.marginHorizontal,
} as const;
/** For a button at the end of a row: it leaves room for the floating button, where the row is long enough for both. */
export function useFloatingRoom(): { marginEnd: number } | null {
  return useWindowDimensions().width < LONG_ROWS ? null : { marginEnd: FLOATING_BUTTON.size };
}
/**
 * The room at the end of a screen without the tab bar: its last row can then be seen and tapped above the floating
 * button.
 */
export const SCREEN_SCROLL_PAD =
  FLOATING_BUTTON.bottom + FLOATING_BUTTON.size + FLOATING_BUTTON.slop;

const ROOM_ABOVE_KEYBOARD = 36;
/** A row in a narrower window has no room to spare. */
const LONG_ROWS = 400;

interface Refresh {
  /** Brings pull to refresh. */
  onRefresh?: () => void;
  refreshing?: boolean;
}

/** How whatever scrolls a screen behaves: what it does to the keyboard, at its ends and when it is pulled. */
export function useScroller({ onRefresh, refreshing = false }: Refresh) {
  const colors = useColors();
  const refresh = () => {
    hapticLight();
    onRefresh?.();
  };
  return {
    automaticallyAdjustKeyboardInsets: false,
    keyboardDismissMode: DRAG_HIDES_KEYBOARD,
    keyboardShouldPersistTaps: 'handled',
    onScrollBeginDrag: dismissKeyboard,
    showsVerticalScrollIndicator: false,
    bounces: Boolean(onRefresh),
    overScrollMode: onRefresh ? 'auto' : 'never',
    scrollEventThrottle: 16,
    refreshControl:
      onRefresh && HAS_FULL_NATIVE_COMPONENTS ? (
        <RefreshControl
          refreshing={refreshing}
          onRefresh={refresh}
          colors={[colors.accent]}
          tintColor={colors.accent}
          progressBackgroundColor={colors.surfaceMuted}
        />
      ) : undefined,
  } as const;
}

/** While the keyboard is up: the room that the last field or row needs to be scrolled above it. */
export function useKeyboardRoom(): { paddingBottom: number } | null {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) =>
      setHeight(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height > 0
    ? { paddingBottom: Math.max(TAB_SCROLL_PAD, height + ROOM_ABOVE_KEYBOARD) }
    : null;
}
