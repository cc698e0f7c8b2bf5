/*
 * Russian wording for the share feature: outcome toasts, dialog titles and the default report
 * title.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHARE_TEXTS } from './en';

/**
 * The dialog titles put {name} after a colon so that the inserted name can stay in its base form;
 * directly after "Поделиться" it would need the instrumental case. "Также" marks the Success texts
 * and is absent from the Fallback ones.
 */
export const share: TextsOf<typeof SHARE_TEXTS> = {
  successToast: 'Также скопировано в буфер обмена',
  fallbackToast: 'Скопировано в буфер обмена',
  failedToast: 'Не удалось ни поделиться, ни скопировать. Попробуйте ещё раз',
  defaultReportTitle: 'Аналитический отчёт',
  exportReportDialog: 'Поделиться отчётом',
  reportShareSuccess: 'Отчёт также скопирован, можно вставить',
  reportShareFallback: 'Отчёт скопирован, можно вставить',
  shareAppDialog: 'Поделиться: {name}',
  shareAppSuccess: 'Данные приложения также скопированы, можно вставить',
  shareAppFallback: 'Данные приложения скопированы, можно вставить',
  shareWorkDialog: 'Поделиться: {name}',
  shareWorkSuccess: 'Текст и ссылка также скопированы, можно вставить',
  shareWorkFallback: 'Текст и ссылка скопированы, можно вставить',
};
