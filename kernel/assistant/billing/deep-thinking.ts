/**
 * Finds a keyword anywhere in the text; without a `g` flag, `test` keeps no position between
 * calls.
 */
const ASKS_FOR_DEPTH =
  /深度思考|深度推演|规划|架构|方案分析|deep thinking|deep reasoning|architecture|planning|system design|analysis/i;

export function isDeepThinking(text: string): boolean {
  return ASKS_FOR_DEPTH.test(text);
}
