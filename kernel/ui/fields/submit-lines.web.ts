import type { KeyboardEvent } from 'react';
import type { TextInputProps } from 'react-native';

/**
 * Enter submits and shift begins a new line, as people know it from pages. react-native-web would also take the focus,
 * and whoever has a keyboard before them goes on typing.
 */
export function submitLines(onSubmit: () => void): TextInputProps {
  function submitOnEnter(event: KeyboardEvent<HTMLElement>): void {
    // Enter may also end a word that is being composed.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return;
    const field = event.currentTarget;
    event.preventDefault();
    onSubmit();
    field.focus();
  }
  return { onKeyPress: (event) => submitOnEnter(event as unknown as KeyboardEvent<HTMLElement>) };
}
