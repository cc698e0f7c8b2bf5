/*
 * Draws an icon name as a FontAwesome6 glyph, with a circle for any name that `isIconName` turns
 * down.
 */
import FontAwesome6 from '@expo/vector-icons/FontAwesome6';
import type { FontIconProps } from './font-icon-props';
import { FA_NAMES, isIconName } from './icon-names';

/** HarmonyOS draws its icons from a font. */
export function FontIcon({ name, color, size }: FontIconProps) {
  const glyph = isIconName(name) ? FA_NAMES[name] : 'circle';
  return <FontAwesome6 name={glyph} color={color} size={size} solid />;
}
