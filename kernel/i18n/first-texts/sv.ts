export { sv as main } from '@/kernel/i18n/copy/sv';
export { auth } from '@/kernel/i18n/modules/auth/sv';
export { benefits } from '@/kernel/i18n/modules/benefits/sv';
export { SV_HOME as home } from '@/kernel/i18n/modules/home/sv';
export { inbox } from '@/kernel/i18n/modules/inbox/sv';
export { profile } from '@/kernel/i18n/modules/profile/sv';
export { taskNames } from '@/kernel/i18n/modules/task-names/sv';
export { toast } from '@/kernel/i18n/modules/toast/sv';
export { wallet } from '@/kernel/i18n/modules/wallet/sv';
