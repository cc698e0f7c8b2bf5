/*
 * Supplies the Spanish wording for the console that edits REZA parameters by category.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { ECONOMIC_CONSOLE_TEXTS } from './en';

/**
 * Number and JSON errors have separate toasts, so the user learns which format was expected. The
 * literal 26 appears in subtitle and categories.all and must be kept equal in both.
 */
export const economicConsole: TextsOf<typeof ECONOMIC_CONSOLE_TEXTS> = {
  title: 'Consola económica REZA',
  subtitle: 'Ajuste de parámetros REZA en tiempo real (26 controles)',
  categories: {
    all: 'Todos los parámetros (26)',
    dev_fee: 'Desarrollo y precios',
    creator_share: 'Reparto de ingresos',
    cloud_service: 'Servicios en la nube',
    lifecycle: 'Duración y caducidad',
    vip_privilege: 'Ventajas VIP',
  },
  enterNewValue: 'Escribe un valor nuevo…',
  cancel: 'Cancelar',
  save: 'Guardar',
  tune: 'Ajustar',
  toastInvalidNumber: 'Escribe un número válido',
  toastInvalidJson: 'Formato JSON no válido',
  toastSuccess: 'Parámetro cambiado y guardado',
  toastFailed: 'No se pudo cambiar',
};
