/*
 * Registers the capabilities with which a micro-app adds notes to the user's account and lists
 * them. Both file the notes under the app id from the request's context, so an id in the payload
 * has no effect.
 */
import { APP_NOTE_KINDS, fetchNotes, postNote } from '@/kernel/bff/notes';
import { getSystemCapText } from '@/kernel/i18n/capability-texts';
import { oneOf, textOf } from '@/kernel/net/fields';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { registerCapability } from './capability-registry';

/** Where a page without an id keeps its notes. */
const MEMO_APP_ID = 'app_smart_memo';

/** The notes of a micro-app, kept in the user's account. */
export function registerCloudNoteCapabilities(): void {
  registerCapability({
    id: 'system.notes.create',
    tier: 0,
    label: '创建云端便签',
    handler: async (payload, { appId = MEMO_APP_ID }) => {
      const text = textOf(payload, 'text');
      // Refused before anything is sent, as a note needs a text. An unknown `kind`, by contrast,
      // falls back to "ideas".
      if (!text) return { ok: false, reason: 'text_required' };
      const note = await postNote({
        text,
        title: textOf(payload, 'title') ?? undefined,
        kind: oneOf(payload, 'kind', APP_NOTE_KINDS) ?? 'ideas',
        source: 'other-app',
        hostAppId: appId,
      });
      // Without a note from the server nothing was kept, so the toast of success must come after
      // this check.
      if (!note) return { ok: false, reason: getSystemCapText('noteFailed') };
      showToast(getSystemCapText('noteSynced'), { type: 'success' });
      return { ok: true, note };
    },
  });
  registerCapability({
    id: 'system.notes.list',
    tier: 0,
    label: '读取云端便签',
    handler: async (_, { appId = MEMO_APP_ID }) => {
      const data = await fetchNotes(appId);
      return data ? { ok: true, data } : { ok: false, reason: 'cloud_unreachable' };
    },
  });
}
