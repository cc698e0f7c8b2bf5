import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { LONGEST_PROMPT } from '@/kernel/creation/create-tab/kept-prompt';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';

interface ComposerFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  placeholder: string;
  accent: string;
  /** Each new one gives the field the focus. */
  focusNonce: number;
}

/** Waits until the tapped card has stopped moving. */
const FOCUS_DELAY_MS = 260;

/** It grows with its text: the page scrolls, never the field. */
export function ComposerField({ focusNonce, accent, ...field }: ComposerFieldProps) {
  const input = useRef<TextInputInstance>(null);
  const height = useFieldHeight({
    input,
    text: field.value,
    min: 80,
    max: Number.MAX_SAFE_INTEGER,
  });
  useEffect(() => {
    if (!focusNonce) return;
    const timer = setTimeout(() => input.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [focusNonce]);

  return (
    <AppInput
      {...field}
      ref={input}
      label={field.placeholder}
      multiline
      maxLength={LONGEST_PROMPT}
      style={[styles.field, height, field.value.trim() !== '' && { borderColor: accent }]}
    />
  );
}

const styles = StyleSheet.create({
  // On a small phone the assistant's round button floats above this end: the text stops before it.
  field: { paddingRight: 44 },
});
