/*
 * Draws a one-line label and a small chevron in the colour handed in, as a touchable or as a plain
 * view.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';

interface CardChipProps {
  label: string;
  color: string;
  /** Without it the chip belongs to what is around it. */
  onPress?: () => void;
}

/** What can be made of an idea. */
export function CardChip({ label, color, onPress }: CardChipProps) {
  const words = (
    <>
      <AppText numberOfLines={1} selectable={false} style={[styles.label, { color }]}>
        {label}
      </AppText>
      <AppIcon name="chevronRight" weight="line" size={9} color={color} />
    </>
  );
  // SparkCard relies on this: a chip inside its CardPress gets no handler, so no touchable is
  // nested in another.
  if (!onPress) return <View style={styles.chip}>{words}</View>;
  return (
    <Touchable label={label} onPress={onPress} style={styles.chip}>
      {words}
    </Touchable>
  );
}

/**
 * When space is short the label shrinks and is cut, so the chevron beside it keeps its room.
 */
const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    minHeight: 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
  },
  label: { flexShrink: 1, fontSize: 12, fontWeight: '700' },
});
