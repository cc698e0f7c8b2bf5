import type { ViewStyle } from 'react-native';
import type { WonderSkin } from '@/kernel/wonder/sparks/look/skin';

/** The frame of a Wonder card; a live one stands out from the others. */
export function wonderCardShell(
  { glass, line, lineLive }: WonderSkin,
  radius: number,
  live = false,
): ViewStyle {
  return {
    backgroundColor: glass,
    borderWidth: 1,
    borderColor: live ? lineLive : line,
    borderRadius: radius,
  };
}

/** For whatever is held down in a card. */
export const CARD_PRESSED: ViewStyle = { opacity: 0.9, transform: [{ scale: 0.985 }] };
