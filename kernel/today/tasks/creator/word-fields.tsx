/*
 * Shows the title and the body of a to-do as two controlled fields, for a new one as well as for
 * one being changed. Neither field keeps its own text: the words come from the owner and every
 * keystroke goes back to it.
 */
import { useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';

interface WordFieldsProps {
  title: string;
  body: string;
  /** The user has just asked for it, and begins to type. */
  isNew?: boolean;
  /**
   * Gets just the field that was typed in. The owner has to merge it, since replacing its words
   * with this object would lose the other field.
   */
  onChange: (words: { title?: string; body?: string }) => void;
}

/** What a to-do says. One of the two is enough. */
export function WordFields({ title, body, isNew = false, onChange }: WordFieldsProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const { creator } = useTexts(TODAY_TEXTS).tasks;
  // Shared by the body field and the height hook. The hook also gets the text, and its result is
  // the style of the field, held between 64 and 180.
  const input = useRef<TextInputInstance>(null);
  const height = useFieldHeight({ input, text: body, min: 64, max: 180 });
  return (
    <>
      <AppInput
        autoFocus={isNew}
        label={today.titlePlaceholder}
        placeholder={today.titlePlaceholder}
        value={title}
        onChangeText={(text) => onChange({ title: text })}
      />
      <AppInput
        ref={input}
        multiline
        label={today.notesPlaceholder}
        placeholder={creator.notesPlaceholder}
        value={body}
        onChangeText={(text) => onChange({ body: text })}
        style={height}
      />
    </>
  );
}
