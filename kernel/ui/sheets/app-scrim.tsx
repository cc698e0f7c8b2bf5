import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { useColors } from '@/kernel/ui/theme/theme-bridge';

interface AppScrimProps {
  label: string;
  onPress: () => void;
}

/** Dims what lies behind a custom overlay, and takes the tap beside it. @public */
export function AppScrim({ label, onPress }: AppScrimProps) {
  const backgroundColor = colorAlpha(useColors().bg, 0.72);
  return (
    <Touchable
      label={label}
      feedback="none"
      onPress={onPress}
      hitSlop={0}
      pressedStyle={null}
      style={[StyleSheet.absoluteFill, { backgroundColor }]}
    />
  );
}
