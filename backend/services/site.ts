import { Hono } from 'hono';

const PAGES = { privacy: 'Privacy Policy', terms: 'Terms of Service', support: 'Support' };

/** The product's web site: the pages that the app links to. */
export function site(): Hono {
  const service = new Hono();
  for (const [name, title] of Object.entries(PAGES)) {
    service.get(`/${name}.html`, (context) => {
      return context.html(`<!doctype html><title>${title}</title><h1>${title}</h1>`);
    });
  }
  return service;
}
