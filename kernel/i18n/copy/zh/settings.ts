/*
 * Chinese texts of the settings screen. Restoring purchases and deleting the account have their
 * own progress, failure and sign-in texts, and the deletion warning must keep saying that it is
 * final and that store subscriptions come first.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhSettings: CopyTree['settings'] = {
  title: '偏好与系统设置',
  devLab: '开发者实验室',
  devLabHint: '核心引擎、运行通道和网关工具',
  appearance: '外观与主题',
  resetAllToast: '所有设置已恢复默认',
  restorePurchases: '恢复购买',
  restoreWorking: '正在恢复购买…',
  restoreEmpty: '当前账号没有可恢复的购买',
  restoreFailed: '暂时无法连接商店，请稍后再试',
  restoreNeedSignIn: '登录后即可恢复购买',
  restoreResumed: '已登录，继续恢复购买…',
  privacyPolicy: '隐私政策',
  termsOfService: '服务条款 (EULA)',
  deleteAccount: '注销账号',
  deleteAccountConfirm: '此操作无法撤销。请先取消商店订阅。确定注销此账号吗？',
  deleteWorking: '正在注销账号…',
  deleteFailed: '账号注销未完成，请稍后再试。',
  deleteNeedSignIn: '登录后才能注销此账号',
};
