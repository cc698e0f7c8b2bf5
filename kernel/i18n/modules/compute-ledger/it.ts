/*
 * Italian labels for the recent credit activity list.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { COMPUTE_LEDGER_TEXTS } from './en';

/**
 * The scene labels are noun phrases such as 'Creazione di musica', naming the activity, while
 * kindDebit and kindCredit say only whether credits left or arrived.
 */
export const computeLedger: TextsOf<typeof COMPUTE_LEDGER_TEXTS> = {
  headerTitle: 'Movimenti recenti dei crediti',
  loading: 'Caricamento…',
  empty: 'Ancora nessun movimento',
  sceneImage: 'Creazione di immagine',
  sceneMusic: 'Creazione di musica',
  sceneComic: 'Creazione di fumetto',
  sceneChat: 'Chat con l’assistente',
  sceneRecharge: 'Ricarica',
  sceneVipBonus: 'Bonus abbonamento',
  kindDebit: 'Crediti usati',
  kindCredit: 'Crediti aggiunti',
  defaultTitle: 'Movimento di crediti',
  pointsUnit: 'crediti',
};
