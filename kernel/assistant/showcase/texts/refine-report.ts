/*
 * Writes a proposal for improving an app, with the request, a list of refinements, a code block
 * and a status that says nothing has been changed. The caller supplies the code and says whether
 * it is a style sheet. The code is fenced first, then name, request and code are rid of app tags
 * and filled into the text of the reply language.
 */
import { withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

interface RefineReport {
  appName: string;
  userRequirement: string;
  /** The code is a style sheet, not a script. */
  isModernStyle: boolean;
  /**
   * Bare code without a fence, which formatRefineReport adds.
   */
  dynamicCodeSnippet: string;
  locale?: string;
}

// Nobody could be asked when this is written: it proposes a change, and claims none.
const REPORTS: ReplyTexts<(app: string, requirement: string, code: string) => string> = {
  en: (app, requirement, code) => `### 🛠️ Evolution Proposal for "${app}"

> 🚀 **Status**: 💡 Proposal only, nothing has been changed | Balance: unchanged | Hot-Reload: not started

---

#### 📋 1. Requirement Analysis & Breakdown
For your specific improvement request:
**"${requirement}"**

These refinements on the VOKT container architecture would carry it out:
1. **[Core Logic Enhanced]**: clearer processing, checked input and safe limits;
2. **[Visual & UI Polish]**: a minimal dark ambient theme, larger touch targets and smooth animation;
3. **[Offline-First Storage]**: data kept on the device by \`window.vokt.storage\`;
4. **[AI Co-Pilot Ready]**: room for conversations with the assistant.

---

#### 💻 2. Architecture & Code Changes
${code}

---

#### ✨ 3. Live Hot-Reload Status
The app runs as before. To put this into it, open the app and send the wish in **"App Refine"**: once the change is made, the app gets the hot-reload broadcast (\`notifyAppReload\`) and shows its new version.`,
  zh: (app, requirement, code) => `### 🛠️「${app}」演化改进方案

> 🚀 **状态**：💡 仅为方案，尚未改动 | 算力结算：未扣除 | 沙箱热重载：未开始

---

#### 📋 一、需求分析与拆解
针对你提出的改进需求：
**「${requirement}」**

可在 VOKT 标准容器架构上进行以下改进：
1. **【核心逻辑增强】**：优化处理逻辑，加强输入校验与边界保护；
2. **【视觉与界面打磨】**：极简暗色氛围主题，更大的触控区域与流畅动画；
3. **【离线优先存储】**：通过 \`window.vokt.storage\` 将数据保存在本地；
4. **【AI 协同就绪】**：预留对话式扩展位。

---

#### 💻 二、架构与代码变更
${code}

---

#### ✨ 三、热重载状态
应用仍是原来的版本。如需采用这一方案，请打开应用并在 **「应用改进」** 中发送需求：改动完成后，应用会收到热重载广播（\`notifyAppReload\`）并显示新版本。`,
  'zh-Hant': (app, requirement, code) => `### 🛠️「${app}」演化改進方案

> 🚀 **狀態**：💡 僅為方案，尚未更動 | 算力結算：未扣除 | 沙箱熱重載：未開始

---

#### 📋 一、需求分析與拆解
針對你提出的改進需求：
**「${requirement}」**

可在 VOKT 標準容器架構上進行以下改進：
1. **【核心邏輯增強】**：最佳化處理邏輯，加強輸入驗證與邊界保護；
2. **【視覺與介面打磨】**：極簡暗色氛圍主題，更大的觸控區域與流暢動畫；
3. **【離線優先儲存】**：透過 \`window.vokt.storage\` 將資料儲存在本機；
4. **【AI 協作就緒】**：預留對話式擴充位。

---

#### 💻 二、架構與程式碼變更
${code}

---

#### ✨ 三、熱重載狀態
應用仍是原來的版本。如需採用這一方案，請打開應用並在 **「應用改進」** 中送出需求：更動完成後，應用會收到熱重載廣播（\`notifyAppReload\`）並顯示新版本。`,
};

export function formatRefineReport({
  appName,
  userRequirement,
  isModernStyle,
  dynamicCodeSnippet,
  locale,
}: RefineReport): string {
  // The backticks are escaped because they stand inside a template string. The fence names the
  // language for highlighting, and the line breaks keep its marks on lines of their own, as
  // Markdown needs.
  const code = `\`\`\`${isModernStyle ? 'css' : 'javascript'}\n${dynamicCodeSnippet}\n\`\`\``;
  // All three are strings, so the compiler won't notice if they change places: the order must be
  // that of the functions in REPORTS. The code is cleaned too, as a tag could stand in it as well
  // as in the request.
  return inReplyLanguage(REPORTS, locale)(
    withoutAppTags(appName),
    withoutAppTags(userRequirement),
    withoutAppTags(code),
  );
}
