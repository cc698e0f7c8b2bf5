/*
 * Spanish texts for editing the profile, signing out and deleting the account. Fixed texts are
 * plain strings; those that depend on a number or a list are functions that return the finished
 * sentence.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { PROFILE_EDIT_TEXTS } from './en';

/**
 * The parameters `list` and `count` carry no types of their own; they take them from this
 * annotation, which follows the English texts.
 */
export const profileEdit: TextsOf<typeof PROFILE_EDIT_TEXTS> = {
  entryTitle: 'Editar perfil',
  entryHint: 'Tu nombre, foto y biografía',
  membershipHint: 'Qué incluye cada plan y cuándo se renueva el tuyo',
  storeTitle: 'Tienda y compras',
  dangerTitle: 'Seguridad de la cuenta',
  dangerCaption: 'Cierra sesión o elimina tu cuenta. Eliminarla no se puede deshacer.',
  deleteClearsLocal:
    'También se eliminan los borradores de comentarios, números de pedido, búsquedas recientes y elementos guardados de este dispositivo. Apunta los números de pedido que aún necesites.',
  // `list` lands after a colon, so the verb stays singular whatever it names. The full stop is
  // added here, so `list` should not bring one.
  deleteClearsThese: (list) => `También se elimina de este dispositivo: ${list}.`,
  signOutKeepsThese: (list) =>
    `Se queda en este dispositivo: ${list}. Inicia sesión de nuevo para recuperarlo.`,
  // The singular leaves the number out, while 3 gives `Copiar antes los 3 números de pedido`.
  deleteTakeOrders: (count) =>
    count === 1
      ? 'Copiar antes el número de pedido'
      : `Copiar antes los ${count} números de pedido`,
  shelfDraft: '1 comentario sin enviar',
  // Just the exact value 1 takes the singular; 0 goes to the plural branch, as in the other counts
  // here.
  shelfRefs: (count) =>
    count === 1 ? '1 referencia de comentario' : `${count} referencias de comentarios`,
  shelfOrders: (count) => (count === 1 ? '1 número de pedido' : `${count} números de pedido`),
  shelfTerms: (count) => (count === 1 ? '1 búsqueda reciente' : `${count} búsquedas recientes`),
  // One item is either a like or a followed profile, hence `o`; a larger count covers both kinds
  // together, hence `y`.
  shelfTaps: (count) =>
    count === 1 ? '1 «me gusta» o perfil seguido' : `${count} «me gusta» y perfiles seguidos`,
  shelfReads: (count) => (count === 1 ? '1 marca de leído' : `${count} marcas de leído`),
  deleteDone: 'Tu cuenta se ha eliminado. Gracias por acompañarnos.',
  deleteHolding: 'Se está eliminando tu cuenta',
  nameLabel: 'Nombre visible',
  namePlaceholder: '¿Cómo quieres que te llamemos?',
  nameHint: 'Aparece en tu perfil y en tus creaciones',
  bioLabel: 'Biografía',
  bioPlaceholder: 'Una frase sobre ti',
  bioHint: 'Aparece en tu perfil',
  // `count` is the number of characters over the limit, not the length of the text: 5 gives `le
  // sobran 5 caracteres`. The verb changes with the noun.
  bioTooLong: (count) =>
    count === 1
      ? 'A tu biografía le sobra 1 carácter'
      : `A tu biografía le sobran ${count} caracteres`,
  // Here `count` is what remains, so 0 reads `Quedan 0 caracteres`.
  bioLeft: (count) => (count === 1 ? 'Queda 1 carácter' : `Quedan ${count} caracteres`),
  bioRefused: 'Esta biografía no se puede usar. Prueba con otras palabras.',
  save: 'Guardar',
  saving: 'Guardando…',
  saved: 'Perfil actualizado',
  needName: 'Escribe primero un nombre visible',
  nameRefused: 'Este nombre no está disponible. Prueba con otro.',
  // Names no field, unlike `bioTooLong`.
  nameTooLong: (count) => (count === 1 ? 'Sobra 1 carácter' : `Sobran ${count} caracteres`),
  nameLeft: (count) => (count === 1 ? 'Queda 1 carácter' : `Quedan ${count} caracteres`),
  resumedHint: 'Es el nombre que escribías la última vez. Guarda para conservarlo.',
  resumedDrop: 'Usar mi nombre actual',
  resumedDropped: 'Tu nombre actual está de vuelta',
  refused: 'No se pudo guardar. Inténtalo de nuevo en un momento.',
  refusedNeedSignIn: 'Tu sesión ha caducado. Inicia sesión de nuevo para guardar.',
  savedNotYours: 'El nombre se guardó en la cuenta que tenías abierta antes',
  contactLabel: 'Correo de acceso',
  contactHint: 'Para iniciar sesión y recuperar tu cuenta. Toca para copiarlo.',
  contactCopy: 'Copiar correo',
  contactCopied: 'Correo copiado',
  signInFirst: 'Inicia sesión para editar tu perfil',
  savedAlready: 'Tu nombre ya está al día',
  avatarLabel: 'Foto de perfil',
  avatarUpload: 'Añadir foto',
  avatarChange: 'Cambiar foto',
  avatarPickHint: 'Elige una de tu galería',
  avatarRemove: 'Quitar foto',
  avatarPickFailed: 'No se puede usar esta imagen. Prueba con otra.',
  avatarUpdated: 'Foto de perfil actualizada',
  avatarRemoved: 'Foto de perfil quitada',
  avatarPickDenied: 'Permite antes el acceso a tus fotos',
  deleteNoteOrders: 'Apunta los números de pedido que aún necesites.',
};
