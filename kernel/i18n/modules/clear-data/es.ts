/*
 * Spanish wording for clearing data kept on the device and for resetting settings. Plain strings
 * need no input, while the function entries turn counts or a finished list into text. Their
 * parameters carry no annotations because the types come from the English definition, which is
 * imported as a type only and so loads nothing at run time.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { CLEAR_DATA_TEXTS } from './en';

export const clearData: TextsOf<typeof CLEAR_DATA_TEXTS> = {
  title: 'En este dispositivo',
  cacheDesc: 'Apps abiertas hace poco y creaciones que has ocultado',
  // Noun and participle both change with number: 1 gives «1 app abierta hace poco», while 0 and 3
  // take the plural branch.
  recents: (count) =>
    count === 1 ? '1 app abierta hace poco' : `${count} apps abiertas hace poco`,
  hides: (count) => (count === 1 ? '1 creación oculta' : `${count} creaciones ocultas`),
  nothing: 'No hay nada que borrar',
  working: 'Borrando…',
  cacheConfirm:
    'Se olvidan las apps abiertas hace poco, y las creaciones ocultas vuelven a «Descubrir».',
  cleared: (list) => `Borrado: ${list}`,
  returning: (list) => `Volverá en el próximo inicio: ${list}`,
  terms: 'Borrar búsquedas recientes',
  termsDesc: 'Lo último que buscaste en tus listas',
  termsConfirm: 'Tus listas olvidan lo que buscaste. El historial de la búsqueda general se queda.',
  again: 'Borrar otra vez',
  traces: 'Borrar «me gusta» y marcas de leído',
  tracesDesc: '«Me gusta» y perfiles seguidos en «Maravillas», y las notificaciones que has leído',
  tracesConfirm:
    'Se borran tus «me gusta» y los perfiles que sigues en «Maravillas», y alguna notificación puede volver a salir como no leída.',
  receipts: 'Borrar números de pedido y referencias',
  receiptsDesc: 'Lo que indicas al preguntar por una compra o un comentario',
  receiptsConfirm: 'Ya no podrás indicarlos al preguntar por una compra o un comentario.',
  resetScope: (count) => (count === 1 ? '1 ajuste cambiado' : `${count} ajustes cambiados`),
  resetNothing: 'Todo está como al principio',
  resetWorking: 'Restableciendo…',
  resetConfirm: 'Tu cuenta y tus creaciones se quedan como están.',
  resetList: (list) => `Vuelve a su valor inicial: ${list}`,
  // A zero cleared count is left out of the text: (3, 2) reports both numbers, (0, 2) mentions
  // only the 2 searches that will return.
  termsSomeReturn: (cleared, returning) =>
    cleared > 0
      ? `Búsquedas borradas: ${cleared}. Volverán en el próximo inicio: ${returning}.`
      : `Borrado por ahora. Búsquedas que volverán en el próximo inicio: ${returning}.`,
  // With (4, 1) the user reads 4 deleted and 1 left; with (0, 5) only the 5 left. Both end by
  // asking for another try.
  termsNotAll: (cleared, left) =>
    cleared > 0
      ? `Búsquedas borradas: ${cleared}. Quedan: ${left}. Borra otra vez.`
      : `Búsquedas que quedan: ${left}. Borra otra vez.`,
};
