import type { FileToShare, Handover } from './handover';

/** Shares a file that the page holds, or saves it where the browser shares none. */
export async function shareFile({ uri, name, mime }: FileToShare): Promise<Handover> {
  try {
    const blob = await (await fetch(uri)).blob();
    const file = new File([blob], name || 'file', { type: mime || blob.type });
    const outcome = await offer(file);
    if (outcome) return outcome;
    save(file);
    return 'saved';
  } catch {
    return null;
  }
}

/** Null where the browser shares no such file, or takes the touch for forgotten: the file may have been long in coming. */
async function offer(file: File): Promise<Handover> {
  if (!navigator.canShare?.({ files: [file] })) return null;
  try {
    await navigator.share({ files: [file], title: file.name });
    return 'shared';
  } catch (error) {
    return error instanceof DOMException && error.name === 'AbortError' ? 'dismissed' : null;
  }
}

function save(file: File): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  // Not at once: the browser begins to read when this task is over.
  setTimeout(() => URL.revokeObjectURL(link.href), 60_000);
}
