/*
 * Draws a chip that acts as a tab, with an icon if one is named, and marks the selected state by
 * colour, border and weight. The selection belongs to the owner: the chip only shows it and
 * reports a tap through onPress.
 */
import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { KitIcon } from '@/kernel/assistant/kit/ui/icon';
import { KitText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface RailChipProps {
  /**
   * Without a name the label stands alone in the chip.
   */
  icon?: string;
  label: string;
  selected: boolean;
  onPress: () => void;
}

/** One tab of a rail. */
export function RailChip({ icon, label, selected, onPress }: RailChipProps) {
  const theme = useAssistantTheme();
  const styles = stylesOf(theme);
  const { accent, textMuted } = theme.colors;
  return (
    <Touchable
      role="tab"
      label={label}
      selected={selected}
      feedback="none"
      onPress={onPress}
      repeats
      hitSlop={REACH}
      style={[styles.chip, selected && styles.selected]}
    >
      {icon && <KitIcon name={icon} size={12} color={selected ? accent : textMuted} />}
      <KitText
        size="caption"
        tone={selected ? 'primary' : 'muted'}
        numberOfLines={1}
        style={selected && styles.bold}
      >
        {label}
      </KitText>
    </Touchable>
  );
}

/**
 * A chip of the minimum height of 30 answers over 46, with 8 more above and below; the layout
 * doesn't change.
 */
const REACH = { top: 8, bottom: 8, left: 4, right: 4 };

/**
 * flexShrink 0 keeps a chip at its natural width, so a row that is too narrow overflows instead of
 * squeezing the labels. `selected` changes only colours, but the bold label that goes with it can
 * make the chip slightly wider.
 */
const stylesOf = assistantStyles(({ colors, radius }) => ({
  chip: {
    flexShrink: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 30,
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: radius.pill,
    backgroundColor: colorAlpha(colors.surfaceMuted, 0.8),
  },
  selected: { borderColor: colors.accent, backgroundColor: colorAlpha(colors.accent, 0.16) },
  bold: { fontWeight: '700' },
}));
