import { isRecord } from '@/kernel/net/values';
import { createKeptRecord } from '@/kernel/workspace/kept-record';

export interface RefinePref {
  enabled: boolean;
}

export const DEFAULT_REFINE_PREF: RefinePref = { enabled: true };

/** Whether requests are reworded before they are sent. Screens take it by `useValue`. */
export const refinePref = createKeptRecord<RefinePref>({
  prefix: 'orvanta.refine.pref',
  empty: DEFAULT_REFINE_PREF,
  // A bare "false" is how it was once kept.
  parse: (stored) => ({
    enabled: stored !== false && !(isRecord(stored) && stored.enabled === false),
  }),
  merge: (_account, guest) => guest,
});

export const loadRefinePref = refinePref.load;
/** For followers outside of views. @public */
export const subscribeRefinePref = refinePref.subscribe;

export async function saveRefinePref({ enabled }: RefinePref): Promise<void> {
  await refinePref.change(() => ({ enabled }), { tellUser: false });
}
