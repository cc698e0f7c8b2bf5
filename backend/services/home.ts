import { Hono } from 'hono';
import { found } from '../http.ts';
import type { Platform } from '../platform.ts';

/** What the platform decides about the app's first screen: nothing, until a test wishes it. */
export function home(platform: Platform): Hono {
  const service = new Hono();
  const wish = platform.wishes('home', { surface: {}, init: {} });
  service.get('/api/v1/mobile/home/surface', (context) => found(context, wish.surface));
  service.get('/api/v1/mobile/init', (context) => found(context, wish.init));
  return service;
}
