/*
 * Shows a promotion in one row: a coin icon, a line of text and a tag at the far end, with the
 * icon and the tag in the caller's accent colour.
 */
import { StyleSheet, View } from 'react-native';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { useStacking } from '@/kernel/ui/layout/use-stacking';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface PromoBarProps {
  line: string;
  badge: string;
  accentColor: string;
}

/** What comes on top of the choice. */
export function PromoBar({ line, badge, accentColor }: PromoBarProps) {
  // Listed after the bar's own style, so whatever it sets wins over the row layout.
  const stack = useStacking();
  return (
    <View style={[styles.bar, stack.row]}>
      <AppIcon name="coins" size={13} color={accentColor} />
      <AppText size="caption" numberOfLines={1} maxFontSizeMultiplier={1.3} style={styles.line}>
        {line}
      </AppText>
      <View style={styles.badge}>
        <FeedTag text={badge} color={accentColor} mostGrowth={1.3} />
      </View>
    </View>
  );
}

/**
 * The line may shrink, so a long text is cut off before it pushes the badge out.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  line: { flexShrink: 1, fontWeight: '600' },
  badge: { marginStart: 'auto' },
});
