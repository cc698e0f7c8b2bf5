/**
 * Supplies the wording for prompt expansion in Chinese or English, chosen by one flag. Two
 * functions write the system and user messages for the chat model, and the third fills a template
 * that needs no model. The request itself goes into the user message and the template unchanged.
 */
export function buildOptimizationSystemInstruction(chinese: boolean): string {
  return chinese
    ? '你是提示词专家。请把用户的需求扩写为结构清晰的专业提示词，保留其中的全部要求与事实，保持作品类型不变。只回复提示词本身，不要任何说明。'
    : 'You are an expert in writing prompts. Expand the requirement into a clear, structured, professional prompt. Keep every wish and fact, and the kind of work that is asked for. Reply with the prompt alone, without any comment.';
}

export function buildOptimizationUserPrompt(prompt: string, chinese: boolean): string {
  const request = chinese
    ? '请将以下用户需求智能优化扩写为结构化专业提示词：'
    : 'Intelligently expand and optimize the following requirement into a structured professional prompt:';
  return `${request}\n\n${prompt}`;
}

/** If the scene doesn't tell the kind of work, the prompt doesn't name one: a request for a poem must stay one. */
export function buildFallbackPrompt(prompt: string, scene: string, chinese: boolean): string {
  // The scene changes only the second requirement: "music" asks for consistent style, while
  // "coding" or an unknown scene asks for completeness.
  const isMedia = ['music', 'visual', 'video'].includes(scene);
  if (chinese) {
    const detail = isMedia ? '风格、氛围与细节前后一致。' : '内容完整，结构清晰，细节具体。';
    return `目标：${prompt}\n\n要求：\n1. 保留上面的全部要求。\n2. ${detail}\n3. 直接给出可以使用的成品。`;
  }
  const detail = isMedia
    ? 'Keep style, mood and details consistent.'
    : 'Make it complete, well structured and specific.';
  return `Goal: ${prompt}\n\nRequirements:\n1. Keep everything that is asked for above.\n2. ${detail}\n3. Deliver a result that is ready to use.`;
}
