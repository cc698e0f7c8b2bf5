import type { CopyTree } from '@/kernel/i18n/copy-types';
import { auth } from '@/kernel/i18n/modules/auth/zh';

export const zhAuth: CopyTree['auth'] = {
  ...auth,
  testAccountQuickFill: '快速填入测试账号：',
};
