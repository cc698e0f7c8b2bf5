/*
 * Lets a page take a photo, choose from the library or choose documents. Each request is turned
 * into options for the one file picker, and its result is turned into either a list of assets or a
 * reason that the page can act on.
 */
import type { JsonRecord } from '@/kernel/net/values';
import { pickFile } from '@/kernel/platform/pick-file';
import type { FilePick, FileSource } from '@/kernel/platform/picked-file';
import { registerCapability } from './capability-registry';

export function registerMediaPickerCapabilities(): void {
  registerCapability({
    id: 'system.camera.pick',
    tier: 2,
    permissions: ['camera'],
    interrupts: true,
    label: '拍照',
    handler: (payload) => pickMedia(payload, 'camera'),
  });
  registerCapability({
    id: 'system.gallery.pick',
    tier: 2,
    permissions: ['mediaLibrary'],
    interrupts: true,
    label: '选择照片',
    handler: (payload) => pickMedia(payload, 'library'),
  });
  registerCapability({
    id: 'system.document.pick',
    tier: 1,
    interrupts: true,
    label: '选择文件',
    handler: async ({ type, multiple }) => {
      // One type and a list both work: "image/png" stays as it is, two types are joined by a
      // comma, and no type accepts every file.
      const accept = [type ?? '*/*'].flat().join();
      const pick = await pickFile({ from: 'documents', accept, multiple: multiple === true });
      return answer(pick, 'document_picker_unavailable');
    },
  });
}

async function pickMedia(payload: JsonRecord, from: FileSource): Promise<object> {
  // The flags count only when they are exactly true, so the text "true" leaves them off. The
  // camera gives one file even if several are asked for.
  const pick = await pickFile({
    from,
    accept: acceptOf(payload.mediaTypes ?? 'images'),
    quality: Number(payload.quality ?? 0.8),
    allowsEditing: payload.allowsEditing === true,
    base64: payload.base64 === true,
    multiple: from === 'library' && payload.multiple === true,
  });
  return answer(pick, from === 'camera' ? 'camera_unavailable' : 'gallery_unavailable');
}

function answer(pick: FilePick, unavailable: string): object {
  if (pick.ok) return { ok: true, assets: pick.files };
  const reasons = { cancelled: 'cancelled', denied: 'permission_denied', unavailable };
  // Only "unavailable" differs by source, and the caller supplies its wording.
  return { ok: false, reason: reasons[pick.reason] };
}

/** Pages name "images", "videos", a list of both, or "all". */
function acceptOf(mediaTypes: unknown): string {
  // A list becomes one text, so ["images", "videos"] holds both words and accepts both. An unknown
  // word ends up as images.
  const words = String(mediaTypes).toLowerCase();
  if (words.includes('all')) return 'image/*,video/*';
  if (!words.includes('video')) return 'image/*';
  return words.includes('image') ? 'image/*,video/*' : 'video/*';
}
