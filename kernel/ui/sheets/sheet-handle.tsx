/*
 * Draws the small bar of a sheet inside a labelled, full-width press area, so that a sheet can be
 * closed without dragging it.
 */
import { View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { sheetStyles } from './sheet-styles';

interface SheetHandleProps {
  label: string;
  color: string;
  /**
   * `SheetPanel` passes the drag's `tap`, which ignores a press less than 600 ms after the last
   * drag move.
   */
  onTap: () => void;
}

export function SheetHandle({ label, color, onTap }: SheetHandleProps) {
  return (
    <Touchable
      label={label}
      feedback="none"
      onPress={onTap}
      repeats
      style={sheetStyles.handleArea}
      pressedStyle={null}
    >
      <View
        style={[
          sheetStyles.handle,
          sheetStyles.handleGrip,
          { backgroundColor: colorAlpha(color, 0.3) },
        ]}
      />
    </Touchable>
  );
}
