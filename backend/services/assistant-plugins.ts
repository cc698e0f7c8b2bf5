/*
 * Lists the plugins of the assistant and acknowledges calls to them. Invoking runs nothing: it
 * only checks that the id is known and echoes it.
 */
import { Hono } from 'hono';
import { found, readTexts, refuse } from '../http.ts';

const HOST = 'orvanta-app';

/**
 * The rows are built while the module loads, which works because plugin below is a hoisted
 * function declaration; a const in its place would not be ready yet.
 */
const PLUGINS = [
  plugin('creation.music', 'tool', 'Music', '音乐'),
  plugin('creation.visual', 'tool', 'Picture', '图片'),
  plugin('assistant.writing', 'skill', 'Writing', '写作'),
  plugin('system.inbox', 'tool', 'Messages', '消息'),
  plugin('system.feedback', 'tool', 'Feedback', '反馈'),
  plugin('surface.options', 'block', 'Choices', '选项'),
];

/** Work that is asked for elsewhere in the app; the assistant offers none of it. */
const UNLISTED = ['creation.video', 'assistant.coding', 'assistant.analysis'];

/** What the assistant of an app can do besides talking. */
export function assistantPlugins(): Hono {
  const service = new Hono();
  service.get('/v1/assistant/plugins', (context) => {
    // Without a host the app's own is assumed; another host gets an empty list, not an error.
    const host = context.req.query('host') ?? HOST;
    return found(context, { host, items: host === HOST ? PLUGINS : [] });
  });
  service.post('/v1/assistant/plugins/invoke', async (context) => {
    const { plugin_id: id } = await readTexts(context);
    // The template turns a missing id into "undefined", which matches no plugin and ends in the
    // 404.
    const known = [...UNLISTED, ...PLUGINS.map((row) => row.id)].includes(`${id}`);
    return known
      ? context.json({ ok: true, plugin_id: id })
      : refuse(context, 404, 'There is no such plugin');
  });
  return service;
}

function plugin(id: string, kind: string, title_en: string, title_zh: string) {
  return { id, kind, surfaces: ['dock'], display: true, invoke: true, title_en, title_zh };
}
