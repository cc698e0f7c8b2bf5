/*
 * Turkish wording for the create list, with its keys tied to the English table through the type
 * annotation.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CREATE_LIST_TEXTS } from './en';

/**
 * {count} opens the listMore sentence here; 5 gives "5 tane daha göster".
 */
export const createList: TextsOf<typeof CREATE_LIST_TEXTS> = {
  unreadTitle: 'Eserlerin henüz yüklenmedi',
  unreadBody: 'Hepsi yerinde duruyor, bu sefer alınamadı. Tekrar dene.',
  unreadAction: 'Yeniden yükle',
  unstarFailed: 'Yıldız kaldırılamadı. Lütfen tekrar dene',
  unstarUndo: 'Geri al',
  unstarRestored: 'Eski yerine döndü',
  unstarRestoreFailed: 'Geri konamadı. Lütfen tekrar dene',
  rowRetry: 'Yeniden yap',
  rowRetrying: 'Sıraya alınıyor',
  listMore: '{count} tane daha göster',
  listFold: 'Daralt',
};
