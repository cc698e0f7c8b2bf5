import type { CatalogApp } from '@/kernel/bff/catalog/catalog-app';
import { UNRUNNABLE_PLACEHOLDER_IDS } from './app-aliases';

/** Whether an app of the catalog may be opened. */
export function isRunnable({ appId, availability }: CatalogApp): boolean {
  return availability === 'available' && !UNRUNNABLE_PLACEHOLDER_IDS.has(appId.trim());
}
