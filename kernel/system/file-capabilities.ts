/*
 * Lets a page read, write, inspect, delete and download files. Every path a page names is first
 * resolved by resolveSandboxPath, and only the resolved path reaches the file system. The four
 * plain file operations share one wrapper, registerFileWork, which does the loading, resolving and
 * error handling around their run function; the folder listing and the download follow the same
 * order by themselves.
 */
import type { JsonRecord } from '@/kernel/net/values';
import type { OptionalModules } from '@/kernel/platform/optional-module-types';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { makeParentFolder } from '@/kernel/platform/parent-folder';
import { takeFile } from '@/kernel/platform/take-file';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import type { CapabilityContext, CapabilityTier } from './capability-types';
import { givenText } from './given-text';
import { isWebAddress } from './outside-address';
import { resolveSandboxPath, sandboxRoot } from './sandbox-path';

type FileSystem = OptionalModules['expo-file-system/legacy'];

interface FileWork {
  id: string;
  tier: CapabilityTier;
  label: string;
  access: 'read' | 'write';
  /** The reason where a failure has no words of its own. */
  failed: string;
  /**
   * Gets a path that is already resolved. It may throw, since the wrapper turns that into a
   * reason, and what it returns is merged into the answer.
   */
  run(files: FileSystem, path: string, payload: JsonRecord): Promise<object>;
}

const NO_FILES = { ok: false, reason: 'filesystem_unavailable' };

export function registerFileCapabilities(): void {
  registerFileWork({
    id: 'system.fs.readString',
    tier: 1,
    label: '读取文件',
    access: 'read',
    failed: 'read_failed',
    run: async (files, path, { encoding }) => ({
      content: await files.readAsStringAsync(path, { encoding: encodingOf(encoding) }),
    }),
  });
  registerFileWork({
    id: 'system.fs.writeString',
    tier: 1,
    label: '写入文件',
    access: 'write',
    failed: 'write_failed',
    run: async (files, path, { content, encoding }) => {
      // Comes first, because writing into a folder that doesn't exist fails.
      await makeParentFolder(files, path);
      // Missing content writes an empty file, and content that is not a string is written as JSON.
      await files.writeAsStringAsync(path, givenText(content), { encoding: encodingOf(encoding) });
      return {};
    },
  });
  registerFileWork({
    id: 'system.fs.info',
    tier: 0,
    label: '获取文件信息',
    access: 'read',
    failed: 'info_failed',
    run: (files, path) => files.getInfoAsync(path),
  });
  registerFileWork({
    id: 'system.fs.delete',
    tier: 1,
    label: '删除文件',
    access: 'write',
    failed: 'delete_failed',
    run: async (files, path) => {
      // With idempotent set, deleting a file that isn't there succeeds.
      await files.deleteAsync(path, { idempotent: true });
      return {};
    },
  });
  registerCapability({
    id: 'system.fs.dirs',
    tier: 0,
    label: '获取应用沙箱目录',
    handler: async (_payload, { appId }) => {
      const files = safeRequire('expo-file-system/legacy');
      if (!files) return NO_FILES;
      await settledWorkspaceBucket();
      const { documentDirectory, cacheDirectory } = files;
      const appSandboxDir = sandboxRoot(appId, files);
      return { ok: true, appSandboxDir, documentDirectory, cacheDirectory };
    },
  });
  registerCapability({
    id: 'system.fs.downloadFile',
    tier: 1,
    label: '下载文件到沙箱',
    handler: download,
  });
}

function registerFileWork({ id, tier, label, access, failed, run }: FileWork): void {
  const handler = async (payload: JsonRecord, { appId }: CapabilityContext) => {
    // Loaded at each request and not at registration, so the capability is listed even in a build
    // without the module.
    const files = safeRequire('expo-file-system/legacy');
    if (!files) return NO_FILES;
    // Must be waited for before the path is resolved: resolveSandboxPath answers at once and can't
    // wait for the bucket itself.
    await settledWorkspaceBucket();
    // uri wins where a page gives both.
    const place = resolveSandboxPath(payload.uri ?? payload.path, appId, files, access);
    if (!place.ok) return place;
    try {
      // ok and path stand after the spread, so a field of the same name from run can't replace
      // them.
      return { ...(await run(files, place.path, payload)), ok: true, path: place.path };
    } catch (error) {
      // An error with an empty message, or a thrown value that is no Error, falls back to the
      // operation's own reason, such as 'read_failed'.
      return { ok: false, reason: (error instanceof Error && error.message) || failed };
    }
  };
  registerCapability({ id, tier, label, handler });
}

async function download(
  { url, filename }: JsonRecord,
  { appId }: CapabilityContext,
): Promise<object> {
  const address = givenText(url).trim();
  if (!address) return { ok: false, reason: 'url_required' };
  // Another kind of address could copy the app's own files to where the page reads them.
  if (!isWebAddress(address)) return { ok: false, reason: 'url_not_allowed' };
  const files = safeRequire('expo-file-system/legacy');
  if (!files) return NO_FILES;
  await settledWorkspaceBucket();
  // A download without a filename is named by the clock, for example dl_1700000000000. A given
  // name passes the same check as any other write.
  const place = resolveSandboxPath(filename ?? `dl_${Date.now()}`, appId, files, 'write');
  if (!place.ok) return place;
  const taken = await takeFile({ url: address, to: place.path });
  return taken.ok
    ? { ok: true, path: taken.uri, status: taken.status }
    : { ok: false, reason: taken.reason ?? 'download_failed' };
}

/**
 * Only the exact text 'base64' selects it; anything else, 'BASE64' included, means utf8.
 */
function encodingOf(value: unknown): 'utf8' | 'base64' {
  return value === 'base64' ? 'base64' : 'utf8';
}
