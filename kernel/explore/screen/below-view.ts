/** As many as the hero cards and the first screen of rows hold. */
const IN_VIEW = 5;

type Rows<T> = readonly T[] | null;

/** What came by itself takes its place further down: nothing moves that the user may be about to tap. */
export function putBelowView<T extends { id: string }>(shown: Rows<T>, news: Rows<T>): Rows<T> {
  if (!shown || !news || shown === news) return news;
  const newest = new Map(news.map((item) => [item.id, item]));
  const inView = shown.slice(0, IN_VIEW).map((item) => newest.get(item.id) ?? item);
  for (const { id } of inView) newest.delete(id);
  return [...inView, ...newest.values()];
}
