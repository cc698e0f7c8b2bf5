/**
 * Words that say nothing about what somebody looks for, one line for each language. The languages that are missing here
 * don't write such words separately.
 */
const WRITTEN = [
  'the and for with from into your you that this',
  'der die das den dem des ein eine einen einer und für mit von aus zum zur',
  'les des une pour avec dans sur par est que qui',
  'los las una para por con del que',
  'uma para por com dos das que',
  'gli una per con del della dei che',
  'het een voor met van',
  'och för med ett som från',
  'for med som til fra',
  'için ile bir',
  'dan untuk dengan yang dari',
  'cho với của các một',
  'и в на для с по от из что как',
  'في من على عن مع إلى',
  'के का की को में से और पर लिए',
];

const SMALL_WORDS: ReadonlySet<string> = new Set(WRITTEN.join(' ').split(' '));

/** Latin words of one or two letters, such as "a": they are found everywhere. */
const TOO_SHORT = /^\p{Script=Latin}{1,2}$/u;

/** Whether a word, in lower case, counts for nothing without the others. */
export function isSmallWord(word: string): boolean {
  return TOO_SHORT.test(word) || SMALL_WORDS.has(word);
}
