import { type Cell, createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { sessionEndingFromExpiry } from './session-renewal';
import { subscribeAccountChange } from './session-store';

/**
 * Holds what somebody is writing, even while its screen is closed. It stays when a guest signs in and goes when the
 * account signs out, but comes back if that session had only expired.
 */
export function createDraftCell<T>(blank: T): Cell<T> {
  const cell = createCell(blank);
  const isBlank = () => JSON.stringify(cell.get()) === JSON.stringify(blank);
  let interrupted: { userId: string; value: T } | null = null;

  const follow = createOnce(() =>
    subscribeAccountChange((session, before) => {
      if (before.kind === 'guest') {
        const isBack = session.kind === 'signed-in' && session.userId === interrupted?.userId;
        if (interrupted && isBack && isBlank()) cell.set(interrupted.value);
        interrupted = null;
      } else {
        const { userId } = before;
        interrupted = sessionEndingFromExpiry() ? { userId, value: cell.get() } : null;
        cell.reset();
      }
    }),
  );
  return {
    ...cell,
    set(value) {
      follow();
      cell.set(value);
    },
  };
}
