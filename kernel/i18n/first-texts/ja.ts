export { ja as main } from '@/kernel/i18n/copy/ja';
export { auth } from '@/kernel/i18n/modules/auth/ja';
export { benefits } from '@/kernel/i18n/modules/benefits/ja';
export { JA_HOME as home } from '@/kernel/i18n/modules/home/ja';
export { inbox } from '@/kernel/i18n/modules/inbox/ja';
export { profile } from '@/kernel/i18n/modules/profile/ja';
export { taskNames } from '@/kernel/i18n/modules/task-names/ja';
export { toast } from '@/kernel/i18n/modules/toast/ja';
export { wallet } from '@/kernel/i18n/modules/wallet/ja';
