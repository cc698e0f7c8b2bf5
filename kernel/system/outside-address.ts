/** What would run as code of the app, or open its own files. */
const INSIDE = /^(?:javascript|data|file|content|blob|about):/i;

/** Whether the address is on the web. Any other address could name one of Orvanta's own files. */
export function isWebAddress(address: string): boolean {
  return /^https?:\/\/[^/?#\\]/i.test(address.trim());
}

/** Whether a page may have the system open it: the web, a call, a message, another app. */
export function leadsOutside(address: string): boolean {
  // Browsers overlook these characters wherever they stand.
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for.
  const plain = address.replace(/[\u0000-\u0020]/g, '');
  return /^[a-z][a-z0-9+.-]*:/i.test(plain) && !INSIDE.test(plain);
}
