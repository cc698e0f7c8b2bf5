import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { tagInk } from './tag-ink';

export function FeedTag({ text, color }: { text: string; color?: string }) {
  const { accentSoft } = useColors();
  const isDark = useIsDark();
  const paint = color
    ? { backgroundColor: colorAlpha(color, 0.16), borderColor: colorAlpha(color, 0.35) }
    : { backgroundColor: colorAlpha(accentSoft, isDark ? 0.28 : 0.16), borderColor: 'transparent' };
  return (
    <View style={[styles.tag, paint]}>
      <AppText
        size="caption"
        tone="accent"
        numberOfLines={1}
        style={[styles.text, color !== undefined && { color: tagInk(color, isDark) }]}
      >
        {text}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    paddingHorizontal: space.sm,
    paddingVertical: 2,
    borderWidth: 1,
    borderRadius: radius.sm,
  },
  text: { fontWeight: '600' },
});
