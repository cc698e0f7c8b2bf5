/*
 * Draws a centred tile with an icon, the title as a heading and one shared line saying that there
 * is nothing yet. Colours come from the theme, except that `darkSurface` puts fixed light text
 * over them.
 */
import { StyleSheet, View } from 'react-native';
import { useCopy } from '@/kernel/i18n/locale-hooks';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface EmptyScreenProps {
  title: string;
  icon: AppIconName;
  /** The screen is dark whatever the theme. */
  darkSurface?: boolean;
}

/** Says where one is and that nothing is there yet. */
export function EmptyScreen({ title, icon, darkSurface = false }: EmptyScreenProps) {
  // The line under the title is the same for every empty screen; only title and icon come from the
  // caller.
  const { common } = useCopy();
  const { accent } = useColors();
  return (
    <View style={styles.screen}>
      <View style={[styles.tile, { backgroundColor: colorAlpha(accent, 0.14) }]}>
        <AppIcon name={icon} weight="line" size={28} color={accent} />
      </View>
      <Heading>
        <AppText size="heading" style={[styles.title, darkSurface && styles.light]}>
          {title}
        </AppText>
      </Heading>
      <AppText tone="muted" style={[styles.body, darkSurface && styles.lightMuted]}>
        {common.emptyTitle}
      </AppText>
    </View>
  );
}

/**
 * `light` and `lightMuted` hold nothing but a colour. They come last in their style arrays, so
 * they win over the colour before them and leave weight and alignment alone. Without `darkSurface`
 * the entry is `false`, which React Native skips.
 */
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.xxl,
  },
  tile: {
    width: 64,
    height: 64,
    marginBottom: space.sm,
    borderRadius: radius.lg,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { fontWeight: '700', textAlign: 'center' },
  body: { textAlign: 'center' },
  light: { color: '#F8FAFC' },
  lightMuted: { color: '#94A3B8' },
});
