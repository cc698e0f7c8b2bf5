/** The text of a note or to-do for whoever reads or copies it: all that the device has, with a sign if there is more. */
export function bodyToRead({ body, isCut }: { body: string; isCut?: boolean }): string {
  return isCut ? `${body}…` : body;
}
