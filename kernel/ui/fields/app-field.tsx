/*
 * Lays out a label, the inputs and the lines of help below them, and ties them together for screen
 * readers. The ids made here go onto the label, hint and error, and through the context to the
 * inputs inside, which name them in their own attributes. An empty hint or error counts as none.
 */
import { type ReactNode, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { ariaWebOnly } from '@/kernel/ui/a11y/aria-web-only';
import { LiveRegion } from '@/kernel/ui/a11y/live-region';
import { AppText } from '@/kernel/ui/text/app-text';
import { dangerInk } from '@/kernel/ui/theme/ink';
import { useColors, useIsDark } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';
import { FieldA11yProvider } from './field-context';

interface AppFieldProps {
  label: string;
  hint?: string | null;
  /** Says what is wrong, and marks the inputs inside. */
  error?: string | null;
  /** Stands at the end of the label's line. */
  action?: ReactNode;
  children?: ReactNode;
}

export function AppField({ label, hint, error, action, children }: AppFieldProps) {
  const danger = dangerInk(useColors(), useIsDark());
  // Differs for each field on the page, so the ids built from it never point into another field.
  const id = useId();
  const labelId = `${id}-label`;
  const hintId = `${id}-hint`;
  const errorId = `${id}-error`;
  // Names only what is rendered below, as an id without an element describes nothing. With neither
  // hint nor error it is empty, and the context then leaves the key out.
  const describedBy = [hint && hintId, error && errorId].filter(Boolean).join(' ');

  // The live region stays mounted while the error comes and goes, since screen readers announce
  // changes inside a region they already know. An action of null still keeps the height of its
  // line; only undefined gives it up.
  return (
    <View style={styles.column}>
      <View style={[styles.head, action !== undefined && styles.withAction]}>
        <View {...ariaWebOnly({ id: labelId })} style={styles.label}>
          <AppText size="caption" tone="muted">
            {label}
          </AppText>
        </View>
        {action}
      </View>
      <FieldA11yProvider
        value={{ labelId, label, invalid: Boolean(error), ...(describedBy && { describedBy }) }}
      >
        {children}
      </FieldA11yProvider>
      {hint ? (
        <View {...ariaWebOnly({ id: hintId })}>
          <AppText size="caption" tone="muted">
            {hint}
          </AppText>
        </View>
      ) : null}
      <LiveRegion>
        {error ? (
          <View {...ariaWebOnly({ id: errorId, role: 'alert' })}>
            <AppText size="caption" style={[styles.error, { color: danger }]}>
              {error}
            </AppText>
          </View>
        ) : null}
      </LiveRegion>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  // Also while the action is away, so that the field stays where it is.
  withAction: { minHeight: 24 },
  label: { flex: 1, minWidth: 0 },
  error: { fontWeight: '600' },
});
