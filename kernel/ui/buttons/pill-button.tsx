import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { tagInk } from '@/kernel/ui/feed/tag-ink';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import type { AppIconName } from '@/kernel/ui/icons/icon-names';
import { AppText } from '@/kernel/ui/text/app-text';
import { colorAlpha } from '@/kernel/ui/theme/color-alpha';
import { accentInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { radius } from '@/kernel/ui/theme/tokens';
import { Touchable, type TouchableProps } from './touchable';

interface PillButtonProps extends Omit<TouchableProps, 'children' | 'pressedStyle'> {
  /** What a screen reader says, where the label alone tells too little. */
  reading?: string;
  icon?: AppIconName;
  /** In place of the icon. */
  mark?: ReactNode;
  /** In place of the accent. */
  color?: string;
  /** Grey, beside others that matter more. */
  quiet?: boolean;
  /** White words on the full colour. */
  solid?: boolean;
  /** What the button opens is open. */
  active?: boolean;
  /** Lower and without an outline, for one that stands alone. */
  slim?: boolean;
}

/** A small button on or beside cards. */
export function PillButton({
  label,
  reading = label,
  icon,
  mark,
  color,
  quiet = false,
  solid = false,
  active = false,
  slim = false,
  style,
  ...press
}: PillButtonProps) {
  const colors = useColors();
  const isDark = useIsDark();
  const tint = quiet ? colors.textMuted : (color ?? colors.accent);
  const ownInk = color ? tagInk(color, isDark) : accentInk(colors, isDark);
  const ink = solid ? '#fff' : quiet ? tint : ownInk;
  const isLit = active || (slim && press.busy);
  const ground = solid ? 1 : isLit ? 0.2 : quiet ? 0.06 : 0.12;
  const edge = solid ? 1 : active ? 0.8 : quiet ? 0.2 : 0.35;
  return (
    <Touchable
      {...press}
      label={reading}
      style={[
        styles.pill,
        { backgroundColor: colorAlpha(tint, ground) },
        slim ? styles.slim : { borderWidth: 1, borderColor: colorAlpha(tint, edge) },
        press.disabled && styles.off,
        style,
      ]}
    >
      {press.busy ? (
        <ActivityIndicator size={12} color={ink} />
      ) : (
        (mark ?? (icon && <AppIcon name={icon} size={12} color={ink} />))
      )}
      <AppText
        size="caption"
        numberOfLines={slim ? 1 : undefined}
        selectable={false}
        style={[styles.label, { color: ink }]}
      >
        {label}
      </AppText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    maxWidth: '100%',
    minHeight: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radius.pill,
  },
  slim: { minHeight: 24, paddingVertical: 0 },
  off: { opacity: 0.45 },
  label: { flexShrink: 1, fontWeight: '700' },
});
