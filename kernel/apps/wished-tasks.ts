/** Tasks that the user has just asked for by a tap, until they begin. Links and pages can carry the same parameter. */
const wished = new Set<string>();

export function noteWishedTask(task: object): void {
  wished.add(keyOf(task));
}

/** Once a tap: the same task that comes again has been brought by somebody else. */
export function takeWishedTask(task: object): boolean {
  return wished.delete(keyOf(task));
}

function keyOf(task: object): string {
  return JSON.stringify(task);
}
