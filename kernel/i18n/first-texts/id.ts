export { id as main } from '@/kernel/i18n/copy/id';
export { auth } from '@/kernel/i18n/modules/auth/id';
export { benefits } from '@/kernel/i18n/modules/benefits/id';
export { ID_HOME as home } from '@/kernel/i18n/modules/home/id';
export { inbox } from '@/kernel/i18n/modules/inbox/id';
export { profile } from '@/kernel/i18n/modules/profile/id';
export { taskNames } from '@/kernel/i18n/modules/task-names/id';
export { toast } from '@/kernel/i18n/modules/toast/id';
export { wallet } from '@/kernel/i18n/modules/wallet/id';
