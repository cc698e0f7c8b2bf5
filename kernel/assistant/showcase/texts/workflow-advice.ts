/*
 * Fills an app's name into a fixed plan for using it through the day, in the reply language. The
 * times and steps are the same for whichever app is named.
 */
import { withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

/**
 * The name appears in the heading and again in the first sentence, so each language has a function
 * that takes it.
 */
const PLANS: ReplyTexts<(app: string) => string> = {
  en: (app) => `### 📊 Best Daily Usage & Workflow Plan for "${app}"

To get the most out of ${app}, make it a small part of your daily routine.

---

#### 1. Daily Cadence Recommendations
- 🌅 **Morning Kickoff (2 mins)**: look over the day's key figures or tasks.
- ⚡ **Midday Capture (Instant Logging)**: note things as they happen; the app opens at once.
- 🌙 **Evening Review (5 mins)**: look at the dashboard and the summaries, set right what is off, and write the day's digest.

---

#### 2. Multi-Device & Workflow Synergy
Pair the app with the AI companion to sum up your figures, while the data stays in its private space on the device.`,
  zh: (app) => `### 📊 「${app}」的最佳日常使用与工作流规划

想充分发挥 ${app} 的作用，就把它融入每天的节奏。

---

#### 1. 每日节奏建议
- 🌅 **晨间启动（2 分钟）**
  浏览当天的关键指标或任务。
- ⚡ **午间速记（即时记录）**
  借助秒开启动，事情发生时马上记下。
- 🌙 **晚间复盘（5 分钟）**
  查看看板与汇总，核对记录，生成当日小结。

---

#### 2. 多端与工作流协同
让应用与 AI 伙伴配合，由它汇总指标，而数据始终留在本地私有沙箱中。`,
  'zh-Hant': (app) => `### 📊 「${app}」的最佳日常使用與工作流規劃

想充分發揮 ${app} 的作用，就把它融入每天的節奏。

---

#### 1. 每日節奏建議
- 🌅 **晨間啟動（2 分鐘）**
  瀏覽當天的關鍵指標或任務。
- ⚡ **午間速記（即時記錄）**
  借助秒開啟動，事情發生時馬上記下。
- 🌙 **晚間回顧（5 分鐘）**
  查看看板與彙整，核對記錄，產生當日小結。

---

#### 2. 多裝置與工作流協作
讓應用與 AI 夥伴配合，由它彙整指標，而資料始終留在本機私有沙箱中。`,
};

export function formatWorkflowAdvice(appName: string, locale?: string): string {
  // The language is picked first, then the function is called with the name without its app tags,
  // so that a name quoted in a request can't bring a card into the plan.
  return inReplyLanguage(PLANS, locale)(withoutAppTags(appName));
}
