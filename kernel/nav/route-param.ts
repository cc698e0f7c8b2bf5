/** A query parameter as the router gives it: a repeated one comes as a list. */
export type RouteParam = string | string[] | undefined;

export function firstParam(value: RouteParam): string | undefined {
  return Array.isArray(value) ? value[0] : value;
}

/** Where an address leads, its query and one trailing slash aside. */
export function pathOf(address: string): string {
  const [path = ''] = address.split('?');
  return path.length > 1 && path.endsWith('/') ? path.slice(0, -1) : path;
}

/** The address of a path with these parameters. */
export function withQuery(path: string, params: Readonly<Record<string, RouteParam>>): string {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(params)) {
    const text = firstParam(value);
    if (typeof text === 'string') query.set(name, text);
  }
  const search = query.toString();
  return search ? `${path}?${search}` : path;
}
