import { Pressable, StyleSheet } from 'react-native';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface AppScrimProps {
  label: string;
  onPress: () => void;
}

/** Dims what lies behind a custom overlay, and takes the tap beside it. */
export function AppScrim({ label, onPress }: AppScrimProps) {
  const backgroundColor = colorAlpha(useColors().bg, 0.72);
  return (
    <Pressable
      {...a11yButton(label)}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, { backgroundColor }]}
    />
  );
}
