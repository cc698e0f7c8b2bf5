import type { KeyboardEvent } from 'react';
import type { TextInputProps } from 'react-native';

const COMPOSING = 229;

/**
 * Enter submits and shift begins a new line, as people know it from pages. react-native-web would also take the focus,
 * and whoever has a keyboard before them goes on typing.
 */
export function submitLines(onSubmit: () => void): TextInputProps {
  function submitOnEnter(event: KeyboardEvent<HTMLElement>): void {
    // Enter may also end a word that is being composed, which Safari tells by the key's code alone.
    const isComposing = event.nativeEvent.isComposing || event.nativeEvent.keyCode === COMPOSING;
    if (event.key !== 'Enter' || event.shiftKey || isComposing) return;
    const field = event.currentTarget;
    event.preventDefault();
    onSubmit();
    field.focus();
  }
  return { onKeyPress: (event) => submitOnEnter(event as unknown as KeyboardEvent<HTMLElement>) };
}
