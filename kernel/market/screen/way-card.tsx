import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { IconDisc } from '@/kernel/ui/icons/icon-disc';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { cardLook } from '@/kernel/ui/theme/card-look';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface MarketWayCardProps {
  icon: AppIconName;
  label: string;
  /** A word about how things stand there. */
  mark?: string;
  /** More about it, for a screen reader. */
  hint?: string;
  onPress: () => void;
}

/** Another way to an app than the list. Three of them share a line, so that the apps stay in view. */
export function MarketWayCard({ icon, label, mark, hint, onPress }: MarketWayCardProps) {
  return (
    <Touchable
      worded
      label={label}
      hint={hint}
      onPress={onPress}
      style={[styles.card, useStacking().words, cardLook(useColors(), useIsDark())]}
    >
      <IconDisc icon={icon} side={ICON} />
      <AppText size="caption" numberOfLines={2} style={styles.label}>
        {label}
      </AppText>
      {mark && (
        <AppText
          size="caption"
          tone="accent"
          numberOfLines={1}
          maxFontSizeMultiplier={1.1}
          style={styles.mark}
        >
          {mark}
        </AppText>
      )}
    </Touchable>
  );
}

const ICON = 28;

const styles = StyleSheet.create({
  card: { flex: 1, minWidth: 0, gap: space.xs, padding: space.sm, borderRadius: radius.md },
  /** Beside the icon, and read after the label. */
  mark: {
    position: 'absolute',
    top: space.sm,
    start: space.sm + ICON + space.xs,
    end: space.xs,
    lineHeight: ICON,
    fontWeight: '700',
  },
  label: { fontWeight: '700', lineHeight: 16 },
});
