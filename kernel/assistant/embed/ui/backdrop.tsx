/*
 * Covers its parent with the theme's background colour at 0.75 opacity and reports a press through
 * onPress. It fills the nearest positioned parent, so what should stay bright and pressable must
 * be rendered after it.
 */
import { StyleSheet } from 'react-native';
import { useAssistantColors } from '@/kernel/assistant/kit/providers/theme';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';

interface BackdropProps {
  label: string;
  onPress: () => void;
}

/** Dims what lies behind a layer, and closes it. */
export function Backdrop({ label, onPress }: BackdropProps) {
  const { bg } = useAssistantColors();
  return (
    <Touchable
      label={label}
      feedback="none"
      onPress={onPress}
      hitSlop={0}
      pressedStyle={null}
      style={[StyleSheet.absoluteFill, { backgroundColor: colorAlpha(bg, 0.75) }]}
    />
  );
}
