/*
 * Fills the space it is given and pads its bottom while the keyboard inset is above zero: inset
 * 300 and offset 10 give 310. At inset 0 the offset isn't added either.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useKeyboardInset } from './use-keyboard-inset';

interface AppKeyboardAvoidProps {
  offset?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function AppKeyboardAvoid({ offset = 0, style, children }: AppKeyboardAvoidProps) {
  const inset = useKeyboardInset();
  return (
    <View style={[styles.fill, style, inset > 0 && { paddingBottom: inset + offset }]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
});
