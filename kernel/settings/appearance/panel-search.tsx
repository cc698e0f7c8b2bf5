/*
 * Draws a bar with the search's placeholder and icon that takes no typing itself: the whole bar is
 * one button, and a press opens the search overlay.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '@/kernel/i18n/use-texts';
import { openSearch } from '@/kernel/surfaces/overlay/overlay-store';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { inputEdge } from '@/kernel/ui/fields/input-edge';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

/** Looks like the search's field, which it opens. */
export function PanelSearch() {
  // One text serves as the button's label and as the words in the bar, so the two can't drift
  // apart.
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
      <IconDisc square icon="search" side={28} />
    </Touchable>
  );
}

/**
 * The words take the free width and may shrink below their own length, so a long placeholder is
 * cut at one line and doesn't push the icon out.
 */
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
});
