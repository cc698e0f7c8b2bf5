/** Models put what they write in quotes. Those inside belong to it, as in "Don't stop". */
export const SLOGAN_SCRIPT = `
const cleanSlogan = (text) => {
  const marks = '[\\\\s"\\'\`´“”„‟‘’‚‛«»‹›「」『』《》〈〉＂＇]+';
  return String(text).replace(new RegExp('^' + marks + '|' + marks + '$', 'g'), '');
};
`;
