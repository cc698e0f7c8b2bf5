import { StyleSheet, View } from 'react-native';
import { FeedTag } from '@/kernel/ui/feed/feed-tag';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

interface PromoBarProps {
  line: string;
  badge: string;
  accentColor: string;
}

/** What comes on top of the choice. */
export function PromoBar({ line, badge, accentColor }: PromoBarProps) {
  return (
    <View style={styles.bar}>
      <AppIcon name="coins" size={13} color={accentColor} />
      <AppText size="caption" numberOfLines={1} style={styles.line}>
        {line}
      </AppText>
      <View style={styles.badge}>
        <FeedTag text={badge} color={accentColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  line: { flexShrink: 1, fontWeight: '600' },
  badge: { marginStart: 'auto' },
});
