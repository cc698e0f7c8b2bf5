/**
 * Gives a colour a new opacity by rewriting it as an rgba string. Hex, rgb and rgba are each read
 * into three channels, and text that none of these readers matches yields no channels.
 */
const NUMBER = '\\s*([\\d.]+)\\s*';
const RGB = new RegExp(`^rgb\\(${NUMBER},${NUMBER},${NUMBER}\\)$`, 'i');
const RGBA = new RegExp(`^rgba\\(${NUMBER},${NUMBER},${NUMBER},${NUMBER}\\)$`, 'i');

/** The colour with its opacity replaced; a colour it cannot read comes back as it was. */
export function colorAlpha(color: string, alpha?: number): string {
  const text = color.trim();
  const channels = hexChannels(text) ?? (RGB.exec(text) ?? RGBA.exec(text))?.slice(1, 4);
  return channels ? `rgba(${channels.join(',')},${clampAlpha(alpha)})` : color;
}

function clampAlpha(alpha: number | undefined): number {
  // A missing, NaN or infinite alpha counts as 0, fully transparent.
  return Number.isFinite(alpha) ? Math.min(1, Math.max(0, alpha as number)) : 0;
}

function hexChannels(text: string): number[] | null {
  if (!text.startsWith('#')) return null;
  const digits = text.slice(1);
  // Short hex doubles each digit: f80 becomes ff8800.
  const long = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  if (long.length !== 6) return null;
  const channels = [0, 2, 4].map((at) => Number.parseInt(long.slice(at, at + 2), 16));
  return channels.some(Number.isNaN) ? null : channels;
}
