/** In pixels. The browser keeps 5 MB of texts: a whole photo would fill it, and every later write be refused. */
const SIDE = 256;

/** The middle of a picture that was picked, as an address that holds it. Null for what can't be drawn. */
export async function keepPicture(uri: string): Promise<string | null> {
  try {
    const picture = await createImageBitmap(await (await fetch(uri)).blob());
    const side = Math.min(picture.width, picture.height);
    const canvas = document.createElement('canvas');
    canvas.width = SIDE;
    canvas.height = SIDE;
    const [left, top] = [(picture.width - side) / 2, (picture.height - side) / 2];
    canvas.getContext('2d')?.drawImage(picture, left, top, side, side, 0, 0, SIDE, SIDE);
    return canvas.toDataURL('image/webp', 0.85);
  } catch {
    return null;
  } finally {
    URL.revokeObjectURL(uri);
  }
}

/** Nothing to delete: the picture lies within its address, and goes with the record that holds it. */
export async function dropPicture(_uri: string): Promise<void> {}
