/**
 * Phrases that begin a new task. Where no separator stands between two tasks, the first phrase of this list decides.
 */
export const STARTERS: readonly string[] = [
  ...['开发一个', '编写一个', '实现一个', '写一个', '制作一个', '设计一个', '画一个', '生成一个'],
  ...['制作一张', '设计一张', '画一张', '生成一张', '做张海报', '做个海报', '做个计算器'],
  ...['开发计算器', '写首', '写一首', '创作一首', '编曲', '作词', '唱首', '创作音乐', '写篇'],
  ...['写一篇', '写段', '写份', '起草', '写故事', '写小说', '撰写', '写代码', '制作一个小游戏'],
];

/** Words that join two tasks, and belong to neither. */
export const CONNECTIVES: readonly string[] = ['并且', '以及', '还有', '同时', '而且'];

/** What may stand between two tasks, as the inside of a character class. */
export const SEPARATORS = '，,;；\\s';

/** A verb asks for something only with how many of it: "画一只" does, "画面" does not. */
export const CHINESE_REQUEST =
  /(?:设计|画|生成|制作|绘制|做|开发|编写|实现|写)(?:[一二两三四五六七八九十几\d]|[个张只首幅篇段份条部款])/;

export const ENGLISH_REQUEST =
  /\b(?:make|create|write|draw|design|generate|compose|build|paint|develop)\s+(?:an?|me|\d+|one|two|three|four|five|six|seven|eight|nine|ten)\b/i;

/** After these a starter tells what the thing is to do: "做一个能写一首诗的应用" is one task. */
export const ABILITY = /(?:能|会|可以|用来|自动|如何|怎么|怎样)$/;

/** What people say before they ask for one thing more. */
export const ASIDES =
  /^(?:[\s,，;；.。!！:：]|(?:and|then|also|now|next|finally|please|plus|(?:can|could|would) you|i(?: want|'d like|’d like|would like) you to|help me(?: to)?)\b|并且|以及|还有|同时|而且|然后|接着|另外|最后|再|也|请|帮我|给我|为我|麻烦|我想要?|我要)+/i;
