/*
 * Dutch texts for a balance, the price per run and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * "keer" keeps its singular form after a number, so "Nog 1 keer" matches `runsAvailable`.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} in detail',
  subtitle: 'Prijs en resterende keren per soort',
  currentBalance: 'Huidig saldo ({unit})',
  costPerRun: '{cost} {unit} per keer',
  runsAvailable: 'Nog {count} keer',
  signInToCreate: 'Log in om te maken',
  runAvailable: 'Nog 1 keer',
  left: '{count} over',
  more: 'Goed voor {count}',
};
