import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { wonderRadius } from '@/kernel/wonder/sparks/look/tokens';
import { useWonderSkin } from '@/kernel/wonder/sparks/look/use-skin';
import { CARD_PRESSED } from './card-shell';

interface CardButtonProps {
  icon: AppIconName;
  label: string;
  onPress: () => void;
  /** The background color of the most important button. */
  tint?: string;
  /** Only text, without a background, for a place beside a title. */
  flat?: boolean;
  busy?: boolean;
  selected?: boolean;
  /** Every tap counts, however hasty. */
  repeats?: boolean;
}

/** One of a few in the foot of a card, which share its width. */
export function CardButton({ icon, label, onPress, tint, flat, ...state }: CardButtonProps) {
  const { float, line, text, muted, isDark } = useWonderSkin();
  const ink = tint ? tagInk(tint, isDark) : flat ? muted : text;
  const fill = tint
    ? { backgroundColor: colorAlpha(tint, 0.18), borderColor: colorAlpha(tint, 0.5) }
    : { backgroundColor: float, borderColor: line };
  return (
    <Touchable
      {...state}
      label={label}
      onPress={onPress}
      style={[styles.button, flat ? styles.flat : [styles.full, fill]]}
      pressedStyle={CARD_PRESSED}
    >
      <AppIcon name={icon} size={12} color={ink} />
      <AppText numberOfLines={1} selectable={false} style={[styles.label, { color: ink }]}>
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  full: {
    // By their words: three of the same width cut the longest of them on a small phone.
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    minHeight: 40,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderRadius: wonderRadius.chip,
  },
  flat: { flexShrink: 0 },
  label: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
});
