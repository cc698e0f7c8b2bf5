export { nl as main } from '@/kernel/i18n/copy/nl';
export { auth } from '@/kernel/i18n/modules/auth/nl';
export { benefits } from '@/kernel/i18n/modules/benefits/nl';
export { NL_HOME as home } from '@/kernel/i18n/modules/home/nl';
export { inbox } from '@/kernel/i18n/modules/inbox/nl';
export { profile } from '@/kernel/i18n/modules/profile/nl';
export { taskNames } from '@/kernel/i18n/modules/task-names/nl';
export { toast } from '@/kernel/i18n/modules/toast/nl';
export { wallet } from '@/kernel/i18n/modules/wallet/nl';
