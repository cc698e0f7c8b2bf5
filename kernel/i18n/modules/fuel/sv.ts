/*
 * Swedish texts for a balance, the price per run and what it covers.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `runAvailable` is the `runsAvailable` sentence with 1 filled in; `more` repeats that sentence
 * too.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} i detalj',
  subtitle: 'Pris och antal gånger för varje typ',
  currentBalance: 'Aktuellt saldo ({unit})',
  costPerRun: '{cost} {unit} per gång',
  runsAvailable: 'Räcker till {count}',
  signInToCreate: 'Logga in för att skapa',
  runAvailable: 'Räcker till 1',
  left: '{count} kvar',
  more: 'Räcker till {count}',
};
