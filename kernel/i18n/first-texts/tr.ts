export { tr as main } from '@/kernel/i18n/copy/tr';
export { auth } from '@/kernel/i18n/modules/auth/tr';
export { benefits } from '@/kernel/i18n/modules/benefits/tr';
export { TR_HOME as home } from '@/kernel/i18n/modules/home/tr';
export { inbox } from '@/kernel/i18n/modules/inbox/tr';
export { profile } from '@/kernel/i18n/modules/profile/tr';
export { taskNames } from '@/kernel/i18n/modules/task-names/tr';
export { toast } from '@/kernel/i18n/modules/toast/tr';
export { wallet } from '@/kernel/i18n/modules/wallet/tr';
