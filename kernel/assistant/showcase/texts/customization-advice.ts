/*
 * Writes the answer to a wish to extend an app: a heading with the app's name, then three fixed
 * suggestions. The caller says whether the app is about holidays, which picks one of two lists,
 * and inReplyLanguage picks the language, with English for whoever reads neither form of Chinese.
 */
import { withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

interface Advice {
  heading: (app: string) => string;
  /**
   * Both lists are plain strings without the app's name, so the heading is the one part that takes
   * outside text.
   */
  holiday: string;
  usual: string;
}

const ADVICE: ReplyTexts<Advice> = {
  en: {
    heading: (app) => `### 🛠️ Architecture & Customization Suggestions for "${app}"`,
    holiday: `For the core scenario of looking up holidays and schedules, these extensions fit best:

1. **Smart Leave Optimization**: finds the days off that make the longest break.
2. **Dynamic Countdown Widgets**: a countdown to the holiday on the first screen.
3. **System Calendar Sync**: writes the dates into your calendar with one tap, after you allow it.`,
    usual: `For what the app does today, these extensions fit best:

1. **Smart Templates**: presets for the situations that come up most.
2. **Structured Export**: CSV, Markdown and JSON.
3. **Agent Integration**: rules that run on the device, and an app that keeps getting better.`,
  },
  zh: {
    heading: (app) => `### 🛠️ 「${app}」的深度定制与架构扩展建议`,
    holiday: `针对假期与日程查询这一核心场景，推荐以下扩展：

1. **智能拼假**：找出最划算的请假组合。
2. **动态倒计时组件**：在首屏显示距离假期的天数。
3. **系统日历同步**：经系统授权后，一键写入日历。`,
    usual: `针对应用目前的使用场景，推荐以下扩展：

1. **智能模板**：内置常见场景的预设。
2. **结构化导出**：支持 CSV、Markdown 与 JSON。
3. **智能体集成**：在设备上运行规则引擎，自动持续演化。`,
  },
  'zh-Hant': {
    heading: (app) => `### 🛠️ 「${app}」的深度客製與架構擴充建議`,
    holiday: `針對假期與行程查詢這一核心情境，推薦以下擴充：

1. **智慧拼假**：找出最划算的請假組合。
2. **動態倒數元件**：在首頁顯示距離假期的天數。
3. **系統行事曆同步**：經系統授權後，一鍵寫入行事曆。`,
    usual: `針對應用目前的使用情境，推薦以下擴充：

1. **智慧範本**：內建常見情境的預設。
2. **結構化匯出**：支援 CSV、Markdown 與 JSON。
3. **智慧代理整合**：在裝置上執行規則引擎，自動持續演化。`,
  },
};

export function formatCustomizationAdvice(
  appName: string,
  isHoliday: boolean,
  locale?: string,
): string {
  const { heading, holiday, usual } = inReplyLanguage(ADVICE, locale);
  // The name may come from the user's request. Its app tags are taken out first, or the chat would
  // show a card that the assistant never offered.
  return `${heading(withoutAppTags(appName))}\n\n${isHoliday ? holiday : usual}`;
}
