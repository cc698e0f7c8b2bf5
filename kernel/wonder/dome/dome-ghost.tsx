/*
 * Draws a small outlined button with an icon and a label, coloured by the current skin. The one
 * label is both shown and handed to the touchable, and a press goes straight to the caller's
 * `onPress`, so nothing is remembered here.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { CARD_PRESSED } from '@/kernel/wonder/cards/card-shell';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';

interface DomeGhostProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
}

/** A quiet button, which shares its row. */
export function DomeGhost({ icon, label, onPress }: DomeGhostProps) {
  const { accent, text, inset, line, isDark } = useWonderSkin();
  return (
    <Touchable
      label={label}
      onPress={onPress}
      style={[styles.ghost, { backgroundColor: inset, borderColor: line }]}
      pressedStyle={CARD_PRESSED}
    >
      <AppIcon name={icon} size={12} color={tagInk(accent, isDark)} />
      <AppText numberOfLines={2} selectable={false} style={[styles.label, { color: text }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * `flex: 1` with `minWidth: 0` gives ghosts in one row equal widths, however long their labels
 * are. The label shrinks beside the icon and wraps; at normal text size its two lines take 2 × 15
 * = 30, which fits the least height of 40.
 */
const styles = StyleSheet.create({
  ghost: {
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: wonderRadius.pill,
  },
  label: { flexShrink: 1, fontSize: 12, lineHeight: 15, fontWeight: '700' },
});
