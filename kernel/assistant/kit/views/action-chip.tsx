/*
 * Draws a small bordered button made of an icon and a caption, both in the caller's `tint`. The
 * theme supplies the border, background and spacing.
 */
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface ActionChipProps {
  icon: string;
  label: string;
  /**
   * Differs from chip to chip, so it is applied inline and not in `stylesOf`. `KitText` puts the
   * passed style last, which lets this colour win over its tone.
   */
  tint: string;
  onPress: () => void;
}

/** Something that can be done with what a bubble holds. */
export function ActionChip({ icon, label, tint, onPress }: ActionChipProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <Touchable label={label} feedback="none" onPress={onPress} style={styles.chip}>
      <KitIcon name={icon} size={11} color={tint} />
      <KitText size="caption" style={[styles.label, { color: tint }]}>
        {label}
      </KitText>
    </Touchable>
  );
}

/**
 * The label may shrink, so that a long one wraps inside the chip and does not push past its edge.
 */
const stylesOf = assistantStyles(({ colors, radius, space }) => ({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: space.sm,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.sm,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  label: { flexShrink: 1, fontWeight: '700' },
}));
