/*
 * Spanish texts of the about page, in the informal tú. The object is checked against a type
 * derived from the English table, not against the English wording itself.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ABOUT_TEXTS } from './en';

/**
 * editionBody prepares people for features that open gradually, so an app that differs from a
 * friend's is no surprise.
 */
export const about: TextsOf<typeof ABOUT_TEXTS> = {
  title: 'Acerca de',
  versionLabel: 'Versión',
  versionCopied: 'Versión copiada',
  updateLabel: 'Actualización disponible',
  updateHint: 'Mira la nueva versión en la tienda',
  infoTitle: 'Conviene saber',
  infoCaption: 'Sobre esta app y tus datos',
  openHint: 'Leer',
  editionTitle: 'Esta edición',
  editionBody:
    'Esta es la app de Orvanta para móviles. Las novedades llegan con las actualizaciones. Algunas se abren poco a poco, así que la tuya puede ser algo distinta de la de un amigo.',
  dataTitle: 'Tus datos',
  dataBody:
    'Las búsquedas, los borradores y las apps abiertas hace poco se guardan en este dispositivo. Tus creaciones, notas y créditos son de tu cuenta y los tienes allí donde inicies sesión. Aquí, en los ajustes, puedes borrar lo que guarda el dispositivo.',
};
