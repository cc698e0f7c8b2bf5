const HEAD = /<head(?:\s[^>]*)?>/i;
const BEFORE_HEAD = /^\s*(?:<!doctype[^>]*>\s*)?(?:<html(?:\s[^>]*)?>)?/i;

/** Puts markup before all else that the page loads or runs. By slicing: in a replacement text "$&" means something. */
export function putFirst(html: string, markup: string): string {
  const start = HEAD.exec(html) ?? BEFORE_HEAD.exec(html);
  const at = start ? start.index + start[0].length : 0;
  return html.slice(0, at) + markup + html.slice(at);
}

/** In a script's texts and patterns the added backslash changes nothing. */
export function scriptElement(script: string): string {
  return `<script>${script.replace(/<(?=\/script|!--)/gi, '<\\')}</script>`;
}
