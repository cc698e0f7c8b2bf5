/*
 * Swedish texts for an inbox, covering unread counts, filters, refreshing, marking with undo, and
 * search. Functions return the wording that depends on a count or a label; the other entries are
 * constant strings, some with {count} or {q} left as literal slots.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from './en';

export const inbox: TextsOf<typeof INBOX_TEXTS> = {
  // The plural covers 0 too: 0 gives "0 olästa", and only 1 gives "1 oläst".
  unreadCount: (count) => (count === 1 ? '1 oläst' : `${count} olästa`),
  filterEmptyTitle: (label) => `Inget nytt i ${label}`,
  filterEmptyBody: 'Det har hänt saker i andra kategorier. Gå tillbaka till alla.',
  viewAll: 'Visa alla',
  unread: 'Olästa',
  unreadEmptyTitle: 'Allt är läst',
  unreadEmptyBody: 'Alla meddelanden är lästa. Tidigare hittar du under ”Alla”.',
  caughtUp: 'Allt är läst',
  unreadFound: (count) =>
    count === 1 ? '1 oläst i de här träffarna' : `${count} olästa i de här träffarna`,
  caughtUpFound: 'Alla träffar är lästa',
  // The noun takes -n in the plural, so 1 gives "1 meddelande" and 2 gives "2 meddelanden".
  messageCount: (count) => (count === 1 ? '1 meddelande' : `${count} meddelanden`),
  more: 'Visa {count} till',
  fold: 'Visa färre',
  refresh: 'Uppdatera meddelanden',
  refreshing: 'Uppdaterar',
  refreshFailed: 'Det gick inte att nå dina meddelanden. Försök igen om en stund',
  refreshedNew: (count) => (count === 1 ? '1 nytt meddelande' : `${count} nya meddelanden`),
  refreshedNone: 'Dina meddelanden är uppdaterade',
  goJob: 'Visa uppgift',
  goApp: 'Öppna appen',
  goRoute: 'Ta mig dit',
  markAllIn: (label) => `Markera ${label} som läst`,
  // The participle agrees as well: "markerat som läst" for 1, "markerade som lästa" for other
  // counts.
  markedRead: (count) =>
    count === 1 ? '1 meddelande markerat som läst' : `${count} meddelanden markerade som lästa`,
  markUnread: 'Markera som oläst',
  markedUnread: 'Markerat som oläst',
  undo: 'Ångra',
  // Counterpart of markedUnread for when the number is shown; markedUnread names no number and
  // needs no branch.
  markedUnreadCount: (count) =>
    count === 1 ? '1 meddelande är oläst igen' : `${count} meddelanden är olästa igen`,
  undoNotYours: 'De meddelandena hör till det tidigare kontot och finns inte kvar här',
  inboxEmptyTitle: 'Inga meddelanden än',
  inboxEmptyBody: 'Nyheter om dina verk och människorna kring dem visas här.',
  placeholder: 'Sök bland dina meddelanden',
  emptyTitle: 'Inget meddelande matchar ordet',
  emptyBody: 'Inget här matchar ”{q}”. Prova andra ord eller rensa sökningen.',
  emptyAction: 'Rensa sökning',
  emptySearchAll: 'Sök överallt efter ”{q}”',
  // The counted word is "träff", a search hit, rather than a message, matching unreadFound.
  markAllFound: (count) =>
    count === 1 ? 'Markera 1 träff som läst' : `Markera ${count} träffar som lästa`,
  recentTitle: 'Senaste sökningar',
  recentClear: 'Rensa',
};
