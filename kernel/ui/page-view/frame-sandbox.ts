/** Without "allow-same-origin": a page must not reach what the app keeps in this browser. */
const SANDBOX = 'allow-scripts allow-forms allow-modals allow-downloads allow-popups';

/**
 * In Firefox, the one browser without a vendor, a window that a page has opened could lead the app's own elsewhere. There
 * it has to stay in the page's sandbox, where nobody can sign in, or the app opens it in the page's place.
 */
export function isAppToOpenTabs(): boolean {
  return navigator.vendor === '';
}

export function frameSandbox(): string {
  return isAppToOpenTabs() ? SANDBOX : `${SANDBOX} allow-popups-to-escape-sandbox`;
}
