import { isRecord } from '@/kernel/net/values';
import { createSharedList } from '@/kernel/session/shared-list';
import { parseExtraChannels } from './extra-channels';
import { loadModuleOverlay, type ModuleOverlay } from './module-overlay';
import { parseModuleRemote } from './module-switches';

const OVERLAY = '';

/** Keeps the last overlay that said something, as a list of one row. It is the same in every language. */
const overlays = createSharedList<ModuleOverlay>({
  key: 'orvanta:modules_overlay:v1',
  speaks: false,
  freshMs: 0,
  read: async () => ({ ok: true, value: asRows(await loadModuleOverlay()) }),
  // Checked anew: an older release may have written it.
  parse(stored) {
    const [kept] = Array.isArray(stored) ? stored : [];
    if (!isRecord(kept)) return null;
    const remote = parseModuleRemote(kept.remote);
    return asRows({ remote, extras: parseExtraChannels({ channels: kept.extras }) });
  },
});

export async function readKeptOverlay(): Promise<ModuleOverlay | null> {
  return (await overlays.restore(OVERLAY))?.[0] ?? null;
}

/** Asks the server. Where it says nothing, what it said before still holds. */
export async function readOverlay(force: boolean): Promise<ModuleOverlay | null> {
  await overlays.load(OVERLAY, { force });
  return overlays.get(OVERLAY)?.[0] ?? null;
}

function asRows(overlay: ModuleOverlay): ModuleOverlay[] {
  return overlay.remote || overlay.extras ? [overlay] : [];
}
