/*
 * Builds the unread-count label for a locale from a small table of its own, separate from the full
 * inbox texts. A caller asks inboxCopy for a locale's entry, then calls unreadCount on it with a
 * number.
 */
import { resolveLocaleDict } from '@/kernel/i18n/locale-dict';
import type { WholeLocaleDicts } from '@/kernel/i18n/modules/pick';

export interface InboxCopy {
  unreadCount(count: number): string;
}

/**
 * The French, Portuguese and Swedish entries repeat the wording of the full inbox tables, so
 * change both places together.
 */
const INBOX_DICTS: WholeLocaleDicts<InboxCopy> = {
  en: {
    unreadCount: (count) => `${count} unread`,
  },
  zh: {
    unreadCount: (count) => `${count} 条未读`,
  },
  'zh-Hant': {
    unreadCount: (count) => `${count} 則未讀`,
  },
  de: {
    unreadCount: (count) => `${count} ungelesen`,
  },
  ja: {
    unreadCount: (count) => `未読${count}件`,
  },
  fr: {
    // Zero takes the singular in French, so the split lies below 2 rather than at 1.
    unreadCount: (count) => (count < 2 ? `${count} non lu` : `${count} non lus`),
  },
  es: {
    unreadCount: (count) => `${count} sin leer`,
  },
  ar: {
    unreadCount: (count) => `${count} غير مقروءة`,
  },
  ko: {
    unreadCount: (count) => `읽지 않음 ${count}개`,
  },
  pt: {
    unreadCount: (count) => (count === 1 ? '1 não lida' : `${count} não lidas`),
  },
  it: {
    unreadCount: (count) => `${count} da leggere`,
  },
  nl: {
    unreadCount: (count) => `${count} ongelezen`,
  },
  ru: {
    // Putting the number after a colon avoids choosing among Russian plural forms.
    unreadCount: (count) => `Непрочитанных: ${count}`,
  },
  hi: {
    unreadCount: (count) => `${count} अपठित`,
  },
  sv: {
    unreadCount: (count) => (count === 1 ? '1 oläst' : `${count} olästa`),
  },
  tr: {
    unreadCount: (count) => `${count} okunmamış`,
  },
  id: {
    unreadCount: (count) => `${count} belum dibaca`,
  },
  no: {
    unreadCount: (count) => (count === 1 ? '1 ulest' : `${count} uleste`),
  },
  th: {
    unreadCount: (count) => `ยังไม่ได้อ่าน ${count} รายการ`,
  },
  vi: {
    unreadCount: (count) => `${count} chưa đọc`,
  },
};

export function inboxCopy(locale: string): InboxCopy {
  // The English entry is passed along as a complete InboxCopy.
  return resolveLocaleDict(locale, INBOX_DICTS, INBOX_DICTS.en);
}
