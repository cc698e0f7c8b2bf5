/** With what questions begin, in languages that part their words. Many are typed without a mark. */
const FIRST_WORDS = new Set(
  `how why what who where when which is are does did should
  wie warum wieso was wer wann wo welche welcher welches ist sind
  comment pourquoi quand où quel quelle quels quelles est
  cómo qué cuál cuándo dónde quién como qual quando onde quem come perché cosa dove quale
  hoe waarom wat welke hur varför vad hvordan hvorfor hva
  bagaimana apa apakah mengapa kenapa nasıl neden niçin
  как почему зачем что где когда كيف لماذا ماذا कैसे क्यों`.split(/\s+/),
);
/** Other languages have them near an end. In the middle they may tell what the thing to be made is for. */
const ASKING =
  '(?:怎|如何|[为為]何|[为為]什|什[么麼]|哪(?!吒)|多少|[谁誰]|なぜ|どう|何[がをで]|왜|어떻게|ทำไม|อะไร)';
const NEAR_AN_END = new RegExp(`^.{0,2}${ASKING}|${ASKING}.{0,3}$`);

/**
 * Somebody wants to know something, and not to have something made. A question mark doesn't tell: "Can you draw me a cat?"
 * wants a picture.
 */
export function isQuestion(text: string): boolean {
  const words = text.trim().toLowerCase();
  const [first = ''] = /\p{L}[\p{L}\p{M}]*/u.exec(words) ?? [];
  return FIRST_WORDS.has(first) || NEAR_AN_END.test(words);
}
