import { isFastAuditOrbit } from '@/kernel/env/app-env';
import { isDefaultHidden, isProdDefaultOn, type ModuleId } from './module-ids';

/** What the server switches; the rest keeps its default. */
export type ModuleRemote = Partial<Record<ModuleId, boolean>>;

/** An audit build shows these only when the server says so. */
const HELD_IN_AUDIT: ReadonlySet<string> = new Set<ModuleId>(['market.entry', 'home.chApps']);

export function isModuleOnNow(id: ModuleId, remote: ModuleRemote | null): boolean {
  const switched = remote?.[id];
  if (isDefaultHidden(id)) return switched === true;
  if (!isFastAuditOrbit()) return switched ?? true;
  if (HELD_IN_AUDIT.has(id)) return switched === true;
  return switched ?? isProdDefaultOn(id);
}

/** For answers of the server that are not in force yet. @public */
export function resolveModuleOn(question: { id: ModuleId; remote: ModuleRemote | null }): boolean {
  return isModuleOnNow(question.id, question.remote);
}
