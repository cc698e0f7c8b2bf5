import { type ReactNode, useEffect, useState } from 'react';
import { firstFrameIsDrawn } from '@/kernel/signals/first-frame';
import { runWhenIdle } from '@/kernel/signals/run-when-idle';

/** For what the start of the app need not wait for. Later on it is drawn at once. */
export function AfterFirstFrame({ children }: { children: ReactNode }) {
  const [isDrawn, setIsDrawn] = useState(firstFrameIsDrawn);
  useEffect(() => {
    if (!isDrawn) return runWhenIdle(() => setIsDrawn(true));
  }, [isDrawn]);
  return isDrawn ? children : null;
}
