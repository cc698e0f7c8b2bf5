/** A browser takes no others for blanks. */
const BLANK = '[\\t\\n\\f\\r ]';
const ATTRIBUTES = `(?:${BLANK}+[\\w:-]+(?:=(?:"[^"]*"|'[^']*'|[^\\s"'=<>\`]+))?)*${BLANK}*`;
/** With which nearly all pages begin. It reads only what a browser reads in the same way: no script can hide in it. */
const START = new RegExp(
  `^${BLANK}*(?:<!doctype[^>]*>${BLANK}*)?(?:<html${ATTRIBUTES}>${BLANK}*)?(?:<head${ATTRIBUTES}>)?`,
  'i',
);

/**
 * Puts markup before all else that the page loads or runs. Its "<head>" may stand after a script, or in a comment: then
 * the markup comes first, and a browser begins the head with it.
 */
export function putFirst(html: string, markup: string): string {
  const [start = ''] = START.exec(html) ?? [];
  // Without it, a browser would draw the page by older rules.
  const doctype = start.trim() === '' && /<!doctype/i.test(html) ? '<!doctype html>' : '';
  return doctype + start + markup + html.slice(start.length);
}

/** In a script's texts and patterns the added backslash changes nothing. */
export function scriptElement(script: string): string {
  return `<script>${script.replace(/<(?=\/script|!--)/gi, '<\\')}</script>`;
}
