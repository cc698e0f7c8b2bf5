/*
 * Registers what a page may ask of the assistant, the notes and other apps. Some requests bring
 * their result back to the page, such as a chat reply or a stored note; others open the assistant
 * and answer at once, without waiting for what the user does there. The marks `interrupts`, `uses`
 * and `needsFront` are what `ensureConsents` goes by, so a capability that starts to open a sheet
 * or spend credits needs the matching mark.
 */
import { normalizeRunnableAppId } from '@/kernel/apps/app-aliases';
import { setAppRefineOpen } from '@/kernel/apps/app-refine';
import { isRunInFront, takeRunTouch } from '@/kernel/apps/run-in-front';
import { requestChat } from '@/kernel/bff/chat/request-chat';
import { postNote } from '@/kernel/bff/notes';
import { TRIAL_APP_ID } from '@/kernel/env/app-id';
import { resolveDefaultNoteTitle } from '@/kernel/i18n/capability-texts';
import { pushScreen } from '@/kernel/nav/go-screen';
import { textOf } from '@/kernel/net/fields';
import { asText, type JsonRecord } from '@/kernel/net/values';
import type { AssistantContext } from '@/kernel/surfaces/overlay/assistant-context';
import { openAssistant } from '@/kernel/surfaces/overlay/overlay-store';
import { registerAppTool, registerCapability } from './capability-registry';
import { givenText } from './given-text';
import { DONE, refuseWith, registerTextCapability } from './text-request';

const DEFAULT_TASK =
  '你是一个专业高效的智能应用助手，请针对用户的请求进行精炼、专业、有价值的回答。';

export function registerAssistantCapabilities(): void {
  registerTextCapability({
    id: 'system.ai.chat',
    tier: 1,
    uses: 'credits',
    label: 'AI 意图推理与分析',
    needs: 'prompt',
    missing: 'prompt_required',
    failed: 'ai_service_unreachable',
    // A `system` text from the page takes the place of the default task; the two are not joined.
    answer: async (prompt, payload) => {
      const result = await requestChat([
        { role: 'system', content: textOf(payload, 'system') ?? DEFAULT_TASK },
        { role: 'user', content: prompt },
      ]);
      return result.ok ? { ok: true, value: result.reply } : { ok: false, failure: result };
    },
  });
  registerTextCapability({
    id: 'system.ai.registerTool',
    tier: 0,
    label: '注册智能体工具',
    needs: 'name',
    missing: 'tool_name_required',
    // The app id is part of the tool's id, so two apps can use the same name: `app_a` with `add`
    // gives `app_a:add`. Without an app id the part before the colon is empty.
    answer: (name, payload, { appId = '' }) => {
      const { parameters } = payload;
      const description = textOf(payload, 'description') ?? '';
      // Text, numbers and `null` are dropped, and the tool is then registered without
      // `parameters`. An array counts as an object here.
      const isObject = typeof parameters === 'object' && parameters !== null;
      registerAppTool({
        appId,
        name,
        description,
        ...(isObject && { parameters }),
        registeredAt: Date.now(),
      });
      return { ok: true, value: { registered: true, toolId: `${appId}:${name}` } };
    },
  });
  registerCapability({
    id: 'system.ai.open',
    tier: 0,
    interrupts: true,
    label: '呼起通用 AI 助理',
    handler: (payload, { appId }) => {
      openAssistant(textOf(payload, 'seed') ?? '', { context: contextOf(payload, appId) });
      return { ok: true };
    },
  });
  registerTextCapability({
    id: 'system.ai.ask',
    tier: 0,
    interrupts: true,
    uses: 'credits',
    label: '向 AI 助理提问',
    needs: 'prompt',
    missing: 'prompt_required',
    answer: (prompt, payload, { appId }) => {
      // `send: true` is why this capability uses credits, while `system.ai.open` passes only a
      // seed and names no use.
      openAssistant(prompt, { context: contextOf(payload, appId), send: true });
      return DONE;
    },
  });
  registerCapability({
    id: 'system.ai.refine',
    tier: 0,
    interrupts: true,
    label: '应用演化与改进',
    handler: (payload) => {
      // Set before the assistant opens, so that it already holds when the sheet comes up.
      setAppRefineOpen(true);
      openAssistant(textOf(payload, 'prompt') ?? '');
      return { ok: true };
    },
  });
  registerCapability({
    id: 'host.memory.write',
    tier: 0,
    label: '写入灵感备忘',
    handler: async (payload) => {
      const text = textOf(payload, ['text', 'prompt']);
      if (!text) return { ok: false, reason: 'text_required' };
      const title = textOf(payload, 'title') ?? resolveDefaultNoteTitle();
      const note = await postNote({ text, title, kind: 'ideas', source: 'other-app' });
      return note ? { ok: true, note } : { ok: false, reason: 'memory_write_failed', note };
    },
  });
  registerTextCapability({
    id: 'host.assistant.send',
    tier: 0,
    interrupts: true,
    uses: 'credits',
    label: '向助理分发指令',
    needs: ['prompt', 'text'],
    missing: 'prompt_required',
    answer: (text) => {
      // Unlike `system.ai.ask`, this passes no `context`, so neither the app's id nor a title from
      // the page goes along with the text.
      openAssistant(text, { send: true });
      return DONE;
    },
  });
  registerTextCapability({
    id: 'host.app.open',
    tier: 0,
    needsFront: true,
    label: '打开应用',
    needs: 'appId',
    missing: 'app_id_required',
    answer: (appId, _payload, { appId: asker = TRIAL_APP_ID, isOwnPage }) => {
      // Only the id is used. Parameters after it would reach the other app as if the user had asked for them.
      const [asked = ''] = appId.split(/[?&#]/);
      // By now `app_b?tab=2` has been cut to `app_b`. The front check, the route and the answer
      // all use the normalized id, so the page may get back another id than it asked for.
      const id = normalizeRunnableAppId(asked);
      // An app that is already in front is not pushed a second time. No touch is needed then, and
      // the answer is still `opened: true`.
      if (!isRunInFront(id)) {
        // The touch is looked up for the app that asks, not for the one to be opened. Orvanta's
        // own pages need none.
        if (!isOwnPage && !takeRunTouch(asker)) return refuseWith('touch_required');
        // Encoded so that the id stays one part of the path: `a/b` becomes `a%2Fb`.
        pushScreen(`/run/${encodeURIComponent(id)}`);
      }
      return { ok: true, value: { opened: true, appId: id } };
    },
  });
}

/** What the page says of itself, for the card above the conversation. */
function contextOf(payload: JsonRecord, appId = ''): AssistantContext {
  // Without a title the card bears the app's id, or an empty title if there is none. Entries of
  // `prompts` that give no text are dropped, and a `prompts` that is not an array is left out
  // altogether.
  const { prompts } = payload;
  const subtitle = textOf(payload, 'subtitle');
  return {
    title: textOf(payload, 'title') ?? appId,
    ...(subtitle && { subtitle }),
    ...(Array.isArray(prompts) && {
      prompts: prompts.map((prompt) => asText(givenText(prompt))).filter((text) => text !== null),
    }),
  };
}
