import { createKeptRecord } from '@/kernel/workspace/kept-record';

/** The samples that a guest has deleted or made notes of. */
export const hiddenSamples = createKeptRecord<readonly string[]>({
  prefix: 'orvanta.today.hidden_samples',
  empty: [],
  parse: (stored) => (Array.isArray(stored) ? stored.filter((id) => typeof id === 'string') : null),
});

export async function hideSample(id: string): Promise<boolean> {
  const hidden = await hiddenSamples.change((ids) => [...new Set([...ids, id])]);
  return hidden !== null;
}
