/*
 * Hindi showcase wording: app names, subject areas, and the evolution group's default inputs and
 * toasts.
 */
import type { TextsOf } from '@/kernel/i18n/define-texts';
import type { SHOWCASE_TEXTS } from './en';

/**
 * Key names stay in English because they must match SHOWCASE_TEXTS. दिन serves for one day and for
 * several, so the single daysUnit entry reads well with either.
 */
export const showcase: TextsOf<typeof SHOWCASE_TEXTS> = {
  apps: { holiday: 'छुट्टी प्लानर', ledger: 'स्मार्ट बहीखाता', todo: 'टास्क मैनेजर', current: 'मौजूदा ऐप' },
  domains: {
    finance: 'पैसा और बजट',
    focus: 'समय प्रबंधन और एकाग्रता',
    tasks: 'काम और नोट्स',
    music: 'संगीत और ध्वनि',
    art: 'प्रेरणा और दृश्य कला',
    calc: 'गणना और वैज्ञानिक टूल',
  },
  evolution: {
    defaultRequirement: 'ऐप की सुविधाएँ और अनुभव बेहतर करें',
    defaultMemoItem: 'ताज़ी सब्ज़ियाँ और फल खरीदना',
    toastChart: 'आँकड़ों का डैशबोर्ड अपडेट हुआ',
    toastExport: 'CSV रिपोर्ट एक्सपोर्ट हो रही है…',
    daysUnit: 'दिन',
  },
};
