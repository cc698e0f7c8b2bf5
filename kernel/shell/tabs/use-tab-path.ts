import { useState } from 'react';
import { useAppPathname } from '@/kernel/nav/route-hooks';
import { tabRouteForPath } from '@/kernel/nav/tab-table';

/** The address of the tab that shows, or lies beneath: what opens over the tabs must not change their look. */
export function useTabPath(): string {
  const path = useAppPathname();
  const [tabPath, setTabPath] = useState(path);
  if (path !== tabPath && tabRouteForPath(path) !== null) setTabPath(path);
  return tabPath;
}

/** Wonder is dark in every theme. */
export function useOnWonder(): boolean {
  return isWonderPath(useTabPath());
}

export function isWonderPath(path: string): boolean {
  return path.startsWith('/wonder');
}
