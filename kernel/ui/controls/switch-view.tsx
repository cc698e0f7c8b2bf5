/*
 * Draws the phone's own switch in the given colours. It holds no state: it shows `value` and
 * passes each wish to change it to the owner.
 */
import { StyleSheet, Switch } from 'react-native';
import { a11ySwitch } from '@/kernel/ui/a11y/a11y-props';
import type { SwitchViewProps } from './switch-view-props';

export function SwitchView({
  value,
  onValueChange,
  disabled,
  decorative,
  label,
  track,
  thumb,
}: SwitchViewProps) {
  // A decorative switch can't take the focus, since the row around it is the control.
  return (
    <Switch
      {...a11ySwitch(value, { label, ...(disabled && { disabled }) })}
      value={value}
      onValueChange={onValueChange}
      disabled={disabled}
      focusable={!decorative}
      tabIndex={decorative ? -1 : 0}
      trackColor={track}
      thumbColor={thumb[value ? 'true' : 'false']}
      style={disabled && styles.off}
      ios_backgroundColor={track.false}
    />
  );
}

const styles = StyleSheet.create({
  off: { opacity: 0.4 },
});
