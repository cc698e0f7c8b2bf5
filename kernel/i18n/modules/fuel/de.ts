/*
 * German texts for a credit balance, its rates and the runs it covers.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * `runsAvailable` and `more` read the same here, so reword both together, and `runAvailable` with
 * them.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: '{unit} im Detail',
  subtitle: 'Preise und mögliche Durchläufe je Bereich',
  currentBalance: 'Aktuelles Guthaben ({unit})',
  costPerRun: '{cost} {unit} pro Durchlauf',
  runsAvailable: 'Reicht für {count}',
  signInToCreate: 'Anmelden und loslegen',
  runAvailable: 'Reicht für 1',
  left: 'Noch {count}',
  more: 'Reicht für {count}',
};
