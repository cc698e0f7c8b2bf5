import { type RefObject, useRef } from 'react';
import { StyleSheet, type TextInputInstance } from 'react-native';
import { TODAY_TEXTS } from '@/kernel/i18n/english/today';
import { useTexts } from '@/kernel/i18n/use-texts';
import { AppInput } from '@/kernel/ui/fields/app-input';
import { useFieldHeight } from '@/kernel/ui/fields/use-field-height';

/** The title field appears once the text is this long. */
const TITLE_FROM = 50;
const TALLEST = 170;

export interface CaptureWords {
  title: string;
  body: string;
}

interface CaptureFieldsProps extends CaptureWords {
  onChangeTitle: (title: string) => void;
  onChangeBody: (body: string) => void;
  /** The text field's height while there is little text. */
  lowest: number;
  showsTitle: boolean;
  /** The body takes the keyboard as soon as the fields are there. */
  autoFocus?: boolean;
  /** The text field, for owners that move the focus there. */
  input?: RefObject<TextInputInstance | null>;
}

/** Where a note is written. */
export function CaptureFields({
  title,
  body,
  onChangeTitle,
  onChangeBody,
  lowest,
  showsTitle,
  autoFocus,
  input,
}: CaptureFieldsProps) {
  const { today } = useTexts(TODAY_TEXTS);
  const own = useRef<TextInputInstance>(null);
  const field = input ?? own;
  const height = useFieldHeight({ input: field, text: body, min: lowest, max: TALLEST });
  return (
    <>
      {showsTitle && (
        <AppInput
          label={today.titlePlaceholder}
          placeholder={today.titlePlaceholder}
          value={title}
          onChangeText={onChangeTitle}
          style={styles.title}
        />
      )}
      <AppInput
        ref={field}
        multiline
        autoFocus={autoFocus}
        label={today.notesPlaceholder}
        placeholder={today.notesPlaceholder}
        value={body}
        onChangeText={onChangeBody}
        style={height}
      />
    </>
  );
}

export function captureShowsTitle({ title, body }: CaptureWords): boolean {
  return title.trim() !== '' || body.trim().length > TITLE_FROM;
}

export function hasWords({ title, body }: CaptureWords): boolean {
  return title.trim() !== '' || body.trim() !== '';
}

const styles = StyleSheet.create({ title: { height: 44, minHeight: 44 } });
