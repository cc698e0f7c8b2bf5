/*
 * Draws one button of an empty panel, either filled as the main way on or merely outlined. It
 * keeps no state of its own; the owner says when it is busy.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppText } from '@/kernel/ui/text/app-text';
import { useColors } from '@/kernel/ui/theme/theme-bridge';
import { radius, space } from '@/kernel/ui/theme/tokens';

interface PanelButtonProps {
  label: string;
  /** What a screen reader says in its place. */
  reading?: string;
  /**
   * Not called while `busy`, as the button is then disabled too.
   */
  onPress: () => void;
  primary?: boolean;
  /**
   * The owner must set it back to false, or the button stays blocked.
   */
  busy?: boolean;
}

export function PanelButton({
  label,
  reading = label,
  onPress,
  primary = false,
  busy = false,
}: PanelButtonProps) {
  const colors = useColors();
  // The filled button keeps a transparent border instead of none, so it is as large as an outlined
  // one beside it.
  const look = primary
    ? { backgroundColor: colors.accentSoft, borderColor: 'transparent' }
    : { borderColor: colors.border };
  return (
    <Touchable
      label={reading}
      busy={busy}
      disabled={busy}
      onPress={onPress}
      style={[styles.button, look, busy && styles.dimmed]}
    >
      <AppText tone="muted" style={[styles.label, primary && styles.onAccent]}>
        {label}
      </AppText>
    </Touchable>
  );
}

/**
 * `minHeight` rather than a fixed height lets the button grow when its label wraps or the text is
 * enlarged.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.sm,
    borderWidth: StyleSheet.hairlineWidth,
  },
  label: { fontSize: 13, fontWeight: '700', textAlign: 'center' },
  onAccent: { color: '#fff' },
  dimmed: { opacity: 0.85 },
});
