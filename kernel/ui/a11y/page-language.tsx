/** On a phone the screen reader goes by the system's language and the letters it meets. */
export function PageLanguage() {
  return null;
}
