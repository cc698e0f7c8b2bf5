import { asText } from '@/kernel/net/values';

export type FileSource = 'camera' | 'library' | 'documents';

export interface PickRequest {
  from: FileSource;
  /** The types that may be picked, as a file input takes them: "image/*,video/*". */
  accept?: string;
  multiple?: boolean;
  /** Of a photo, from 0 to 1. */
  quality?: number;
  allowsEditing?: boolean;
  /** Hands over what is in it too, without a header. */
  base64?: boolean;
}

/** With all that the device's own picker tells of it. */
export interface PickedFile {
  uri: string;
  /** Never empty. */
  name: string;
  /** Empty when nobody knows it. */
  mime: string;
  [detail: string]: unknown;
}

export type FilePick =
  { ok: true; files: PickedFile[] } | { ok: false; reason: 'cancelled' | 'denied' | 'unavailable' };

/** The pickers describe a file each in its own way. */
interface PickedAsset {
  uri: string;
  fileName?: string | null;
  name?: string;
  mimeType?: string;
}

const FALLBACK_NAMES: Record<FileSource, string> = {
  camera: 'camera',
  library: 'gallery',
  documents: 'file',
};

/** Without a usable file nothing was picked. */
export function readPick(
  assets: readonly PickedAsset[] | null | undefined,
  from: FileSource,
): FilePick {
  const files = (assets ?? []).flatMap((asset) => {
    const uri = asText(asset.uri);
    if (uri === null) return [];
    const name =
      asText(asset.fileName) ??
      asText(asset.name) ??
      asText(uri.split('/').at(-1)) ??
      FALLBACK_NAMES[from];
    return [{ ...asset, uri, name, mime: asText(asset.mimeType) ?? '' }];
  });
  return files.length > 0 ? { ok: true, files } : { ok: false, reason: 'cancelled' };
}
