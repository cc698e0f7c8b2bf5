interface FileToShare {
  uri: string;
  name?: string;
  mime?: string;
}

/** Shares a file that the page holds, or saves it where the browser shares none. */
export async function shareFile({ uri, name, mime }: FileToShare): Promise<boolean> {
  try {
    const blob = await (await fetch(uri)).blob();
    const file = new File([blob], name || 'file', { type: mime || blob.type });
    if (navigator.canShare?.({ files: [file] })) {
      await navigator.share({ files: [file], title: name });
    } else {
      save(file);
    }
    return true;
  } catch (error) {
    // The user backed out: the file was handed over all the same.
    return error instanceof DOMException && error.name === 'AbortError';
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
