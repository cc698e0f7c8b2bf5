import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { FUEL_TEXTS } from './en';

export const fuel: TextsOf<typeof FUEL_TEXTS> = {
  title: 'تفاصيل: {unit}',
  subtitle: 'السعر والمرات المتاحة لكل نوع',
  currentBalance: 'المتوفر حاليًا ({unit})',
  costPerRun: '{cost} {unit} لكل مرة',
  runsAvailable: 'المرات المتاحة: {count}',
  signInToCreate: 'سجّل الدخول لتبدأ',
};
