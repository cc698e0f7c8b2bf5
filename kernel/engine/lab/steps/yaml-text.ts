/** A record as indented text, the way plans are written down elsewhere. */
export function objectToYamlString(value: object, level = 0): string {
  const indent = '  '.repeat(level);
  return Object.entries(value)
    .flatMap(([key, entry]) => {
      const name = `${indent}${key}:`;
      if (Array.isArray(entry)) {
        return [name, ...entry.map((item) => `${indent}  - ${itemText(item, level + 2)}`)];
      }
      if (isNested(entry)) return [name, objectToYamlString(entry, level + 1)];
      return `${name} ${typeof entry === 'string' ? JSON.stringify(entry) : plainText(entry)}`;
    })
    .join('\n');
}

/** The first entry of a nested item stands on the line of the dash. */
function itemText(item: unknown, level: number): string {
  return isNested(item) ? objectToYamlString(item, level).trimStart() : plainText(item);
}

function isNested(value: unknown): value is object {
  return typeof value === 'object' && value !== null;
}

/** Without quotes, unless the text would then read as something else. */
function plainText(value: unknown): string {
  const text = String(value ?? null);
  return /["\\\n\r]/.test(text) ? JSON.stringify(text) : text;
}
