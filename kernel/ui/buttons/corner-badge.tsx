import { StyleSheet, Text, View } from 'react-native';
import { radius } from '@/kernel/ui/theme/tokens';

/** The text of a count, or null where there is nothing to count. */
export function countText(count: unknown): string | null {
  if (typeof count !== 'number' || !(count > 0)) return null;
  return count > 99 ? '99+' : String(count);
}

interface CornerBadgeProps {
  /** Without a text the badge is a dot. */
  text?: string | null;
  dotSize: number;
  color: string;
  /** The colour behind the button: it cuts the badge out of the edge it covers. */
  ringColor: string;
}

export function CornerBadge({ text, dotSize, color, ringColor }: CornerBadgeProps) {
  const paint = { backgroundColor: color, borderColor: ringColor };
  if (!text) {
    const side = { width: dotSize, height: dotSize };
    return <View aria-hidden style={[styles.badge, styles.dot, paint, side]} />;
  }
  return (
    <View aria-hidden style={[styles.badge, styles.count, paint]}>
      <Text allowFontScaling={false} numberOfLines={1} style={styles.text}>
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    borderWidth: 1.5,
    borderRadius: radius.pill,
    pointerEvents: 'none',
  },
  dot: { top: -2, end: -2 },
  count: {
    top: -4,
    end: -4,
    height: 14,
    minWidth: 14,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { color: '#ffffff', fontSize: 8, fontWeight: '800', lineHeight: 10 },
});
