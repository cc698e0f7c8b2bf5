/*
 * French texts for editing the profile, signing out and deleting the account, in the polite `vous`
 * form. Texts that vary with a number or a list are functions; the others are plain strings. The
 * typographic apostrophe ’ does not end a single-quoted string, so it needs no escape.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_EDIT_TEXTS } from './en';

/**
 * Typed by the English texts, which also give the unannotated `list` and `count` their types.
 */
export const profileEdit: TextsOf<typeof PROFILE_EDIT_TEXTS> = {
  entryTitle: 'Modifier le profil',
  entryHint: 'Votre nom, votre photo et votre bio',
  membershipHint: 'Les avantages de chaque formule et la date de renouvellement',
  storeTitle: 'Store et achats',
  dangerTitle: 'Sécurité du compte',
  dangerCaption: 'Déconnectez-vous ou supprimez votre compte. Une suppression est définitive.',
  deleteClearsLocal:
    'Les brouillons d’avis, numéros de commande, recherches récentes et éléments enregistrés sur cet appareil seront aussi supprimés. Notez les numéros de commande dont vous avez encore besoin.',
  deleteClearsThese: (list) => `Également supprimé de cet appareil\u00a0: ${list}.`,
  // `list` is put in as it comes, between the colon and a full stop that this text supplies.
  signOutKeepsThese: (list) =>
    `Conservé sur cet appareil\u00a0: ${list}. Reconnectez-vous pour tout retrouver.`,
  // With 1 the number is dropped, since `le numéro` already says it; 4 gives `les 4 numéros de
  // commande`.
  deleteTakeOrders: (count) =>
    count === 1
      ? 'Copier d’abord le numéro de commande'
      : `Copier d’abord les ${count} numéros de commande`,
  shelfDraft: '1 avis non envoyé',
  // `avis` is the same in singular and plural, so only `référence` changes.
  shelfRefs: (count) => (count === 1 ? '1 référence d’avis' : `${count} références d’avis`),
  shelfOrders: (count) => (count === 1 ? '1 numéro de commande' : `${count} numéros de commande`),
  shelfTerms: (count) => (count === 1 ? '1 recherche récente' : `${count} recherches récentes`),
  // No-break spaces hold the guillemets to `J’aime`. One item is a like `ou` a followed creator; a
  // larger count joins both with `et`.
  shelfTaps: (count) =>
    count === 1
      ? '1 «\u00a0J’aime\u00a0» ou créateur suivi'
      : `${count} «\u00a0J’aime\u00a0» et créateurs suivis`,
  shelfReads: (count) => (count === 1 ? '1 marque de lecture' : `${count} marques de lecture`),
  deleteDone: 'Votre compte est supprimé. Merci d’avoir été des nôtres.',
  deleteHolding: 'Suppression de votre compte en cours',
  nameLabel: 'Nom affiché',
  namePlaceholder: 'Comment souhaitez-vous être appelé\u00a0?',
  nameHint: 'Visible sur votre profil et vos créations',
  bioLabel: 'Bio',
  bioPlaceholder: 'Une phrase sur vous',
  bioHint: 'Visible sur votre profil',
  // `count` is the excess over the limit: 12 gives `dépasse de 12 caractères`.
  bioTooLong: (count) =>
    count === 1 ? 'Votre bio dépasse de 1 caractère' : `Votre bio dépasse de ${count} caractères`,
  // `count` is the room left, the opposite of `bioTooLong`; swapping the two would still compile.
  bioLeft: (count) => (count === 1 ? '1 caractère restant' : `${count} caractères restants`),
  bioRefused: 'Cette bio ne peut pas être utilisée. Essayez d’autres mots.',
  save: 'Enregistrer',
  saving: 'Enregistrement…',
  saved: 'Profil mis à jour',
  needName: 'Saisissez d’abord un nom',
  nameRefused: 'Ce nom n’est pas disponible. Essayez-en un autre.',
  // Does not name the field, so it has to be shown where the name is being edited.
  nameTooLong: (count) => (count === 1 ? '1 caractère en trop' : `${count} caractères en trop`),
  nameLeft: (count) => (count === 1 ? '1 caractère restant' : `${count} caractères restants`),
  resumedHint: 'C’est le nom que vous saisissiez la dernière fois. Enregistrez pour le garder.',
  resumedDrop: 'Reprendre mon nom actuel',
  resumedDropped: 'Votre nom actuel est de retour',
  refused: 'Enregistrement impossible. Réessayez dans un instant.',
  refusedNeedSignIn: 'Votre session a expiré. Reconnectez-vous pour enregistrer.',
  savedNotYours: 'Le nom a été enregistré sur le compte utilisé précédemment',
  contactLabel: 'E-mail de connexion',
  contactHint: 'Pour vous connecter et retrouver votre compte. Appuyez pour copier.',
  contactCopy: 'Copier l’e-mail',
  contactCopied: 'E-mail copié',
  signInFirst: 'Connectez-vous pour modifier votre profil',
  savedAlready: 'Votre nom est déjà à jour',
  avatarLabel: 'Photo de profil',
  avatarUpload: 'Ajouter une photo',
  avatarChange: 'Changer la photo',
  avatarPickHint: 'Choisissez-en une dans votre galerie',
  avatarRemove: 'Retirer la photo',
  avatarPickFailed: 'Impossible d’utiliser cette image. Essayez-en une autre.',
  avatarUpdated: 'Photo de profil mise à jour',
  avatarRemoved: 'Photo de profil retirée',
  avatarPickDenied: 'Autorisez d’abord l’accès à vos photos',
  deleteNoteOrders: 'Notez les numéros de commande dont vous avez encore besoin.',
};
