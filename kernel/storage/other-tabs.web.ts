import { createOnce } from '@/kernel/signals/single-flight';
import { announceKvChange } from './kv-change';
import { noteKvWrittenElsewhere } from './kv-store';
import { followLeaving } from './kv-turn';

/** The tabs of a browser share one store: without this, each would write its own old values over the others'. */
export const bindOtherTabs: () => void = createOnce(() => {
  followLeaving();
  window.addEventListener('storage', ({ key }) => {
    noteKvWrittenElsewhere(key ?? undefined);
    announceKvChange([key]);
  });
});
