import { StyleSheet, View } from 'react-native';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface CreationStatusPillProps {
  label: string;
  color: string;
  /** True on a picture: the words then need a background of their own. */
  onMedia?: boolean;
}

/** How a work stands: a dot and a word. */
export function CreationStatusPill({ label, color, onMedia = false }: CreationStatusPillProps) {
  return (
    <View style={[styles.pill, onMedia && styles.onMedia]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <AppText
        size="caption"
        tone="muted"
        numberOfLines={1}
        style={[styles.label, onMedia && styles.onMediaLabel]}
      >
        {label}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  onMedia: {
    paddingHorizontal: space.sm,
    paddingVertical: 3,
    borderRadius: radius.sm,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  dot: { width: 6, height: 6, borderRadius: radius.pill },
  label: { flexShrink: 1 },
  onMediaLabel: { color: '#fff', fontWeight: '700' },
});
