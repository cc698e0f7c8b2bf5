export { zhHant as main } from '@/kernel/i18n/copy/zh-hant';
export { auth } from '@/kernel/i18n/modules/auth/zh-hant';
export { benefits } from '@/kernel/i18n/modules/benefits/zh-hant';
export { ZH_HANT_HOME as home } from '@/kernel/i18n/modules/home/zh-hant';
export { inbox } from '@/kernel/i18n/modules/inbox/zh-hant';
export { profile } from '@/kernel/i18n/modules/profile/zh-hant';
export { taskNames } from '@/kernel/i18n/modules/task-names/zh-hant';
export { toast } from '@/kernel/i18n/modules/toast/zh-hant';
export { wallet } from '@/kernel/i18n/modules/wallet/zh-hant';
