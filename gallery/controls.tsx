/*
 * Shows the smaller controls in their states: chips, switches, segmented choices, badges, tool
 * icons and clear buttons. The live ones keep no value of their own here: it comes from a hook and
 * goes back through the handler. The lone switch and the row below it share one state, so they
 * must move together. The others have a fixed look and a handler that does nothing.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppBadge } from '@/kernel/ui/controls/app-badge';
import { AppChip } from '@/kernel/ui/controls/app-chip';
import { AppSegmented } from '@/kernel/ui/controls/app-segmented';
import { AppSwitch } from '@/kernel/ui/controls/app-switch';
import { AppToolIcon } from '@/kernel/ui/controls/app-tool-icon';
import { InputClearButton } from '@/kernel/ui/controls/input-clear-button';
import { AppText } from '@/kernel/ui/text/app-text';
import { space } from '@/kernel/ui/theme/tokens';

/**
 * The literal ids are what the type of the `plan` state is drawn from, so a plan added here is
 * allowed there as well.
 */
const PLANS = [
  { id: 'month', label: 'Monthly' },
  { id: 'year', label: 'Yearly' },
] as const;
/**
 * Without `as const` the ids are plain strings, and so is `lane`. The words differ much in length,
 * which tries how the segments share the width.
 */
const LONG = [
  { id: 'all', label: 'Alle' },
  { id: 'alerts', label: 'Benachrichtigungen' },
  { id: 'people', label: 'Mannschaftsmitglieder' },
];

/**
 * For controls whose value is fixed: the “Off” switch may report a change, yet it is given `false`
 * again.
 */
const nothing = () => {};

export function ControlsGallery() {
  // The type comes out as `'month' | 'year'`; left to inference, the state would be any `string`.
  const [plan, setPlan] = useState<(typeof PLANS)[number]['id']>('month');
  const [lane, setLane] = useState('alerts');
  const [picked, setPicked] = useState(true);
  const [on, setOn] = useState(true);
  // Turns the latest value round, for a press that brings no value along. The lone switch hands
  // its new value straight to `setOn`.
  const flip = () => setOn((value) => !value);

  // In the row that is a switch, the outer `Touchable` takes the press and tells a screen reader
  // its name and state. The switch inside is only a picture: hidden from the reader and closed to
  // touch. If it took touches too, one tap could flip twice, from true to false and back, and seem
  // to do nothing.
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <AppChip label="Pick me" selected={picked} onPress={() => setPicked(!picked)} />
        <AppChip label="Not picked" onPress={nothing} />
        <AppChip label="Disabled" onPress={nothing} disabled />
        <AppChip label="Picked, disabled" onPress={nothing} selected disabled />
        <AppChip label="Plain tag" />
      </View>
      <View style={styles.row}>
        <AppSwitch label="On or off" value={on} onValueChange={setOn} />
        <AppSwitch label="Off" value={false} onValueChange={nothing} />
        <AppSwitch label="Disabled" value onValueChange={nothing} disabled />
      </View>
      <Touchable
        role="switch"
        label="A row"
        selected={on}
        feedback="selection"
        onPress={flip}
        repeats
        style={styles.setting}
      >
        <AppText>A row that is the switch</AppText>
        <View aria-hidden style={styles.untouched}>
          <AppSwitch value={on} onValueChange={flip} decorative />
        </View>
      </Touchable>
      <AppSegmented label="Plan" options={PLANS} value={plan} onChange={setPlan} />
      <AppSegmented label="Bereich" options={LONG} value={lane} onChange={setLane} />
      <View style={styles.row}>
        <AppBadge label="Accent" />
        <AppBadge label="Rose" tone="rose" />
        <AppBadge label="Muted" tone="muted" />
      </View>
      <View style={styles.row}>
        <AppToolIcon accessibilityLabel="Spark" onPress={nothing} />
        <AppToolIcon accessibilityLabel="Active" name="photo" onPress={nothing} active />
        <AppToolIcon accessibilityLabel="Round" name="camera" onPress={nothing} round size={40} />
        <AppToolIcon accessibilityLabel="News" name="bell" onPress={nothing} badge />
        <AppToolIcon accessibilityLabel="Seven" name="chat" onPress={nothing} badge={7} />
        <AppToolIcon accessibilityLabel="Many" name="heart" onPress={nothing} badge={120} />
      </View>
      <View style={styles.row}>
        <InputClearButton onClear={nothing} />
        <InputClearButton onClear={nothing} size="sm" />
        <InputClearButton onClear={nothing} size="icon" />
      </View>
    </View>
  );
}

/**
 * `untouched` lets a touch on the inner switch fall to the row around it. `minHeight`, unlike a
 * fixed height, lets the row grow with larger text.
 */
const styles = StyleSheet.create({
  column: { gap: space.lg },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.md },
  setting: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
  untouched: { pointerEvents: 'none' },
});
