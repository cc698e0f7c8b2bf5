const OPENING =
  /^(?:好的|当然可以|没问题|sure|certainly|here is|here's)[，,！!\s]*(?:这是|已为您)?(?:优化|整理|扩充)?后?的提示词(?:如下)?[:：\r\n]*/i;
const CLOSING =
  /(?:希望这个提示词|希望这份提示词|如果您还需要|如有其他需求|hope this helps|feel free)[^\r\n]*$/i;

/** The prompt alone, without what models like to say around it. */
export function cleanOptimizedPrompt(text: string): string {
  let prompt = text.trim();
  if (prompt.startsWith('```')) {
    prompt = prompt
      .replace(/^```[a-z]*(?:\r?\n)?/i, '')
      .replace(/(?:\r?\n)?```$/, '')
      .trim();
  }
  return prompt.replace(OPENING, '').replace(CLOSING, '').trim();
}
