import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { PressRow, type PressRowProps } from '@/kernel/ui/rows/press-row';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';

interface SettingsRowProps
  extends Pick<PressRowProps, 'label' | 'hint' | 'value' | 'busy' | 'disabled' | 'onPress'> {
  /** It takes something away. */
  danger?: boolean;
  /** It leads out of the app. */
  external?: boolean;
  /** Off where the row acts at once and leads nowhere. */
  chevron?: boolean;
}

/** A row of a `SettingsCard`. */
export function SettingsRow({
  danger = false,
  external = false,
  chevron = true,
  ...row
}: SettingsRowProps) {
  const colors = useColors();
  const red = dangerInk(colors, useIsDark());
  return (
    <PressRow {...row} role={external ? 'link' : 'button'} ink={danger ? red : undefined}>
      {chevron && (
        <AppIcon
          name={external ? 'external' : 'chevronRight'}
          weight="line"
          size={12}
          color={colors.textMuted}
        />
      )}
    </PressRow>
  );
}
