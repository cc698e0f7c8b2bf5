/*
 * Reads the address into memory with `fetch` and rewraps it as a `File`, which carries name, type
 * and size.
 */
import type { FileForForm, FormFile } from './file-for-form';

export async function findFormFile({ uri, name, mime }: FileForForm): Promise<FormFile | null> {
  try {
    const content = await (await fetch(uri)).blob();
    const file = new File([content], name, { type: mime });
    return { size: file.size, addTo: (form, field) => form.append(field, file) };
  } catch {
    return null;
  }
}
