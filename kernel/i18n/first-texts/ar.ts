export { ar as main } from '@/kernel/i18n/copy/ar';
export { auth } from '@/kernel/i18n/modules/auth/ar';
export { benefits } from '@/kernel/i18n/modules/benefits/ar';
export { AR_HOME as home } from '@/kernel/i18n/modules/home/ar';
export { inbox } from '@/kernel/i18n/modules/inbox/ar';
export { profile } from '@/kernel/i18n/modules/profile/ar';
export { taskNames } from '@/kernel/i18n/modules/task-names/ar';
export { toast } from '@/kernel/i18n/modules/toast/ar';
export { wallet } from '@/kernel/i18n/modules/wallet/ar';
