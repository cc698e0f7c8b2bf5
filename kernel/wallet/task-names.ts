import { TASK_NAMES_TEXTS } from '@/kernel/i18n/english/task-names';
import { normalizeSupportedLocale } from '@/kernel/i18n/locale';
import { textsIn } from '@/kernel/i18n/texts';

interface NamedTask {
  taskType: string;
  displayNameZh?: string;
  displayNameEn?: string;
}

/** What users call a task: by our own name where we have one, else by the server's. */
export function resolveTaskDisplayName(task: NamedTask, locale?: string): string {
  const { taskType, displayNameZh, displayNameEn } = task;
  const code = normalizeSupportedLocale(locale);
  const ownNames: Readonly<Record<string, string>> = textsIn(code, TASK_NAMES_TEXTS);
  if (Object.hasOwn(ownNames, taskType)) return ownNames[taskType] ?? taskType;
  const names = code.startsWith('zh')
    ? [displayNameZh, displayNameEn]
    : [displayNameEn, displayNameZh];
  return names.find(Boolean) ?? taskType;
}
