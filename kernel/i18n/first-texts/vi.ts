export { vi as main } from '@/kernel/i18n/copy/vi';
export { auth } from '@/kernel/i18n/modules/auth/vi';
export { benefits } from '@/kernel/i18n/modules/benefits/vi';
export { VI_HOME as home } from '@/kernel/i18n/modules/home/vi';
export { inbox } from '@/kernel/i18n/modules/inbox/vi';
export { profile } from '@/kernel/i18n/modules/profile/vi';
export { taskNames } from '@/kernel/i18n/modules/task-names/vi';
export { toast } from '@/kernel/i18n/modules/toast/vi';
export { wallet } from '@/kernel/i18n/modules/wallet/vi';
