import type { TextInputProps } from 'react-native';

/** Lets the return key of a field of several lines submit it, in place of beginning a new line. */
export function submitLines(onSubmit: () => void): TextInputProps {
  return { submitBehavior: 'submit', onSubmitEditing: onSubmit };
}
