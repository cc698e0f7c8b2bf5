import { defineTexts } from '@/kernel/i18n/define-texts';

export const FUEL_TEXTS = defineTexts('fuel', {
  title: '{unit} Details',
  subtitle: 'Rates and runs for each lane',
  currentBalance: 'Current {unit} balance',
  costPerRun: '{cost} {unit} per run',
  runsAvailable: '{count} runs',
  /** In place of the runs, for guests. */
  signInToCreate: 'Sign in to create',
  /** In place of `runsAvailable` when it is one. */
  runAvailable: '1 run',
  /** Where there is little room: what is left, and for how many more works. */
  left: '{count} left',
  more: 'Enough for {count}',
});
