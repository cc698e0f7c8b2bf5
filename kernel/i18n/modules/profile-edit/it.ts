/*
 * Italian texts for editing the profile, signing out and deleting the account, in the informal
 * `tu` form. Sentences that depend on a number or a list are built by functions, the rest are
 * fixed strings. Elisions such as `d’ordine` use the typographic apostrophe, which does not close
 * a single-quoted string.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_EDIT_TEXTS } from './en';

/**
 * The English texts set the shape, and through it the types of `list` and `count`, which are not
 * annotated below.
 */
export const profileEdit: TextsOf<typeof PROFILE_EDIT_TEXTS> = {
  entryTitle: 'Modifica profilo',
  entryHint: 'Il tuo nome, la foto e la bio',
  membershipHint: 'Cosa offre ogni piano e quando si rinnova il tuo',
  storeTitle: 'Store e acquisti',
  dangerTitle: 'Sicurezza dell’account',
  dangerCaption: 'Esci o elimina il tuo account. L’eliminazione è definitiva.',
  deleteClearsLocal:
    'Si eliminano anche le bozze di feedback, i numeri d’ordine, le ricerche recenti e gli elementi salvati su questo dispositivo. Annota i numeri d’ordine che ti servono ancora.',
  // The colon lets the singular `si elimina` stand before a list of any length; without it the
  // verb would have to agree with the items.
  deleteClearsThese: (list) => `Da questo dispositivo si elimina anche: ${list}.`,
  // The text goes on after `list` with a full stop and a second sentence, so `list` must be a
  // fragment without closing punctuation.
  signOutKeepsThese: (list) =>
    `Su questo dispositivo resta: ${list}. Accedi di nuovo per ritrovare tutto.`,
  // For 1 the article alone is enough; 2 gives `Copia prima i 2 numeri d’ordine`.
  deleteTakeOrders: (count) =>
    count === 1 ? 'Copia prima il numero d’ordine' : `Copia prima i ${count} numeri d’ordine`,
  shelfDraft: '1 feedback non inviato',
  // `feedback` does not change in the plural, so only `riferimento` becomes `riferimenti`.
  shelfRefs: (count) =>
    count === 1 ? '1 riferimento di feedback' : `${count} riferimenti di feedback`,
  shelfOrders: (count) => (count === 1 ? '1 numero d’ordine' : `${count} numeri d’ordine`),
  shelfTerms: (count) => (count === 1 ? '1 ricerca recente' : `${count} ricerche recenti`),
  // A single item is one kind or the other, so `o`; the plural counts likes and followed profiles
  // together, so `e`.
  shelfTaps: (count) =>
    count === 1 ? '1 “Mi piace” o profilo seguito' : `${count} “Mi piace” e profili seguiti`,
  shelfReads: (count) => (count === 1 ? '1 segno di lettura' : `${count} segni di lettura`),
  deleteDone: 'Il tuo account è stato eliminato. Grazie per essere stato con noi.',
  deleteHolding: 'Eliminazione del tuo account in corso',
  nameLabel: 'Nome visualizzato',
  namePlaceholder: 'Come vuoi che ti chiamiamo?',
  nameHint: 'Appare nel tuo profilo e sulle tue creazioni',
  bioLabel: 'Bio',
  bioPlaceholder: 'Una frase su di te',
  bioHint: 'Appare nel tuo profilo',
  // Expects the characters beyond the limit, not the total length: 7 gives `ha 7 caratteri di
  // troppo`.
  bioTooLong: (count) =>
    count === 1
      ? 'La tua bio ha 1 carattere di troppo'
      : `La tua bio ha ${count} caratteri di troppo`,
  // Expects the characters still free; 0 takes the plural, `0 caratteri rimasti`.
  bioLeft: (count) => (count === 1 ? '1 carattere rimasto' : `${count} caratteri rimasti`),
  bioRefused: 'Questa bio non si può usare. Prova con altre parole.',
  save: 'Salva',
  saving: 'Salvataggio…',
  saved: 'Profilo aggiornato',
  needName: 'Inserisci prima un nome',
  nameRefused: 'Questo nome non è disponibile. Provane un altro.',
  // The same excess as in `bioTooLong`, without naming the field.
  nameTooLong: (count) => (count === 1 ? '1 carattere di troppo' : `${count} caratteri di troppo`),
  nameLeft: (count) => (count === 1 ? '1 carattere rimasto' : `${count} caratteri rimasti`),
  resumedHint: 'È il nome che stavi scrivendo l’ultima volta. Salva per tenerlo.',
  resumedDrop: 'Usa il mio nome attuale',
  resumedDropped: 'Il tuo nome attuale è tornato',
  refused: 'Salvataggio non riuscito. Riprova tra poco.',
  refusedNeedSignIn: 'La sessione è scaduta. Accedi di nuovo per salvare.',
  savedNotYours: 'Il nome è stato salvato sull’account usato in precedenza',
  contactLabel: 'Email di accesso',
  contactHint: 'Per accedere e recuperare il tuo account. Tocca per copiarla.',
  contactCopy: 'Copia email',
  contactCopied: 'Email copiata',
  signInFirst: 'Accedi per modificare il profilo',
  savedAlready: 'Il tuo nome è già aggiornato',
  avatarLabel: 'Foto del profilo',
  avatarUpload: 'Aggiungi foto',
  avatarChange: 'Cambia foto',
  avatarPickHint: 'Scegline una dalla galleria',
  avatarRemove: 'Rimuovi foto',
  avatarPickFailed: 'Questa immagine non si può usare. Provane un’altra.',
  avatarUpdated: 'Foto del profilo aggiornata',
  avatarRemoved: 'Foto del profilo rimossa',
  avatarPickDenied: 'Consenti prima l’accesso alle tue foto',
  deleteNoteOrders: 'Annota i numeri d’ordine che ti servono ancora.',
};
