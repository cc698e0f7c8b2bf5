import type { TextStyle } from 'react-native';

const SMALLER: TextStyle = { fontSize: 14 };

/** The sample in an empty input is smaller than what is typed: some languages need more room for it. */
export function sampleLook(value: string): TextStyle | null {
  return value === '' ? SMALLER : null;
}
