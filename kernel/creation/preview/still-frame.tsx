import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppImage } from '@/kernel/ui/images/app-image';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';

interface StillFrameProps {
  uri?: string;
  label?: string;
  fallbackIcon?: AppIconName;
  /** Over the picture. */
  children?: ReactNode;
}

/** The one size in which a work's picture stands in a sheet. */
export function StillFrame({ uri, label, fallbackIcon, children }: StillFrameProps) {
  const { border } = useColors();
  return (
    <View style={[styles.frame, { borderColor: border }]}>
      <AppImage uri={uri} fill label={label} fallbackIcon={fallbackIcon} glyph={32} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    // Not higher, so that the text and the buttons below stay in view.
    height: 200,
    borderWidth: 1,
    borderRadius: radius.md,
    overflow: 'hidden',
  },
});
