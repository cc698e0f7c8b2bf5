/*
 * Supplies the Turkish wording for searching one's own publications, with a way out when nothing
 * matches.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PUBLISH_SEARCH_TEXTS } from './en';

/**
 * The separate words ile and ara follow {q}, so no suffix has to harmonise with whatever query is
 * put there.
 */
export const publishSearch: TextsOf<typeof PUBLISH_SEARCH_TEXTS> = {
  placeholder: 'Yayınlarında ara',
  emptyTitle: 'Burada eşleşen bir şey yok',
  emptyBody:
    'Yayınladıkların arasında “{q}” ile eşleşen yok. Başka kelimeler dene veya hepsini görmek için aramayı temizle.',
  emptyAction: 'Aramayı temizle',
  emptySearchAll: 'Her yerde “{q}” ara',
  recentTitle: 'Son aramalar',
  recentClear: 'Temizle',
  all: 'Tümü',
  queued: 'Yakında yayında',
  live: 'Yayında',
  shelved: 'Kaldırılanlar',
  refresh: 'Yenile',
  refreshing: 'Yenileniyor',
};
