interface DataUrl {
  mime: string;
  /** What a file of this kind ends in. */
  extension: string;
  encoding: 'base64' | 'utf8';
  content: string;
}

/** The file that an address holds in itself, null when it holds none. */
export function readDataUrl(url: string): DataUrl | null {
  const parts = /^data:([\w.+-]+\/([\w-]+)[\w.+-]*)[^,]*?(;base64)?,/i.exec(url.trim());
  if (!parts) return null;
  const [head, mime = '', extension = '', isBase64] = parts;
  const content = url.trim().slice(head.length);
  try {
    return {
      mime: mime.toLowerCase(),
      extension: extension.toLowerCase(),
      encoding: isBase64 ? 'base64' : 'utf8',
      content: isBase64 ? content : decodeURIComponent(content),
    };
  } catch {
    return null;
  }
}
