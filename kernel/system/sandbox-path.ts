import { workspaceCacheBucket } from '@/kernel/workspace/bucket';

/** Where the device keeps files; each folder ends with a slash. */
interface FileFolders {
  documentDirectory: string | null;
  cacheDirectory: string | null;
}

type SandboxPath =
  | { ok: true; path: string }
  | { ok: false; reason: 'path_required' | 'path_traversal_forbidden' | 'sandbox_access_denied' };

/**
 * Where the phone's pickers and its recorder put files, under names that nobody can guess. The folders beside them hold
 * stored answers of servers and other apps' pages, whose names could be found out, so pages can't read there.
 */
const BROUGHT = /^(?:ImagePicker|DocumentPicker|Audio)\/[^/]/;

/** Each app has a folder in here, and in it one for each workspace. */
export const APP_FOLDERS = 'vokt_apps/';

/** The app's part of a folder name or a key. No two apps share one: "shelf.a.b" and "shelf.a_b" are different apps. */
export function sandboxNameOf(appId = 'app_default'): string {
  return appId.replace(/[^A-Za-z0-9_-]/g, (sign) => `~${sign.charCodeAt(0).toString(16)}~`);
}

/** The folder that is the app's own, in the present workspace. */
export function sandboxRoot(appId: string | undefined, { documentDirectory }: FileFolders): string {
  return `${documentDirectory ?? ''}${APP_FOLDERS}${sandboxNameOf(appId)}/${workspaceCacheBucket()}/`;
}

/**
 * Turns a location that a page names into a path, if the page may use it. Files from the phone's pickers can be read
 * but not changed.
 */
export function resolveSandboxPath(
  location: unknown,
  appId: string | undefined,
  folders: FileFolders,
  access: 'read' | 'write',
): SandboxPath {
  if (typeof location !== 'string' || location === '') return refuse('path_required');
  if (climbs(location)) return refuse('path_traversal_forbidden');

  const root = sandboxRoot(appId, folders);
  if (!/^(?:file:\/)?\//.test(location)) {
    // In an address these would end the path, and "list#1" and "list#2" be one file.
    return { ok: true, path: root + location.replace(/[?#]/g, encodeURIComponent) };
  }
  return location.startsWith(root) || (access === 'read' && isBrought(location, folders))
    ? { ok: true, path: location }
    : refuse('sandbox_access_denied');
}

function isBrought(location: string, { cacheDirectory }: FileFolders): boolean {
  if (!cacheDirectory || !location.startsWith(cacheDirectory)) return false;
  return BROUGHT.test(location.slice(cacheDirectory.length));
}

/** The file system decodes a location once more, so that "%2e%2e" climbs too. */
function climbs(location: string): boolean {
  try {
    return /\.\.|\\/.test(`${location}\n${decodeURIComponent(location)}`);
  } catch {
    return true;
  }
}

function refuse(reason: (SandboxPath & { ok: false })['reason']): SandboxPath {
  return { ok: false, reason };
}
