import { StyleSheet, View } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { inputEdge } from '@/kernel/ui/fields/input-edge';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Looks like the search's field, which it opens. */
export function PanelSearch() {
  const { searchPlaceholder } = useTexts().common;
  const colors = useColors();
  return (
    <Touchable
      label={searchPlaceholder}
      hitSlop={0}
      onPress={() => openSearch()}
      style={[styles.bar, { borderColor: inputEdge(colors) }]}
    >
      <AppText tone="muted" selectable={false} numberOfLines={1} style={styles.words}>
        {searchPlaceholder}
      </AppText>
      <View style={[styles.badge, { backgroundColor: colorAlpha(colors.accent, 0.14) }]}>
        <AppIcon name="search" size={12} color={colors.textMuted} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingStart: space.lg,
    paddingEnd: space.sm,
    borderWidth: 1,
    borderRadius: radius.md,
  },
  words: { flex: 1, minWidth: 0 },
  badge: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
});
