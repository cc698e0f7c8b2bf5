/** Characters that end a script element, or a line in older engines, wherever they stand. */
const UNSAFE = /[<\u2028\u2029]/g;

/**
 * A value as it stands in a page's script. Titles and names come from anybody: without this, one that holds a closing
 * script tag would end the script and go on as markup.
 */
export function scriptLiteral(value: unknown): string {
  const json = JSON.stringify(value) ?? 'undefined';
  return json.replace(UNSAFE, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);
}
