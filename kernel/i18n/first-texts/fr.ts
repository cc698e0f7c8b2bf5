export { fr as main } from '@/kernel/i18n/copy/fr';
export { auth } from '@/kernel/i18n/modules/auth/fr';
export { benefits } from '@/kernel/i18n/modules/benefits/fr';
export { FR_HOME as home } from '@/kernel/i18n/modules/home/fr';
export { inbox } from '@/kernel/i18n/modules/inbox/fr';
export { profile } from '@/kernel/i18n/modules/profile/fr';
export { taskNames } from '@/kernel/i18n/modules/task-names/fr';
export { toast } from '@/kernel/i18n/modules/toast/fr';
export { wallet } from '@/kernel/i18n/modules/wallet/fr';
