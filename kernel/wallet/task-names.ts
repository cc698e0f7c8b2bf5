import { normalizeSupportedLocale } from '@/kernel/i18n/locale';

interface NamedTask {
  taskType: string;
  displayNameZh?: string;
  displayNameEn?: string;
}

/** What users call a task. */
export function resolveTaskDisplayName(task: NamedTask, locale?: string): string {
  const { taskType, displayNameZh, displayNameEn } = task;
  const isChinese = normalizeSupportedLocale(locale).startsWith('zh');
  const names = isChinese ? [displayNameZh, displayNameEn] : [displayNameEn, displayNameZh];
  return names.find(Boolean) ?? taskType;
}
