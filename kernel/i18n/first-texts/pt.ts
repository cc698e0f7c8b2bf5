export { pt as main } from '@/kernel/i18n/copy/pt';
export { auth } from '@/kernel/i18n/modules/auth/pt';
export { benefits } from '@/kernel/i18n/modules/benefits/pt';
export { PT_HOME as home } from '@/kernel/i18n/modules/home/pt';
export { inbox } from '@/kernel/i18n/modules/inbox/pt';
export { profile } from '@/kernel/i18n/modules/profile/pt';
export { taskNames } from '@/kernel/i18n/modules/task-names/pt';
export { toast } from '@/kernel/i18n/modules/toast/pt';
export { wallet } from '@/kernel/i18n/modules/wallet/pt';
