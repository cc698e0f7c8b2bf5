import { asOneOf } from '@/kernel/net/values';
import { useValue } from '@/kernel/signals/use-value';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

export const WONDER_MOODS = ['auto', 'aurora', 'nebula', 'prism'] as const;
export type WonderMood = (typeof WONDER_MOODS)[number];

/** The colours that the user has chosen for the playful surfaces; "auto" follows the hour. */
const wonderMood = createKeptRecord<WonderMood>({
  prefix: 'orvanta.wonder.mood',
  empty: 'auto',
  parse: (stored) => asOneOf(stored, WONDER_MOODS),
  merge: (_account, guest) => guest,
  kind: 'pref',
});

export function saveWonderMood(mood: WonderMood): void {
  void wonderMood.change(() => mood);
}

export function useWonderMood(): WonderMood {
  return useValue(wonderMood) ?? 'auto';
}
