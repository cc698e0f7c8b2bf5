import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import type { JsonRecord } from '@/kernel/net/values';
import type { OptionalModules } from '@/kernel/platform/optional-module-types';
import { safeRequire } from '@/kernel/platform/optional-modules';
import { shareFile } from '@/kernel/platform/share-file';
import { takeFile } from '@/kernel/platform/take-file';
import { stageIsFree } from '@/kernel/stage/stage';
import { settledWorkspaceBucket } from '@/kernel/workspace/bucket';
import { registerCapability } from './capability-registry';
import type { CapabilityContext } from './capability-types';
import { givenText } from './given-text';
import { isWebAddress } from './outside-address';
import { resolveSandboxPath } from './sandbox-path';

type FileSystem = OptionalModules['expo-file-system/legacy'];

const DATA_HEADER = /^data:image\/[^;,]+;base64,/i;

export function registerSaveImageCapability(): void {
  registerCapability({
    id: 'system.media.saveImageToPhotos',
    tier: 2,
    permissions: ['mediaLibrary'],
    label: '保存图片到相册',
    handler: async (payload, context) => {
      if (!payload.url && !payload.base64) return refuse('missing_image_source');
      const files = safeRequire('expo-file-system/legacy');
      if (!files) return refuse('file_system_unavailable');
      try {
        const image = await placeImage(files, payload, context);
        if (await saveToLibrary(image)) return { ok: true, savedVia: 'media_library' };
        const name = getSystemCapText('saveImage');
        // The image may have taken its time, and its user may be typing into a sheet by now.
        return stageIsFree() && (await shareFile({ uri: image, name, mime: 'image/png' }))
          ? { ok: true, savedVia: 'sharing_dialog' }
          : refuse('save_to_library_unavailable');
      } catch (error) {
        return refuse((error instanceof Error && error.message) || 'save_failed');
      }
    },
  });
}

/** Where the image lies on the device. */
async function placeImage(
  files: FileSystem,
  { url, base64 }: JsonRecord,
  { appId }: CapabilityContext,
): Promise<string> {
  const address = givenText(url).trim();
  if (isWebAddress(address)) {
    const taken = await takeFile({
      url: address,
      to: `${files.cacheDirectory}save_${Date.now()}.png`,
    });
    if (!taken.ok) throw new Error(taken.reason ?? '');
    // The file then holds the server's error message, not an image.
    if (taken.status >= 400) throw new Error(`http_${taken.status}`);
    return taken.uri;
  }
  if (base64) {
    const path = `${files.cacheDirectory}base64_${Date.now()}.png`;
    const data = givenText(base64).replace(DATA_HEADER, '');
    await files.writeAsStringAsync(path, data, { encoding: 'base64' });
    return path;
  }
  // Any other address must be a file that the page may read: otherwise it could export Orvanta's own files.
  await settledWorkspaceBucket();
  const place = resolveSandboxPath(address, appId, files, 'read');
  if (!place.ok) throw new Error(place.reason);
  return place.path;
}

/** False where the user or the phone does not let it. */
async function saveToLibrary(image: string): Promise<boolean> {
  try {
    const library = safeRequire('expo-media-library/legacy');
    if (!library) return false;
    const { status } = await library.requestPermissionsAsync(true, ['photo']);
    if (status !== 'granted') return false;
    await library.saveToLibraryAsync(image);
    return true;
  } catch {
    return false;
  }
}

function refuse(reason: string) {
  return { ok: false, reason };
}
