export { zh as main } from '@/kernel/i18n/copy/zh';
export { auth } from '@/kernel/i18n/modules/auth/zh';
export { benefits } from '@/kernel/i18n/modules/benefits/zh';
export { ZH_HOME as home } from '@/kernel/i18n/modules/home/zh';
export { inbox } from '@/kernel/i18n/modules/inbox/zh';
export { profile } from '@/kernel/i18n/modules/profile/zh';
export { taskNames } from '@/kernel/i18n/modules/task-names/zh';
export { toast } from '@/kernel/i18n/modules/toast/zh';
export { wallet } from '@/kernel/i18n/modules/wallet/zh';
