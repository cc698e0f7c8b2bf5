/** With what questions begin, in languages that part their words. Many are typed without a mark. */
const FIRST_WORDS = new Set(
  `how why what who where when which is are does did should
  wie warum wieso woher was wer wann wo welche welcher welches ist sind
  comment combien pourquoi quand où quel quelle quels quelles est
  cómo qué cuál cuánto cuándo dónde quién como qual quanto quando quem come perché cosa quale
  hoe waarom wat welke hur varför vad hvordan hvorfor hva
  bagaimana apa apakah mengapa kenapa nasıl neden niçin
  как почему зачем что кто где когда сколько كيف لماذا ماذا ما कैसे क्यों`.split(/\s+/),
);
/** Other languages have them near an end. In the middle they may tell what the thing to be made is for. */
const ASKING =
  '(?:怎|如何|[为為]何|[为為]什|什[么麼]|哪(?!吒)|多少|[谁誰]|なぜ|どう(?!ぶつ)|何[がをで]|왜|어떻게|ทำไม|อะไร)';
const NEAR_AN_END = new RegExp(`^.{0,2}${ASKING}|${ASKING}[^的]{0,3}$`);

/**
 * Somebody wants to know something, and not to have something made. A question mark doesn't tell: "Can you draw me a cat?"
 * wants a picture.
 */
export function isQuestion(text: string): boolean {
  // In Italian "come" asks how, in English a wish begins with it.
  const words = text
    .trim()
    .toLowerCase()
    .replace(/^come up /, '');
  const [first = ''] = /\p{L}[\p{L}\p{M}]*/u.exec(words) ?? [];
  return FIRST_WORDS.has(first) || NEAR_AN_END.test(words);
}
