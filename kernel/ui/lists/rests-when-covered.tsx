import type { ReactNode } from 'react';

/** Does nothing on a phone, which also lays out what another screen covers. A browser doesn't: see the `.web` file. */
export function RestsWhenCovered({ children }: { children: ReactNode }) {
  return children;
}
