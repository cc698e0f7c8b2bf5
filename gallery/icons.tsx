/*
 * Draws a wall of icons that wraps into rows, each name shown in the default weight and in the
 * line weight with its name below.
 */
import { StyleSheet, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { type AppIconName, FA_NAMES } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The two names at the end are added by hand to the keys of the table. Object.keys is typed as
 * plain strings, so the cast is needed; it checks nothing at run time. Each name is also a React
 * key and must occur once.
 */
const NAMES = [...Object.keys(FA_NAMES), 'diamond', 'send'] as AppIconName[];

export function IconsGallery() {
  const { text } = useColors();
  return (
    <View style={styles.wall}>
      {NAMES.map((name) => (
        <View key={name} style={styles.cell}>
          <View style={styles.pair}>
            <AppIcon name={name} />
            <AppIcon name={name} weight="line" color={text} />
          </View>
          <AppText size="caption" tone="muted" numberOfLines={1}>
            {name}
          </AppText>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  wall: { flexDirection: 'row', flexWrap: 'wrap', gap: space.md },
  cell: { width: 76, alignItems: 'center', gap: space.xs },
  pair: { flexDirection: 'row', gap: space.sm },
});
