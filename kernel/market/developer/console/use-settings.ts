/*
 * Holds the state behind an editor of platform settings: the rows last read, the latest read
 * failure, one open draft and the keys being saved. A save turns the draft into a value and sends
 * it; if the outcome is unknown, it reads the list again to see whether the value arrived. Success
 * patches the row at once, closes its draft and starts another read, so that the server's own
 * version can replace the patch.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import {
  askEconomicConfigRows,
  askEconomicConfigUpdate,
  type EconomicConfigRow,
} from '@/kernel/bff/credits/economic-config-console';
import { DEVELOPER_TEXTS } from '@/kernel/i18n/english/developer';
import { useTexts } from '@/kernel/i18n/use-texts';
import { paidOf } from '@/kernel/net/paid';
import type { Failure } from '@/kernel/net/result';
import { serverWords } from '@/kernel/net/server-words';
import { useLatestRun } from '@/kernel/ui/state/use-latest-run';
import { showToast } from '@/kernel/ui/toast/show-toast';
import { readDraft, valueText } from './setting-value';

interface EditedSetting {
  key: string;
  draft: string;
}

/** The settings of the platform, read whenever the console opens. What is being edited stays while it is closed. */
export function useSettings(visible: boolean) {
  const texts = useTexts(DEVELOPER_TEXTS).economics;
  const { common } = useTexts();
  const run = useLatestRun();
  const [rows, setRows] = useState<readonly EconomicConfigRow[] | null>(null);
  const [failure, setFailure] = useState<Failure | null>(null);
  const [edited, setEdited] = useState<EditedSetting | null>(null);
  const [saving, setSaving] = useState<readonly string[]>([]);

  async function read() {
    // The promise is held here so that one request both feeds the state through run and gives its
    // answer to the caller, which save needs to compare values.
    const asking = askEconomicConfigRows();
    await run(
      () => asking,
      (answer) => {
        // A failed read leaves the earlier rows in place and only records the failure.
        if (answer.ok) setRows(answer.value);
        setFailure(answer.ok ? null : answer.failure);
      },
    );
    return asking;
  }
  const readNow = useEffectEvent(() => void read());
  useEffect(() => {
    if (visible) readNow();
  }, [visible]);

  async function save(row: EconomicConfigRow, draft: string) {
    const key = row.configKey;
    const typed = readDraft(row, draft);
    if (!typed.ok) {
      const { toastInvalidNumber, toastInvalidJson } = texts;
      showToast(typed.expected === 'json' ? toastInvalidJson : toastInvalidNumber, {
        type: 'warning',
      });
      return;
    }
    setSaving((keys) => [...keys, key]);
    const answer = await askEconomicConfigUpdate(key, typed.value);
    // It counts for everybody, so nobody is to read "failed" while the server has taken it.
    const listed = paidOf(answer) === 'unknown' ? await read() : null;
    // With a known outcome listed is null, so this is falsy and the answer alone decides.
    const isListed = listed?.ok && listed.value.some((now) => isSame(now, key, typed.value));
    setSaving((keys) => keys.filter((other) => other !== key));
    if (!answer.ok && !isListed) {
      const failed = listed?.ok === false ? common.unreachedBody : texts.toastFailed;
      showToast(serverWords(answer.failure) ?? failed, { type: 'error' });
      return;
    }
    showToast(texts.toastSuccess, { type: 'success' });
    const changed = { ...row, configValue: typed.value };
    setRows((known) => known?.map((other) => (other.configKey === key ? changed : other)) ?? null);
    // Another one may be edited by now.
    setEdited((now) => (now?.key === key ? null : now));
    void read();
  }

  return {
    rows,
    failure,
    read,
    edited,
    saving,
    edit: ({ configKey: key, configValue }: EconomicConfigRow) =>
      setEdited({ key, draft: valueText(configValue) }),
    type: (draft: string) => setEdited((now) => now && { ...now, draft }),
    cancel: () => setEdited(null),
    save,
  };
}

/**
 * Values are compared by their text, so 60 and '60' count as the same, while objects match only if
 * their keys come in the same order.
 */
function isSame({ configKey, configValue }: EconomicConfigRow, key: string, value: unknown) {
  return configKey === key && valueText(configValue) === valueText(value);
}
