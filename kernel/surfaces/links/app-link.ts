const PAGE_KEYS = ['url', 'cdnUrl', 'cdn_url'];

interface AppPage {
  title?: string;
  url?: string;
}

/** What a link to a micro-app says of its page. */
export function readAppPage(href: string): AppPage {
  const page: AppPage = {};
  try {
    for (const pair of queryOf(href).split('&')) {
      const [key = '', value = ''] = pair.split('=');
      if (key === '' || value === '') continue;
      const name = decodeURIComponent(key);
      if (name === 'title') page.title = decodeURIComponent(value);
      else if (PAGE_KEYS.includes(name)) page.url = decodeURIComponent(value);
    }
  } catch {
    // A broken escape ends the reading; what came before it stands.
  }
  return page;
}

function queryOf(href: string): string {
  const start = href.indexOf('?');
  return start < 0 ? '' : href.slice(start + 1);
}
