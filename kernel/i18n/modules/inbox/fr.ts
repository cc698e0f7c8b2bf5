/*
 * French texts for an inbox: unread counts, filters, refresh results, read and unread marking with
 * undo, and search. Fixed wording is a string, sometimes with a slot such as {count} or {q};
 * wording that must agree with a number is a function that picks singular or plural.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { INBOX_TEXTS } from './en';

export const inbox: TextsOf<typeof INBOX_TEXTS> = {
  // French uses the singular for 0 as well as 1, hence the test below 2: 0 gives "0 non lu", 2
  // gives "2 non lus".
  unreadCount: (count) => (count < 2 ? `${count} non lu` : `${count} non lus`),
  // The label goes in unchanged after "dans", so it must read well without an article.
  filterEmptyTitle: (label) => `Rien de nouveau dans ${label}`,
  filterEmptyBody: 'Il y a du nouveau ailleurs\u00a0: revenez à tous les messages.',
  viewAll: 'Tout voir',
  unread: 'Non lus',
  unreadEmptyTitle: 'Tout est lu',
  unreadEmptyBody: 'Tous les messages sont lus. Retrouvez les anciens dans «\u00a0Tout\u00a0».',
  caughtUp: 'Tout est lu',
  // Both the adjective and the noun phrase sit inside the branches, so each number yields a whole
  // sentence.
  unreadFound: (count) =>
    count < 2 ? `${count} non lu dans ces résultats` : `${count} non lus dans ces résultats`,
  caughtUpFound: 'Tous ces résultats sont lus',
  messageCount: (count) => (count < 2 ? `${count} message` : `${count} messages`),
  more: 'Afficher {count} de plus',
  fold: 'Réduire',
  refresh: 'Actualiser les messages',
  refreshing: 'Actualisation',
  refreshFailed: 'Messages inaccessibles pour le moment. Réessayez dans un instant',
  // With 1 this gives "1 nouveau message"; with 3, "3 nouveaux messages", since the adjective
  // changes too.
  refreshedNew: (count) => (count < 2 ? `${count} nouveau message` : `${count} nouveaux messages`),
  refreshedNone: 'Vos messages sont à jour',
  goJob: 'Voir la création',
  goApp: 'Ouvrir l’app',
  goRoute: 'Y aller',
  markAllIn: (label) => `Tout marquer comme lu (${label})`,
  markedRead: (count) =>
    count < 2 ? `${count} message marqué comme lu` : `${count} messages marqués comme lus`,
  markUnread: 'Marquer comme non lu',
  markedUnread: 'Marqué comme non lu',
  undo: 'Annuler',
  markedUnreadCount: (count) =>
    count < 2 ? `${count} message de nouveau non lu` : `${count} messages de nouveau non lus`,
  undoNotYours: 'Ces messages appartiennent au compte précédent et ne sont plus dans cette boîte',
  inboxEmptyTitle: 'Pas encore de messages',
  inboxEmptyBody: 'Les nouvelles de vos créations et de vos abonnés apparaîtront ici.',
  placeholder: 'Rechercher dans vos messages',
  emptyTitle: 'Aucun message ne correspond',
  emptyBody:
    'Rien ne correspond à «\u00a0{q}\u00a0». Essayez d’autres mots ou effacez la recherche.',
  emptyAction: 'Effacer la recherche',
  emptySearchAll: 'Rechercher «\u00a0{q}\u00a0» partout',
  // Unlike the other counts, this tests for exactly 1, because that branch drops the number
  // altogether.
  markAllFound: (count) =>
    count === 1 ? 'Marquer le résultat comme lu' : `Marquer les ${count} résultats comme lus`,
  recentTitle: 'Recherches récentes',
  recentClear: 'Effacer',
};
