import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { RowWords } from '@/kernel/ui/rows/row-words';
import { AppText } from '@/kernel/ui/text/app-text';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

interface SettingsRowProps {
  label: string;
  /** Stands at the end, in a grey word or two. */
  value?: string | null;
  hint?: string | null;
  onPress?: () => void;
  /** It takes something away. */
  danger?: boolean;
  /** It leads out of the app. */
  external?: boolean;
  busy?: boolean;
  disabled?: boolean;
  /** Off where the row acts at once and leads nowhere. */
  chevron?: boolean;
}

/** A row of a `SettingsCard`. */
export function SettingsRow({
  label,
  value,
  hint,
  onPress,
  danger = false,
  external = false,
  busy = false,
  disabled = false,
  chevron = true,
}: SettingsRowProps) {
  const colors = useColors();
  const red = dangerInk(colors, useIsDark());
  return (
    <Touchable
      role={external ? 'link' : 'button'}
      label={[label, value, hint].filter(Boolean).join(', ')}
      worded
      busy={busy}
      disabled={disabled}
      hitSlop={0}
      onPress={onPress}
      style={[styles.row, disabled && styles.off]}
    >
      <RowWords label={label} hint={hint} ink={danger ? red : undefined} />
      {value ? (
        <AppText
          size="caption"
          tone="muted"
          selectable={false}
          numberOfLines={1}
          style={styles.value}
        >
          {value}
        </AppText>
      ) : null}
      {chevron && (
        <AppIcon
          name={external ? 'external' : 'chevronRight'}
          weight="line"
          size={12}
          color={colors.textMuted}
        />
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.md,
    paddingHorizontal: space.lg,
    paddingVertical: space.md,
  },
  off: { opacity: 0.5 },
  value: { flexShrink: 0, maxWidth: '42%' },
});
