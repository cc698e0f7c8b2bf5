import type { ReactNode } from 'react';
import type { TextStyle } from 'react-native';

/** A browser goes by the letters itself. */
export function useTextSide(_text: ReactNode): TextStyle | null {
  return null;
}
