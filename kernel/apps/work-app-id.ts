import { isPublicAppId } from '@/kernel/env/app-id';
import { ALIAS_APP_ID_MAP, UNRUNNABLE_PLACEHOLDER_IDS } from './app-aliases';
import { DEFAULT_STARTER_APP_ID } from './starter/starter-app-ids';

type Hint = string | null | undefined;

/** A work, a feed item or a note, as far as it tells which app it runs under. */
export interface WorkItem {
  openUrl?: Hint;
  cdnUrl?: Hint;
  mediaUrl?: Hint;
  appId?: Hint;
  assetId?: Hint;
  id?: Hint;
}

const ID_IN_ADDRESS = /(?:app_|shelf\.)\w+/;
const TENANT_IN_ADDRESS = /[?&]tenant(?:_id)?=(\w+)/;
const LONGEST_SOURCE = 48;

/** Always an id that can be opened; where nothing names an app, that of the default starter app. */
export function resolveWorkAppId(input: WorkItem | string | null | undefined): string {
  if (!input) return DEFAULT_STARTER_APP_ID;
  if (typeof input === 'string') {
    const id = followAlias(input.trim());
    return isRunnable(id) ? id : forgeId(id);
  }
  const { openUrl, cdnUrl, mediaUrl, appId, assetId, id } = input;
  const address = (openUrl || cdnUrl || mediaUrl || '').trim();
  const named = [appId, assetId, id].map((name) => name?.trim() ?? '').filter(Boolean);
  const candidates = [
    ID_IN_ADDRESS.exec(address)?.[0] ?? '',
    followAlias(TENANT_IN_ADDRESS.exec(address)?.[1] ?? ''),
    ...named.map(followAlias),
  ];
  return candidates.find(isRunnable) ?? forgeId(named[0] ?? '');
}

/** For whoever has an app and no work. @public */
export const resolveAppIdentity = resolveWorkAppId;

function followAlias(id: string): string {
  return ALIAS_APP_ID_MAP.get(id) ?? id;
}

function isRunnable(id: string): boolean {
  return isPublicAppId(id) && !UNRUNNABLE_PLACEHOLDER_IDS.has(id);
}

/** Works have ids of their own; the app made from one carries this prefix. */
function forgeId(source: string): string {
  const id = `daraz_${source.replace(/\W/g, '_').slice(0, LONGEST_SOURCE)}`;
  const isForgeable = !UNRUNNABLE_PLACEHOLDER_IDS.has(source) && isRunnable(id);
  return isForgeable ? id : DEFAULT_STARTER_APP_ID;
}
