export { de as main } from '@/kernel/i18n/copy/de';
export { auth } from '@/kernel/i18n/modules/auth/de';
export { benefits } from '@/kernel/i18n/modules/benefits/de';
export { DE_HOME as home } from '@/kernel/i18n/modules/home/de';
export { inbox } from '@/kernel/i18n/modules/inbox/de';
export { profile } from '@/kernel/i18n/modules/profile/de';
export { taskNames } from '@/kernel/i18n/modules/task-names/de';
export { toast } from '@/kernel/i18n/modules/toast/de';
export { wallet } from '@/kernel/i18n/modules/wallet/de';
