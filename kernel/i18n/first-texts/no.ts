export { no as main } from '@/kernel/i18n/copy/no';
export { auth } from '@/kernel/i18n/modules/auth/no';
export { benefits } from '@/kernel/i18n/modules/benefits/no';
export { NO_HOME as home } from '@/kernel/i18n/modules/home/no';
export { inbox } from '@/kernel/i18n/modules/inbox/no';
export { profile } from '@/kernel/i18n/modules/profile/no';
export { taskNames } from '@/kernel/i18n/modules/task-names/no';
export { toast } from '@/kernel/i18n/modules/toast/no';
export { wallet } from '@/kernel/i18n/modules/wallet/no';
