import { parseJson } from '@/kernel/net/parse-json';
import { isRecord } from '@/kernel/net/values';
import { getKv, setKv } from '@/kernel/storage/kv-store';
import { parseExtraChannels } from './extra-channels';
import type { ModuleOverlay } from './module-overlay';
import { parseModuleRemote } from './module-switches';

const OVERLAY_KEY = 'orvanta:modules_overlay:v1';

export async function keepOverlay(overlay: ModuleOverlay): Promise<void> {
  await setKv(OVERLAY_KEY, JSON.stringify(overlay));
}

/** The last overlay that said something, checked anew: an older release may have written it. */
export async function readKeptOverlay(): Promise<ModuleOverlay | null> {
  const kept = parseJson(await getKv(OVERLAY_KEY));
  if (!isRecord(kept)) return null;
  const remote = parseModuleRemote(kept.remote);
  const extras = parseExtraChannels({ channels: kept.extras });
  return remote || extras ? { remote, extras } : null;
}
