export { it as main } from '@/kernel/i18n/copy/it';
export { auth } from '@/kernel/i18n/modules/auth/it';
export { benefits } from '@/kernel/i18n/modules/benefits/it';
export { IT_HOME as home } from '@/kernel/i18n/modules/home/it';
export { inbox } from '@/kernel/i18n/modules/inbox/it';
export { profile } from '@/kernel/i18n/modules/profile/it';
export { taskNames } from '@/kernel/i18n/modules/task-names/it';
export { toast } from '@/kernel/i18n/modules/toast/it';
export { wallet } from '@/kernel/i18n/modules/wallet/it';
