/*
 * Chinese texts of the view and workspace menu: each view has a title and a "Sub" line under the
 * same stem, to be changed together.
 */
import type { CopyTree } from '@/kernel/i18n/copy-types';

export const zhDropdown: CopyTree['dropdown'] = {
  title: '视图与工作区',
  workspaceViews: '工作区视图',
  viewStandard: '标准工作区',
  viewStandardSub: '首页精选与快捷推荐',
  viewDiscover: '发现频道',
  viewDiscoverSub: '社区灵感、资讯与影音',
  viewWonder: '奇妙乐园',
  viewWonderSub: 'AI 实验与灵感扭蛋',
  viewStudio: '创作工坊',
  viewStudioSub: '生成微应用、音乐和视频',
  viewToday: '今日时间线',
  viewTodaySub: '晨间简报、待办与专注节奏',
  quickStyle: '标签栏快捷样式',
  quickShortcuts: '快捷入口',
  openSearch: '全局搜索',
  openAssistant: 'AI 助理',
  openSettings: '偏好设置',
};
