/** Opens an address in a new tab. Resolves to whether the browser let it. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    // Such an address would run as code of this page.
    if (new URL(url, location.href).protocol === 'javascript:') return false;
    // "noopener" would hide whether the tab was blocked, so the way back is cut by hand.
    const tab = window.open(url, '_blank');
    if (!tab) return false;
    tab.opener = null;
    return true;
  } catch {
    return false;
  }
}
