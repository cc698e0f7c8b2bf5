export { ko as main } from '@/kernel/i18n/copy/ko';
export { auth } from '@/kernel/i18n/modules/auth/ko';
export { benefits } from '@/kernel/i18n/modules/benefits/ko';
export { KO_HOME as home } from '@/kernel/i18n/modules/home/ko';
export { inbox } from '@/kernel/i18n/modules/inbox/ko';
export { profile } from '@/kernel/i18n/modules/profile/ko';
export { taskNames } from '@/kernel/i18n/modules/task-names/ko';
export { toast } from '@/kernel/i18n/modules/toast/ko';
export { wallet } from '@/kernel/i18n/modules/wallet/ko';
