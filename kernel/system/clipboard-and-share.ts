/*
 * Registers the capabilities with which a page reads and writes the clipboard and opens the share
 * sheet. A share request takes one of two ways, chosen by the look of its address: a local file
 * has to pass the sandbox check first, and anything else is shared as text.
 */
import { getStringAsync } from 'expo-clipboard';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { shareFile } from '@/kernel/platform/share-file';
import { copyText } from '@/kernel/ui/share/clipboard';
import { openShareSheet } from '@/kernel/ui/share/share-sheet';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import { givenText } from './given-text';
import { resolveSandboxPath } from './sandbox-path';

const NO_CLIPBOARD = { ok: false, reason: 'clipboard_unavailable' };
const NO_SHARE = { ok: false, reason: 'share_unavailable' };

export function registerClipboardAndShareCapabilities(): void {
  registerCapability({
    id: 'system.clipboard.get',
    tier: 1,
    uses: 'clipboard',
    label: '读取剪贴板',
    handler: () =>
      getStringAsync().then(
        (text) => ({ ok: true, text }),
        () => NO_CLIPBOARD,
      ),
  });
  registerCapability({
    id: 'system.clipboard.set',
    tier: 1,
    needsFront: true,
    label: '写入剪贴板',
    handler: async ({ text }) => ((await copyText(givenText(text))) ? { ok: true } : NO_CLIPBOARD),
  });
  registerCapability({
    id: 'system.share.open',
    tier: 0,
    interrupts: true,
    label: '系统分享',
    handler: ({ url, title }, { appId }) => {
      const address = givenText(url).trim();
      return /^(?:file:|\/)/i.test(address)
        ? shareOwnFile(address, givenText(title), appId)
        : shareWords(address, givenText(title));
    },
  });
}

async function shareWords(address: string, title: string): Promise<object> {
  // The title becomes the message only where the page gave no address.
  const message = address || title;
  if (!message) return NO_SHARE;
  const outcome = await openShareSheet({ title, message });
  // Any outcome but "failed" counts as shared. After a failure the words are copied instead, and
  // the page is told so by `fallback`.
  if (outcome !== 'failed') return { ok: true };
  return (await copyText(message)) ? { ok: true, fallback: 'copied_to_clipboard' } : NO_SHARE;
}

/** Only what the app may read: a page must not hand out the files of others. */
async function shareOwnFile(location: string, name: string, appId?: string): Promise<object> {
  const files = safeRequire('expo-file-system/legacy');
  if (!files) return NO_SHARE;
  // App files lie in one folder per workspace bucket, so the bucket must be settled before the
  // path is resolved.
  await settledWorkspaceBucket();
  const place = resolveSandboxPath(location, appId, files, 'read');
  if (!place.ok) return place;
  return (await shareFile({ uri: place.path, name })) ? { ok: true } : NO_SHARE;
}
