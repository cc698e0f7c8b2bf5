import { type Cell, createCell } from '@/kernel/signals/cell';
import { createOnce } from '@/kernel/signals/single-flight';
import { subscribeAccountChange } from './session-store';

/** What somebody is writing, also while its screen is away. Who signs in goes on with it; it leaves with its account. */
export function createDraftCell<T>(blank: T): Cell<T> {
  const cell = createCell(blank);
  const follow = createOnce(() =>
    subscribeAccountChange((_session, before) => {
      if (before.kind !== 'guest') cell.reset();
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
