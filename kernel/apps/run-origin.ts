let origin = '/';

/** Remembers where the run screen goes back to. One app opened from another leaves that as it is. */
export function setRunOrigin(path: string | null | undefined): void {
  if (path && !/^\/run(?:[/?#]|$)/.test(path)) origin = path;
}

export function getRunOrigin(): string {
  return origin;
}
