const FULL_WIDTH_OFFSET = 0xfee0;

/** What was typed as an account: in ASCII where a keyboard gave full-width signs, and without blanks. */
export function foldAccountText(text: string): string {
  return text
    .replace(/[\uff01-\uff5e]/g, (sign) =>
      String.fromCharCode(sign.charCodeAt(0) - FULL_WIDTH_OFFSET),
    )
    .replace(/\s/g, '');
}
