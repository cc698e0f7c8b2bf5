export { es as main } from '@/kernel/i18n/copy/es';
export { auth } from '@/kernel/i18n/modules/auth/es';
export { benefits } from '@/kernel/i18n/modules/benefits/es';
export { ES_HOME as home } from '@/kernel/i18n/modules/home/es';
export { inbox } from '@/kernel/i18n/modules/inbox/es';
export { profile } from '@/kernel/i18n/modules/profile/es';
export { taskNames } from '@/kernel/i18n/modules/task-names/es';
export { toast } from '@/kernel/i18n/modules/toast/es';
export { wallet } from '@/kernel/i18n/modules/wallet/es';
