export { th as main } from '@/kernel/i18n/copy/th';
export { auth } from '@/kernel/i18n/modules/auth/th';
export { benefits } from '@/kernel/i18n/modules/benefits/th';
export { TH_HOME as home } from '@/kernel/i18n/modules/home/th';
export { inbox } from '@/kernel/i18n/modules/inbox/th';
export { profile } from '@/kernel/i18n/modules/profile/th';
export { taskNames } from '@/kernel/i18n/modules/task-names/th';
export { toast } from '@/kernel/i18n/modules/toast/th';
export { wallet } from '@/kernel/i18n/modules/wallet/th';
