/*
 * Adds the Chinese test account labels to the sign-in texts of the module.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';
import { auth } from '@/kernel/i18n/modules/auth/zh';

export const zhAuth: CopyTree['auth'] = {
  ...auth,
  testAccountQuickFill: '快速填入测试账号：',
  testAccountOne: '账号 1 (demo1)',
  testAccountTwo: '账号 2 (demo2)',
};
