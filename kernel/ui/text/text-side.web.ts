import type { TextStyle } from 'react-native';

/** A browser goes by the letters of each text. */
export function useTextSide(): TextStyle | null {
  return null;
}
