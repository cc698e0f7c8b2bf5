/*
 * Spanish labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * pointsUnit is lowercase to read well after an amount, as in '10 créditos', while the kind labels
 * begin with a capital because they stand alone.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Movimientos recientes de créditos',
  loading: 'Cargando…',
  empty: 'Aún no hay movimientos',
  sceneImage: 'Creación de imagen',
  sceneMusic: 'Creación de música',
  sceneComic: 'Creación de cómic',
  sceneChat: 'Chat con el asistente',
  sceneRecharge: 'Recarga',
  sceneVipBonus: 'Bono de membresía',
  kindDebit: 'Créditos usados',
  kindCredit: 'Créditos añadidos',
  defaultTitle: 'Movimiento de créditos',
  pointsUnit: 'créditos',
};
