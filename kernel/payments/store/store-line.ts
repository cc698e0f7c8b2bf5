import { createCell, type Source } from '@/kernel/signals/cell';
import { useValue } from '@/kernel/signals/use-value';

export type StoreErrand = 'checkout' | 'restore';

const errand = createCell<StoreErrand | null>(null);

/** What is being done with the phone's store at this moment: screens hold their own buttons for it. */
export const storeErrand: Source<StoreErrand | null> = errand;

export function useStoreErrand(): StoreErrand | null {
  return useValue(errand);
}

/** Marks the line for as long as the work takes. It is a mark and no lock: a second errand runs beside the first. */
export async function runOnStoreLine<T>(name: StoreErrand, work: () => Promise<T>): Promise<T> {
  const isFirst = errand.get() === null;
  if (isFirst) errand.set(name);
  try {
    return await work();
  } finally {
    if (isFirst) errand.set(null);
  }
}
