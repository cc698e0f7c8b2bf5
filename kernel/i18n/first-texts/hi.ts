export { hi as main } from '@/kernel/i18n/copy/hi';
export { auth } from '@/kernel/i18n/modules/auth/hi';
export { benefits } from '@/kernel/i18n/modules/benefits/hi';
export { HI_HOME as home } from '@/kernel/i18n/modules/home/hi';
export { inbox } from '@/kernel/i18n/modules/inbox/hi';
export { profile } from '@/kernel/i18n/modules/profile/hi';
export { taskNames } from '@/kernel/i18n/modules/task-names/hi';
export { toast } from '@/kernel/i18n/modules/toast/hi';
export { wallet } from '@/kernel/i18n/modules/wallet/hi';
