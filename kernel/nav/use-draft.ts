/*
 * Gives a screen the current value of a draft, and resumes the draft each time the screen comes to
 * the front or is handed another one.
 */
import { useEffect } from 'react';
import type { DraftCell } from '@/kernel/session/draft-cell';
import { useValue } from '@/kernel/signals/use-value';
import { useIsInFront } from './back-claims';

/** What somebody is writing on this screen. */
export function useDraft<T>(draft: DraftCell<T>): T {
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront) void draft.resume();
  }, [draft, isInFront]);
  return useValue(draft);
}
