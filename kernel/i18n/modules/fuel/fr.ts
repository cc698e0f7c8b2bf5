/*
 * French labels for a balance, the price of a creation and how many are possible.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Détail\u00a0: {unit}',
  subtitle: 'Tarifs et créations possibles par univers',
  currentBalance: 'Solde actuel ({unit})',
  costPerRun: '{cost} {unit} par création',
  runsAvailable: '{count} possibles',
  signInToCreate: 'Se connecter pour créer',
  runAvailable: '1 possible',
  left: 'Reste {count}',
  more: 'Assez pour {count}',
};
