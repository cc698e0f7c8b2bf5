// Nothing to do on a phone: its back key closes what lies over a page by itself.

export function catchBrowserBack(_close: () => boolean): () => void {
  return () => undefined;
}

export function coverPage(): void {}
