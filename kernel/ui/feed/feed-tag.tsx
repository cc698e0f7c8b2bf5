import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { themedStyles } from '@/kernel/ui/theme/themed-styles';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { tagInk } from './tag-ink';

interface FeedTagProps {
  text: string;
  color?: string;
  /** It stands on a picture, whatever that shows. */
  onMedia?: boolean;
  /** How far it follows the phone's text size, where its room is fixed. */
  mostGrowth?: number;
  style?: StyleProp<TextStyle>;
}

/** The text is the chip: a frame around it would be one view more in every row. */
export function FeedTag({ text, color, onMedia = false, mostGrowth, style }: FeedTagProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const paint = color
    ? {
        backgroundColor: colorAlpha(color, 0.16),
        borderColor: colorAlpha(color, 0.35),
        color: tagInk(color, isDark),
      }
    : looks(colors, isDark).tag;
  return (
    <AppText
      size="caption"
      tone="accent"
      numberOfLines={1}
      maxFontSizeMultiplier={mostGrowth}
      style={[styles.tag, paint, onMedia && styles.onMedia, style]}
    >
      {text}
    </AppText>
  );
}

const looks = themedStyles(({ accentSoft }, isDark) => ({
  tag: {
    backgroundColor: colorAlpha(accentSoft, isDark ? 0.28 : 0.16),
    borderColor: 'transparent',
  },
}));

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.sm,
    fontWeight: '600',
  },
  onMedia: { backgroundColor: 'rgba(0,0,0,0.55)', color: '#fff', fontWeight: '700' },
});
