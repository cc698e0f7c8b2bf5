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
const GREETING =
  /^[^\p{L}]*(?:hi|hello|hey|hallo|guten tag|bonjour|salut|hola|buenos días|olá|oi|bom dia|ciao|buongiorno|hoi|hej|hei|halo|hai|merhaba|xin chào|привет|здравствуйте|مرحبا)[^\p{L}\p{M}]+/u;

/** Other languages have them near an end. In the middle they may tell what the thing to be made is for. */
const ASKING =
  '(?:怎|如何|[为為]何|[为為]什|什[么麼]|哪(?!吒)|多[少久]|[谁誰]|なぜ|どう(?!ぶつ)|何[がをで]|왜|어떻게|ทำไม|อะไร|อย่างไร|ยังไง)';
const NEAR_AN_END = new RegExp(
  `^.{0,2}${ASKING}|${ASKING}[^的]{0,3}$|(?:どうやって|어떻게|कैसे|nasıl) ?\\S{1,9}$`,
);

/** "Can you tell me how to cook?" asks, too. "An app that tells me how to cook" has named a thing before. */
const HOW =
  /\b(?:how (?:to|do|can|should)|explain this) |wie (?:man|ich) |comment (?:faire|créer) |cómo |come (?:si|fare|creare) |como (?:fazer|criar) |как (?:сделать|создать) |怎|如何/;
const THING =
  /\b(?:an?|on|about|make|build|create|write|draw|design|eine?n?|une?|una|uma?)\b(?! (?:quick )?(?:question|frage|pregunta|domanda|pergunta))|сдела|созда|[个個张張首篇做写寫画畫作开開]/;

/**
 * Somebody wants to know something, and not to have something made. A question mark doesn't tell: "Can you draw me a cat?"
 * wants a picture.
 */
export function isQuestion(text: string): boolean {
  // In Italian "come" asks how, in English a wish begins with it.
  const words = text
    .trim()
    .toLowerCase()
    .replace(GREETING, '')
    .replace(/^come up /, '');
  const [first = ''] = /\p{L}[\p{L}\p{M}]*/u.exec(words) ?? [];
  if (FIRST_WORDS.has(first) || NEAR_AN_END.test(words)) return true;
  const how = words.search(HOW);
  return how >= 0 && !THING.test(words.slice(0, how));
}
