import { type ReactNode, useEffect, useState } from 'react';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';

/** For what shows nothing by itself: the first screen need not wait until it is drawn. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(false);
  useEffect(() => runWhenIdle(() => setIsDrawn(true)), []);
  return isDrawn ? children : null;
}
