import { normalizeR2CdnUrl } from '@/kernel/env/asset-url';
import { buildSettings } from '@/kernel/env/build-settings';

/** The public image services that covers come from; both scale a picture by its query. */
const PHOTO_CDN_HOST = buildSettings.photoCdnHost;
const IMAGE_CDN_DOMAIN = process.env.EXPO_PUBLIC_IMAGE_CDN_DOMAIN || 'fastly.net';

const LOCAL = /^(data|file|blob):/;
const FULL_SIZE_FROM = 360;

/** The address the picture is loaded from: on our CDN, and no larger than its box needs. */
export function resolveImageAddress(
  uri: string | null | undefined,
  width: number,
  fill: boolean,
): string | null {
  const address = remoteAddress(uri);
  if (!address) return null;
  if (LOCAL.test(address) || fill || width >= FULL_SIZE_FROM) return address;
  return withSizeHint(address, hintPx(width));
}

/** An address that can be fetched ahead; what is on the device already cannot. */
export function prefetchAddress(uri: string | null | undefined): string | null {
  const address = remoteAddress(uri);
  return address && !LOCAL.test(address) ? address : null;
}

function remoteAddress(uri: string | null | undefined): string | null {
  const text = uri?.trim();
  return (text && normalizeR2CdnUrl(text)) || null;
}

function hintPx(width: number): number {
  return Math.min(320, Math.max(80, Math.round(2 * (width > 0 ? width : 72))));
}

function withSizeHint(address: string, px: number): string {
  if (address.includes(PHOTO_CDN_HOST)) {
    if (!address.includes('w=')) return joinQuery(address, `w=${px}&q=75&auto=format`);
    return address.replace(/w=\d+/, `w=${px}`).replace(/q=\d+/, 'q=75');
  }
  if (address.includes('/generated/') || !address.includes(IMAGE_CDN_DOMAIN)) return address;
  if (address.includes('width=') || address.includes('w=')) return address;
  return joinQuery(address, `width=${px}&quality=75&format=auto`);
}

function joinQuery(address: string, query: string): string {
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}
