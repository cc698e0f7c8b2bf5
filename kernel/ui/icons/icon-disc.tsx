import { StyleSheet, View } from 'react-native';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { AppIcon } from './app-icon';
import type { AppIconName } from './icon-names';

interface IconDiscProps {
  icon: AppIconName;
  /** Without one it has the accent colour. */
  tint?: string;
  side?: number;
  /** For a row among others that have pictures. */
  square?: boolean;
}

/** The icon before a row or on a card, on a ground of its own colour. */
export function IconDisc({ icon, tint, side = 36, square }: IconDiscProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const ink = tint ? tagInk(tint, isDark) : accentInk(colors, isDark);
  const ground = { width: side, height: side, backgroundColor: colorAlpha(tint ?? ink, 0.14) };
  return (
    <View style={[styles.disc, square && styles.square, ground]}>
      <AppIcon name={icon} size={Math.round(side * 0.45)} color={ink} />
    </View>
  );
}

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  square: { borderRadius: radius.sm },
});
