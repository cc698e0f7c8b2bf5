import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { space } from '@/kernel/ui/theme/tokens';
import { CardPress } from './card-press';

interface PressAreaProps {
  label: string;
  onPress?: () => void;
  onLongPress?: () => void;
  /** What a long press does, for a screen reader. */
  hint?: string;
  selected?: boolean;
  disabled?: boolean;
  /** What it opens is being fetched: until then it takes no press. */
  busy?: boolean;
  children: ReactNode;
  /** The card's own buttons. They stand beside the area: a button inside a button is none in a browser. */
  actions?: ReactNode;
  /** Puts these buttons below the area: for buttons with words there is no room beside it. */
  actionsBelow?: boolean;
  style?: StyleProp<ViewStyle>;
  areaStyle?: StyleProp<ViewStyle>;
  actionsStyle?: StyleProp<ViewStyle>;
}

/** The part of a card that opens it. It plays no haptic: the owner of the card does. */
export function PressArea({
  label,
  onPress,
  onLongPress,
  hint,
  selected,
  disabled,
  busy,
  children,
  actions,
  actionsBelow = false,
  style,
  areaStyle,
  actionsStyle,
}: PressAreaProps) {
  return (
    <View style={[styles.row, style, actionsBelow && styles.column]}>
      <CardPress
        label={label}
        hint={hint}
        selected={selected}
        disabled={disabled}
        busy={busy}
        onPress={onPress}
        onLongPress={onLongPress}
        style={[styles.area, areaStyle, actionsBelow && styles.whole]}
        pressedStyle={styles.pressed}
      >
        {children}
      </CardPress>
      {actions != null && <View style={[styles.actions, actionsStyle]}>{actions}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  whole: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto' },
  area: { flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  actions: { justifyContent: 'center', gap: space.xs },
  pressed: { transform: [{ scale: 0.98 }] },
});
