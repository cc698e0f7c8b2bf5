// A phone's back key reaches what lies over a page by itself.

export function catchBrowserBack(_close: () => boolean): () => void {
  return () => undefined;
}

export function coverPage(): void {}
