import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable, type TouchableProps } from '@/kernel/ui/buttons/touchable';
import { AppText, type TextTone } from '@/kernel/ui/text/app-text';
import { useLargeText } from '@/kernel/ui/theme/theme-bridge';
import { space } from '@/kernel/ui/theme/tokens';

export interface PressRowProps
  extends Omit<TouchableProps, 'hint' | 'hitSlop' | 'worded' | 'children'> {
  hint?: string | null;
  hintTone?: TextTone;
  /** Of the label, where it has a colour of its own. */
  ink?: string;
  /** Stands at the end, in a grey word or two; below the others where the phone's text is large. */
  value?: string | null;
  before?: ReactNode;
  /** A mark after all the words. */
  children?: ReactNode;
}

/** A row that is pressed as a whole. Its label and hint take the width that is left. */
export function PressRow({
  label,
  hint,
  hintTone = 'muted',
  ink,
  value,
  before,
  style,
  children,
  ...touchable
}: PressRowProps) {
  const isLarge = useLargeText();
  const end = value ? (
    <AppText
      size="caption"
      tone="muted"
      selectable={false}
      numberOfLines={1}
      style={!isLarge && styles.value}
    >
      {value}
    </AppText>
  ) : null;
  return (
    <Touchable
      {...touchable}
      worded
      hitSlop={0}
      label={[label, hint].filter(Boolean).join(', ')}
      style={[styles.row, touchable.disabled && styles.off, style]}
    >
      {before}
      <View style={styles.words}>
        <AppText
          selectable={false}
          android_hyphenationFrequency="normal"
          style={[styles.label, ink !== undefined && { color: ink }]}
        >
          {label}
        </AppText>
        {hint ? (
          <AppText size="caption" tone={hintTone} selectable={false}>
            {hint}
          </AppText>
        ) : null}
        {isLarge && end}
      </View>
      {!isLarge && end}
      {children}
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
  words: { flex: 1, minWidth: 0, gap: 2 },
  label: { fontWeight: '700' },
  value: { flexShrink: 0, maxWidth: '42%' },
});
