import { Pressable, View } from 'react-native';
import { a11yButton } from '@/kernel/ui/a11y/a11y-props';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { sheetStyles } from './sheet-styles';

interface SheetHandleProps {
  label: string;
  color: string;
  onTap: () => void;
}

export function SheetHandle({ label, color, onTap }: SheetHandleProps) {
  return (
    <Pressable
      {...a11yButton(label)}
      onPress={onTap}
      hitSlop={TOUCH_SLOP}
      style={sheetStyles.handleArea}
    >
      <View
        style={[
          sheetStyles.handle,
          sheetStyles.handleGrip,
          { backgroundColor: colorAlpha(color, 0.3) },
        ]}
      />
    </Pressable>
  );
}

const TOUCH_SLOP = { top: 10, bottom: 10 };
