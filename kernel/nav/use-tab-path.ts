import { useState } from 'react';
import { useAppPathname } from './route-hooks';
import { tabRouteForPath } from './tab-table';

/** The address of the tab that shows, or lies beneath: what opens over the tabs must not change their look. */
export function useTabPath(): string {
  const path = useAppPathname();
  const [tabPath, setTabPath] = useState(path);
  if (path !== tabPath && tabRouteForPath(path) !== null) setTabPath(path);
  return tabPath;
}

/** The ground of Wonder, which is dark in every theme. */
export const WONDER_NIGHT = '#0A0B12';

export function useOnWonder(): boolean {
  return isWonderPath(useTabPath());
}

export function isWonderPath(path: string): boolean {
  return path.startsWith('/wonder');
}
