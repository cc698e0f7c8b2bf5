import type { ViewStyle } from 'react-native';
import { colorAlpha } from './color-alpha';
import type { ColorSet } from './color-sets';
import { themedStyles } from './themed-styles';

const looks = themedStyles((colors, isDark) => ({
  card: isDark
    ? {
        backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
        borderColor: colors.border,
        borderWidth: 1,
      }
    : {
        backgroundColor: colors.surface,
        // The border colour is faint by itself; at full strength it would frame every card in black.
        borderColor: colorAlpha(colors.border, 0.05),
        borderWidth: 1,
        boxShadow: '0px 2px 8px rgba(15,23,42,0.04)',
        elevation: 2,
      },
}));

/** The one look of cards, sections, rows, posters, tiles and empty panels. */
export function cardLook(colors: ColorSet, isDark: boolean): ViewStyle {
  return looks(colors, isDark).card;
}
