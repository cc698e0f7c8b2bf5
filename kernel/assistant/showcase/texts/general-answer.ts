/*
 * Wraps a request in a general answer of fixed advice, which repeats the request but doesn't
 * otherwise depend on it. The language is chosen by inReplyLanguage.
 */
import { withoutAppTags } from '@/kernel/assistant/im/app-tags';
import { inReplyLanguage, type ReplyTexts } from './reply-language';

const ANSWERS: ReplyTexts<(request: string) => string> = {
  en: (request) => `### ✦ Analysis & Implementation Guidance

Regarding your inquiry: "${request}", here is our structured architectural guidance:

1. **Core Highlights**: settle the key constraints first, then keep the core flow short and clear.
2. **Recommended Steps**:
   - Step 1: build a baseline that does the one thing that matters most.
   - Step 2: polish the small interactions, and make sure that it still works without a connection.
   - Step 3: let scenes and agent models take over more of the routine.`,
  zh: (request) => `### ✦ 智能解答与实践建议

关于你的问题「${request}」，以下是结构化的建议：

1. **核心要点**：先明确关键限制，再让核心流程保持简短清晰。
2. **推荐步骤**：
   - 第一步：搭建最小闭环（MVP），先做好最重要的一件事。
   - 第二步：打磨微交互，并确保没有网络时也能使用。
   - 第三步：用场景模型或智能体模型，把更多日常步骤自动化。`,
  'zh-Hant': (request) => `### ✦ 智慧解答與實作建議

關於你的問題「${request}」，以下是結構化的建議：

1. **核心重點**：先釐清關鍵限制，再讓核心流程保持簡短清楚。
2. **建議步驟**：
   - 第一步：建立最小閉環（MVP），先做好最重要的一件事。
   - 第二步：打磨微互動，並確保沒有網路時也能使用。
   - 第三步：用場景模型或智慧代理模型，把更多日常步驟自動化。`,
};

export function formatGeneralAnswer(request: string, locale?: string): string {
  // The request is the user's own text, quoted in full and not shortened here. Without its app
  // tags it can't put a card into the reply, while its other characters, Markdown among them, are
  // left to withoutAppTags as they are passed.
  return inReplyLanguage(ANSWERS, locale)(withoutAppTags(request));
}
