import { hapticSelection } from '@/kernel/platform/haptics';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { SwitchView } from './switch-view';

interface AppSwitchProps {
  value: boolean;
  onValueChange: (next: boolean) => void;
  disabled?: boolean;
  label?: string;
  /** Only shows the state of a row that is itself the switch. Hide the view around it from screen readers. */
  decorative?: boolean;
}

export function AppSwitch({ value, onValueChange, disabled, label, decorative }: AppSwitchProps) {
  const { accent, surfaceMuted, textMuted } = useColors();

  function flip(next: boolean) {
    if (decorative !== true) hapticSelection();
    onValueChange(next);
  }

  return (
    <SwitchView
      value={value}
      onValueChange={flip}
      disabled={disabled === true}
      decorative={decorative === true}
      label={label}
      track={{ false: surfaceMuted, true: accent }}
      thumb={{ false: textMuted, true: '#fff' }}
    />
  );
}
