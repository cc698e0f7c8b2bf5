import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { Heading } from '@/kernel/ui/layout/heading';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors, useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface EngineHeadProps {
  title: string;
  /** Stands below the title. */
  subtitle: string;
  subtitleLines?: number;
  /** Stands at the end of the title's line, and leaves the one below it whole. */
  besideTitle?: ReactNode;
  /** Stands at the end of both lines. */
  children?: ReactNode;
}

/** The engine's mark, beside what it is called here. */
export function EngineHead({
  title,
  subtitle,
  subtitleLines = 1,
  besideTitle,
  children,
}: EngineHeadProps) {
  const { accentSoft } = useColors();
  const isLarge = useLargeText();
  const hasRoom = useWindowDimensions().width >= ROOM_FOR_MARK;
  return (
    <View style={styles.row}>
      {hasRoom && (
        <View style={[styles.tile, { backgroundColor: accentSoft }]}>
          <AppIcon name="bolt" size={14} color="#fff" />
        </View>
      )}
      <View style={styles.lines}>
        <View style={[styles.row, isLarge && styles.stacked]}>
          <Heading style={!isLarge && styles.lines}>
            <AppText numberOfLines={2} style={styles.title}>
              {title}
            </AppText>
          </Heading>
          {besideTitle}
        </View>
        <AppText size="caption" tone="muted" numberOfLines={subtitleLines}>
          {subtitle}
        </AppText>
      </View>
      {children}
    </View>
  );
}

/** In a narrower window the words need the whole line. */
const ROOM_FOR_MARK = 380;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  tile: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
  },
  lines: { flex: 1, minWidth: 0 },
  title: { fontWeight: '700' },
});
