import type { ReactNode } from 'react';

/** See the browser's one. A phone lays out what another screen covers. */
export function RestsWhenCovered({ children }: { children: ReactNode }) {
  return children;
}
