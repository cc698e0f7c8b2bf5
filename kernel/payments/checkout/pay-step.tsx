/*
 * Draws the pay button, or a note in its place where one can't pay. It has two ways of being busy:
 * a pending payment swaps the words for a spinner, while a restore leaves them readable. Both hold
 * back presses. What a press does, and what the words say, is up to the caller.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/kernel/ui/buttons/touchable';
import { AppIcon } from '@/kernel/ui/icons/app-icon';
import { AppText } from '@/kernel/ui/text/app-text';
import { radius, space } from '@/kernel/ui/theme/tokens';
import { CheckoutElsewhereNote } from './elsewhere-note';

interface CheckoutStepPayProps {
  face: string;
  subFace?: string;
  accentColor: string;
  /** What a screen reader says. */
  reading: string;
  pending: boolean;
  /**
   * Also set by the pay bar for a purchase that is still awaited, so the face has to say which of
   * the two it is.
   */
  restoring: boolean;
  canPay: boolean;
  onPay: () => void;
}

export function CheckoutStepPay({
  face,
  subFace,
  accentColor,
  reading,
  pending,
  restoring,
  canPay,
  onPay,
}: CheckoutStepPayProps) {
  // This comes before the busy states: where one can't pay, the note shows even if a payment is
  // pending.
  if (!canPay) return <CheckoutElsewhereNote />;
  // Either state disables the button, so that a second press can't start another order while the
  // first is being settled.
  const busy = pending || restoring;
  return (
    <Touchable
      label={reading}
      // While it waits it shows no words, and the label has to do.
      worded={!pending}
      busy={busy}
      disabled={busy}
      onPress={onPay}
      style={[styles.button, { backgroundColor: accentColor }, busy && styles.busy]}
    >
      {pending ? (
        <ActivityIndicator size="small" color={INK} />
      ) : (
        <>
          <View style={styles.line}>
            <AppText selectable={false} maxFontSizeMultiplier={1.5} style={styles.face}>
              {face}
            </AppText>
            <AppIcon name="chevronRight" size={14} color={INK} />
          </View>
          {subFace ? (
            <AppText
              size="caption"
              selectable={false}
              numberOfLines={1}
              maxFontSizeMultiplier={1.4}
              style={styles.subFace}
            >
              {subFace}
            </AppText>
          ) : null}
        </>
      )}
    </Touchable>
  );
}

/** The accents are too bright for white words. */
const INK = '#0B0C10';

/**
 * The least height keeps the button from collapsing when the small spinner takes the place of the
 * words.
 */
const styles = StyleSheet.create({
  button: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: space.md,
    paddingVertical: space.sm,
    borderRadius: radius.md,
  },
  busy: { opacity: 0.85 },
  line: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', gap: space.xs },
  face: { flexShrink: 1, color: INK, fontWeight: '800', textAlign: 'center' },
  subFace: { color: INK, fontWeight: '500' },
});
