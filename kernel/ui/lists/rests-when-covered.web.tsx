import { Activity, type ReactNode } from 'react';
import { useIsInFront } from '@/kernel/nav/back-claims';

/**
 * A browser gives no size to what another screen covers. A list that went on measuring would take its rows for empty,
 * and come back at another place.
 */
export function RestsWhenCovered({ children }: { children: ReactNode }) {
  return <Activity mode={useIsInFront() ? 'visible' : 'hidden'}>{children}</Activity>;
}
