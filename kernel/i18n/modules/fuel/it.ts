/*
 * Italian labels for a balance, the price of a use and the uses left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * "disponibili" goes with a count and "disponibile" with one, hence two separate texts.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'Dettagli {unit}',
  subtitle: 'Prezzi e usi disponibili per ogni tipo',
  currentBalance: 'Saldo attuale ({unit})',
  costPerRun: '{cost} {unit} a uso',
  runsAvailable: '{count} disponibili',
  signInToCreate: 'Accedi per creare',
  runAvailable: '1 disponibile',
  left: 'Saldo {count}',
  more: 'Bastano per {count}',
};
