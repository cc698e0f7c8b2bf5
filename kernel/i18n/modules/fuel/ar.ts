/*
 * Arabic wording for the balance, the cost of a run and the runs left.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

/**
 * The count follows a colon, so no noun has to agree with it.
 */
export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'تفاصيل: {unit}',
  subtitle: 'السعر والمرات المتاحة لكل نوع',
  currentBalance: 'المتوفر حاليًا ({unit})',
  costPerRun: 'التكلفة لكل مرة: {cost} {unit}',
  runsAvailable: 'المرات المتاحة: {count}',
  signInToCreate: 'سجّل الدخول لتبدأ',
  runAvailable: 'مرة واحدة متاحة',
  left: 'بقي {count}',
  more: 'يكفي لـ {count}',
};
