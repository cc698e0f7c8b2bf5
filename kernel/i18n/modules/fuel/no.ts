/*
 * Norwegian texts for a balance, the price per run and what it covers.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `runsAvailable` and `more` hold the same words; an edit to one belongs in both.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} i detalj',
  subtitle: 'Pris og antall ganger for hver type',
  currentBalance: 'Gjeldende saldo ({unit})',
  costPerRun: '{cost} {unit} per gang',
  runsAvailable: 'Nok til {count}',
  signInToCreate: 'Logg inn for å lage noe',
  runAvailable: 'Nok til 1',
  left: '{count} igjen',
  more: 'Nok til {count}',
};
