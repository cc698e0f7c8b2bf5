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

/** What people say before they ask. */
const OPENINGS = [
  '(?:hi|hello|hey)(?: there)?|good (?:morning|afternoon|evening)|orvanta|please|okay|ok|so|and|um',
  '(?:can|could) you (?:please )?tell me|tell me|do you know|i have a (?:quick )?question',
  '(?:(?:(?:can|could) you )?show me|i want to know|i.d like to know|i would like to know|i don.t know)(?= how)',
  'hallo|moin|servus|guten (?:tag|morgen|abend)|bitte|ich habe eine frage|wei(?:ß|ss)t du',
  '(?:kannst|könntest) du mir (?:bitte )?(?:sagen|erklären)|sag mir|ich (?:will|möchte) wissen',
  'zeig mir(?=,? wie (?:ich|man))',
  'bonjour|salut|peux-tu me dire|pouvez-vous me dire|dis-moi|j.ai une question',
  'hola|buenos días|puedes decirme|dime|quiero saber|tengo una pregunta',
  'olá|oi|bom dia|(?:você )?pode me dizer|quero saber|tenho uma pergunta',
  'ciao|buongiorno|puoi dirmi|dimmi|vorrei sapere|ho una domanda',
  'привет|здравствуйте|можешь сказать|скажите|скажи|подскажите|подскажи',
  'hoi|hej|hei|halo|hai|merhaba|xin chào|مرحبا',
].join('|');
const OPENING = new RegExp(
  `^(?:[^\\p{L}]*(?:(?:${OPENINGS})(?![\\p{L}\\p{M}])|[你您]好|[请請][问問]|我?想知道|告[诉訴]我))+[^\\p{L}]*`,
  'u',
);

/** "Explain this code" asks, "Explain this in a video" does not. */
const EXPLAIN = /^explain this (?!in )/;

/** Other languages have them near an end. In the middle they may tell what the thing to be made is for. */
const ASKING =
  '(?:怎|如何|[为為]何|[为為]什|什[么麼]|哪(?!吒)|多[少久]|[谁誰]|なぜ|どう(?!ぶつ)|何[がをで]|왜|어떻게|ทำไม|อะไร|อย่างไร|ยังไง)';
const NEAR_AN_END = new RegExp(
  `^.{0,2}${ASKING}|${ASKING}[^的]{0,3}$|(?:どうやって|어떻게|कैसे|nasıl) ?\\S{1,9}$`,
);

/**
 * Somebody wants to know something, and not to have something made. A question mark doesn't tell: "Can you draw me a cat?"
 * wants a picture.
 */
export function isQuestion(text: string): boolean {
  // In Italian "come" asks how, in English a wish begins with it.
  const words = text
    .trim()
    .toLowerCase()
    .replace(OPENING, '')
    .replace(/^come up /, '');
  const [first = ''] = /\p{L}[\p{L}\p{M}]*/u.exec(words) ?? [];
  return FIRST_WORDS.has(first) || EXPLAIN.test(words) || NEAR_AN_END.test(words);
}
