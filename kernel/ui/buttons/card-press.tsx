import type { ReactNode } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { a11yCard } from '@/kernel/ui/a11y/a11y-props';
import { usePressGuard } from './press-guard';

interface CardPressProps {
  label: string;
  /** What a long press does, for a screen reader. */
  hint?: string;
  disabled?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  style?: StyleProp<ViewStyle>;
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** What opens a row, a poster or a card: once, also for a hasty double tap, or the screen behind it would open twice. */
export function CardPress({
  label,
  hint,
  disabled = false,
  onPress,
  onLongPress,
  style,
  pressedStyle,
  children,
}: CardPressProps) {
  const accepts = usePressGuard();
  return (
    <Pressable
      {...a11yCard(label, { disabled })}
      accessibilityHint={hint}
      disabled={disabled}
      onPress={() => {
        if (accepts()) onPress?.();
      }}
      onLongPress={onLongPress}
      style={({ pressed }) => [style, pressed && !disabled && pressedStyle]}
    >
      {children}
    </Pressable>
  );
}
