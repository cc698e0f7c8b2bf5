export { ru as main } from '@/kernel/i18n/copy/ru';
export { auth } from '@/kernel/i18n/modules/auth/ru';
export { benefits } from '@/kernel/i18n/modules/benefits/ru';
export { RU_HOME as home } from '@/kernel/i18n/modules/home/ru';
export { inbox } from '@/kernel/i18n/modules/inbox/ru';
export { profile } from '@/kernel/i18n/modules/profile/ru';
export { taskNames } from '@/kernel/i18n/modules/task-names/ru';
export { toast } from '@/kernel/i18n/modules/toast/ru';
export { wallet } from '@/kernel/i18n/modules/wallet/ru';
