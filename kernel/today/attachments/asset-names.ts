import { cutText } from '@/kernel/i18n/cut-text';
import { utf8Size } from '@/kernel/net/utf8-size';
import { asText } from '@/kernel/net/values';

/** What is known of a file before it has come. */
export interface AssetHint {
  name?: string;
  mime?: string;
}

export const ASSET_NAME_MAX = 256;
export const ASSET_MIME_MAX = 128;
const FILE_NAME_MAX = 120;
/** What the phone's file system takes, and so many signs surely fit. */
const FILE_NAME_BYTES = 255;
const FILE_NAME_SURE = 80;

export function trimAssetName(text: string): string {
  return cutText(text.trim(), ASSET_NAME_MAX);
}

/** The name of a file by the header "content-disposition". */
export function readAssetName(disposition: string | null, hint: AssetHint = {}): string {
  const encoded = /filename\*=UTF-8''([^;]+)/i.exec(disposition ?? '')?.[1];
  const quoted = /filename="([^"]*)"/i.exec(disposition ?? '')?.[1];
  return (
    trimAssetName(decode(encoded ?? '')) ||
    trimAssetName(quoted ?? '') ||
    trimAssetName(hint.name ?? '')
  );
}

/** The type of a file by the header "content-type". */
export function readAssetMime(contentType: string | null, hint: AssetHint = {}): string {
  const told = contentType?.split(';')[0]?.trim() || hint.mime?.trim() || '';
  return told.toLowerCase().slice(0, ASSET_MIME_MAX);
}

/** A name under which a file can lie in a folder and leads nowhere else; null when nothing of it is left. */
export function safeFileName(name: string): string | null {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: those are what must go.
  const safe = asText(name.replace(/[\\/:*?"<>|%#\u0000-\u001f]/g, '_'));
  if (!safe || /^[.\s]+$/.test(safe)) return null;
  const cut = cutText(safe, FILE_NAME_MAX).trim();
  return utf8Size(cut) > FILE_NAME_BYTES ? cutText(cut, FILE_NAME_SURE).trim() : cut;
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return '';
  }
}
