import type { DocumentPickerOptions } from 'expo-document-picker';
import type { ImagePickerOptions, MediaType } from 'expo-image-picker';
import { safeRequire } from './optional-modules';
import { type FilePick, type PickRequest, readPick } from './picked-file';

const UNAVAILABLE: FilePick = { ok: false, reason: 'unavailable' };

/** Lets the user choose files, or take a photo. The device's permission is asked for where one is needed. */
export async function pickFile(request: PickRequest): Promise<FilePick> {
  try {
    return await (request.from === 'documents' ? pickDocument(request) : pickMedia(request));
  } catch {
    return UNAVAILABLE;
  }
}

async function pickDocument({ accept, multiple, base64, from }: PickRequest): Promise<FilePick> {
  const picker = safeRequire('expo-document-picker');
  if (!picker) return UNAVAILABLE;
  const options: DocumentPickerOptions = {
    type: accept?.split(',').map((type) => type.trim()) ?? '*/*',
    multiple,
    base64,
    // The file itself can be read for a moment only.
    copyToCacheDirectory: true,
  };
  return readPick((await picker.getDocumentAsync(options)).assets, from);
}

async function pickMedia(request: PickRequest): Promise<FilePick> {
  const picker = safeRequire('expo-image-picker');
  if (!picker) return UNAVAILABLE;
  const camera = request.from === 'camera';
  const { status } = await (camera
    ? picker.requestCameraPermissionsAsync()
    : picker.requestMediaLibraryPermissionsAsync());
  if (status !== 'granted') return { ok: false, reason: 'denied' };

  // Each one named: the native side takes no missing value for its own default.
  const options: ImagePickerOptions = {
    mediaTypes: mediaTypesOf(request.accept),
    quality: request.quality ?? 0.9,
    allowsEditing: request.allowsEditing ?? false,
    base64: request.base64 ?? false,
    allowsMultipleSelection: request.multiple ?? false,
  };
  const open = camera ? picker.launchCameraAsync : picker.launchImageLibraryAsync;
  return readPick((await open(options)).assets, request.from);
}

/** The library tells photos from videos, and nothing finer. */
function mediaTypesOf(accept = 'image/*'): MediaType[] {
  const types: MediaType[] = [];
  if (/image\/|\*\/\*/.test(accept)) types.push('images');
  if (/video\/|\*\/\*/.test(accept)) types.push('videos');
  return types.length > 0 ? types : ['images'];
}
