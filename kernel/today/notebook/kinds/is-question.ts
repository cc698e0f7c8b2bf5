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
  '(?:hi|hello|hey)(?: there)?|good (?:morning|afternoon|evening)|orvanta|please|okay|ok|so|and|but|um|thanks|thank you|sorry',
  '(?:can|could) you (?:please )?tell me|tell me|do you know|i have a (?:quick )?question',
  '(?:(?:can|could) you (?:please )?)?(?:show me|teach me|explain(?: to me)?)(?= how)',
  '(?:(?:i want|i.d like|i would like) to (?:know|learn)|i don.t know)(?= how)',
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
  '(?:怎|如何|[为為]何|[为為]什|什[么麼]|哪(?!吒)|多[少久大长長]|有[没沒]有|[谁誰]|なぜ|どう(?!ぶつ)|何[がをで]|왜|어떻게|ทำไม|อะไร|อย่างไร|ยังไง)';
const NEAR_AN_END = new RegExp(
  `^.{0,2}${ASKING}|${ASKING}[^的]{0,3}$|(?:どうやって|어떻게|कैसे|nasıl) ?\\S{1,9}$`,
);

/** Who asks what they may or have to do wants an answer. "Can I have a picture?" wants the picture. */
const MAY_I = new RegExp(
  '^(?:(?:can|could|may|do|will|am) i|can my|(?:kann|darf|muss) ich|puedo|puis-je|posso)(?!\\p{L})' +
    '(?! (?:please |also )?(?:have|get|see|tener|avoir|ter)(?!\\p{L})|.* (?:haben|bekommen)(?!\\p{L}))',
  'u',
);

/** Chinese asks whether at the end: "编程难学吗", but "能帮我做一个计算器吗" is a wish. */
const WHETHER = new RegExp(
  '^(?!.*(?:[帮幫]|[给給为為替]我|[好行][吗嗎]|可以[吗嗎])|[你您]?(?:能|会|會|可以|可否|可不可以).{0,4}[来來画畫做写寫设設生制製开開])' +
    '.*[吗嗎][?？]?$',
);

/** These sound like questions: "come" asks how in Italian, and the Chinese may go on with what an app is to tell. */
const WISH =
  /^(?:come up |est-ce que (?:tu|vous) p[eo]u|[请請]?[帮幫给給]我[画畫做写寫设設生制製开開])/;

const WAYS = [EXPLAIN, MAY_I, WHETHER, NEAR_AN_END];

/**
 * Somebody wants to know something, and not to have something made. A question mark doesn't tell: "Can you draw me a cat?"
 * wants a picture. Many tell of themselves before they ask.
 */
export function isQuestion(text: string): boolean {
  const last = /[.!。！\n]([^.!。！\n]+[?？])\s*$/.exec(text)?.[1];
  return asks(text) || (last !== undefined && asks(last));
}

function asks(text: string): boolean {
  const words = text.trim().toLowerCase().replace(OPENING, '');
  if (WISH.test(words)) return false;
  const [first = ''] = /\p{L}[\p{L}\p{M}]*/u.exec(words) ?? [];
  return FIRST_WORDS.has(first) || WAYS.some((way) => way.test(words));
}
