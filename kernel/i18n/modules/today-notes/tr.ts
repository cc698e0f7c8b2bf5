/*
 * Holds the Turkish wording for note search, list controls, AI labels and save errors, keyed by
 * the English definition's type.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { TODAY_NOTES_TEXTS } from './en';

/**
 * Turkish suffixes change with the word they join, so the query is followed by the separate word
 * “ile” and no ending has to fit {q}. Nouns stay singular after a number, which lets “{count} tane
 * daha göster” work for 1 as well as 5.
 */
export const todayNotes: TextsOf<typeof TODAY_NOTES_TEXTS> = {
  search: {
    placeholder: 'Notlarında ara',
    emptyTitle: 'Eşleşen not yok',
    emptyBody: '“{q}” ile eşleşen bir şey yok. Başka kelimeler dene ya da aramayı temizle.',
    emptyAction: 'Aramayı temizle',
    emptySearchAll: 'Her yerde “{q}” ara',
    recentTitle: 'Son aramalar',
    recentClear: 'Temizle',
  },
  listMore: '{count} tane daha göster',
  listFold: 'Daralt',
  removeTag: 'Etiketi kaldır',
  highlights: '{name} · Öne çıkanlar',
  keyNote: 'Yapay zekânın önemli notu',
  aiSuggestions: 'Yapay zekâ önerileri',
  noteChatAiTitle: 'Not sohbeti · Yapay zekâ önerileri',
  categories: {
    ideas: 'Fikir',
    analysis: 'Analiz',
    coding: 'Kod',
    writing: 'Yazı',
    tasks: 'Görev',
    reads: 'Okuma',
  },
  chatHint: 'Fikir, özet ya da sıradaki adımı sor.',
  tooLong: {
    note: 'Kaydedilemedi: Bir not en fazla {most} karakter olabilir',
    task: 'Kaydedilemedi: Bir iş en fazla {most} karakter olabilir',
    title: 'Kaydedilemedi: Başlık en fazla {most} karakter olabilir',
  },
};
