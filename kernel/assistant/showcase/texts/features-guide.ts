/*
 * Fills an app's name into a fixed guide to its purpose, functions and use. The guide is the same
 * for whichever app is named, since nothing but the name is passed in. The name is rid of app tags
 * before it reaches the text, and inReplyLanguage chooses between English and the two forms of
 * Chinese.
 */
import { withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

/**
 * Functions and not strings, because the name stands in two places, the heading and the sentence
 * below it.
 */
const GUIDES: ReplyTexts<(app: string) => string> = {
  en: (app) => `### 🎯 Design Positioning & Core Intent of "${app}"
${app} is a light, efficient and intuitive closed loop: few interactions, data on your device first, and frequent tasks done in the fewest steps.

---

### 🚀 Core Feature Guide
1. **Quick Input & Real-Time Archival**:
   - Capture a thought in a moment; it is tagged and sorted for you.
   - Typing and gestures are saved at once.

2. **Multi-Dimensional Metrics & Dynamic Dashboard**:
   - Live overviews by group, and charts that show the trend.
   - Fast filters and search.

3. **Isolated Sandbox & Local-First Security**:
   - Your data stays in an isolated space on the device: private, and there without a connection.
   - Export with one tap, and sync only what has changed.

---

### 💡 Pro Tips for Co-Piloting
- **AI companion assistance**: call the assistant at any time to analyse what you see.
- **Live app evolution**: switch to the **"App Refine"** workbench above and say what should be better.`,
  zh: (app) => `### 🎯 「${app}」的设计定位与核心意图
${app} 是一个轻量、高效、直观的闭环工具：交互路径极简，数据优先保存在设备上，用最少的步骤完成高频任务。

---

### 🚀 核心功能指南
1. **快速录入与实时归档**：
   - 随手记录，自动整理成结构化标签。
   - 键盘与手势输入即时保存。

2. **多维统计与动态看板**：
   - 实时分组概览与趋势图表。
   - 快速筛选与搜索。

3. **独立沙箱与本地优先**：
   - 数据保存在本地独立沙箱中，保护隐私，离线也能启动。
   - 一键导出，云端增量同步。

---

### 💡 人机协同小技巧
- **AI 伙伴协助**：随时唤起助理，分析眼前的数据。
- **应用实时演化**：切换到上方的 **「应用改进」** 工作台，说出你想改进的地方。`,
  'zh-Hant': (app) => `### 🎯 「${app}」的設計定位與核心意圖
${app} 是一個輕量、高效、直覺的閉環工具：互動路徑極簡，資料優先儲存在裝置上，用最少的步驟完成高頻任務。

---

### 🚀 核心功能指南
1. **快速輸入與即時歸檔**：
   - 隨手記錄，自動整理成結構化標籤。
   - 鍵盤與手勢輸入即時儲存。

2. **多維統計與動態看板**：
   - 即時分組概覽與趨勢圖表。
   - 快速篩選與搜尋。

3. **獨立沙箱與本機優先**：
   - 資料儲存在本機獨立沙箱中，保護隱私，離線也能啟動。
   - 一鍵匯出，雲端增量同步。

---

### 💡 人機協作小技巧
- **AI 夥伴協助**：隨時喚起助理，分析眼前的資料。
- **應用即時演化**：切換到上方的 **「應用改進」** 工作台，說出你想改進的地方。`,
};

export function formatFeaturesGuide(appName: string, locale?: string): string {
  // The name is cleaned once, before both places are filled. Without a locale the language of the
  // app counts; "de" gets the English guide, as do other languages without a text of their own.
  return inReplyLanguage(GUIDES, locale)(withoutAppTags(appName));
}
