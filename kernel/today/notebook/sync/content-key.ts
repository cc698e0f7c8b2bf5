interface Written {
  title: string;
  body: string;
}

const LEAST = ':::'.length;

/** Two rows with the same key say the same thing. Null for one that says nothing. */
export function contentKey({ title, body }: Written): string | null {
  const key = [title, body].map((text) => text.trim().replace(/\s+/g, ' ')).join(':::');
  return key.length > LEAST ? key : null;
}
