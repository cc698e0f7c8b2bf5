/**
 * Tasks that the user has just asked for with a tap, until they begin. Links and pages can bring tasks too, by the same
 * address parameter, and those need the user's consent first.
 */
const wished = new Set<string>();

export function noteWishedTask(task: object): void {
  wished.add(keyOf(task));
}

/** True only once for each tap. If the same task comes again, a link or a page has brought it, not the user. */
export function takeWishedTask(task: object): boolean {
  return wished.delete(keyOf(task));
}

function keyOf(task: object): string {
  return JSON.stringify(task);
}
