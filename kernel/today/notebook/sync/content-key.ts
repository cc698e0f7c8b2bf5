interface Written {
  title: string;
  body: string;
  /** The device has only the beginning of the text. */
  isCut?: boolean;
}

const LEAST = ':::'.length;

/** Two rows with the same key say the same thing. Null for one that says nothing, or more than the device knows. */
export function contentKey({ title, body, isCut }: Written): string | null {
  if (isCut) return null;
  const key = [title, body].map((text) => text.trim().replace(/\s+/g, ' ')).join(':::');
  return key.length > LEAST ? key : null;
}
