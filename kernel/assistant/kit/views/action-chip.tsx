import { useAssistantTheme } from '@/kernel/assistant/kit/providers/theme';
import { assistantStyles } from '@/kernel/assistant/kit/providers/theme-styles';
import { AppIcon } from '@/kernel/assistant/kit/ui/icon';
import { AppText } from '@/kernel/assistant/kit/ui/text';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface ActionChipProps {
  icon: string;
  label: string;
  tint: string;
  onPress: () => void;
}

/** Something that can be done with what a bubble holds. */
export function ActionChip({ icon, label, tint, onPress }: ActionChipProps) {
  const styles = stylesOf(useAssistantTheme());
  return (
    <Touchable label={label} feedback="none" onPress={onPress} style={styles.chip}>
      <AppIcon name={icon} size={11} color={tint} />
      <AppText size="caption" style={[styles.label, { color: tint }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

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
