import { StyleSheet, Switch, type SwitchProps } from 'react-native';
import type { SwitchViewProps } from './switch-view-props';

/** react-native-web names the thumb of a switch that is on apart; the types know the phone's only. */
type WebSwitchProps = SwitchProps & { activeThumbColor: string };

/** The role stands on the checkbox within; on the view around it a page would see two switches. */
export function SwitchView({
  value,
  onValueChange,
  disabled,
  decorative,
  label,
  track,
  thumb,
}: SwitchViewProps) {
  const props: WebSwitchProps = {
    value,
    onValueChange,
    // Only a checkbox that is off stays out of the keyboard's way; the row around it is the control.
    disabled: disabled || decorative,
    accessibilityLabel: label,
    trackColor: track,
    thumbColor: thumb.false,
    activeThumbColor: thumb.true,
    style: [styles.switch, disabled && styles.off],
  };
  return <Switch {...props} />;
}

const styles = StyleSheet.create({
  switch: { height: 24 },
  off: { opacity: 0.4 },
});
