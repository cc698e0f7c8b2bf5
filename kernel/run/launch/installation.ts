import { parseJson } from '@/kernel/net/parse-json';
import { asText, isRecord } from '@/kernel/net/values';
import { randomHex } from '@/kernel/platform/random-hex';
import { createSingleFlight } from '@/kernel/signals/single-flight';
import { readKv, setKv } from '@/kernel/storage/kv-store';

/** Identifies this installation of Orvanta, no matter who uses it. */
export interface InstallationIdentity {
  installationKey: string;
  deviceId: string;
}

const INSTALLATION_KEY = 'orvanta.install';

/** Made at the first call. Null when the device does not say whether it holds one: a new one would replace it. */
export const readInstallation = createSingleFlight(
  async (): Promise<InstallationIdentity | null> => {
    const { failed, text } = await readKv(INSTALLATION_KEY);
    if (failed) return null;
    const kept = parseInstallation(text);
    if (kept) return kept;
    const made = { installationKey: `inst_${randomHex(32)}`, deviceId: `dev_${randomHex(16)}` };
    await setKv(INSTALLATION_KEY, JSON.stringify(made));
    return made;
  },
);

function parseInstallation(text: string | null): InstallationIdentity | null {
  const record = parseJson(text);
  if (!isRecord(record)) return null;
  const installationKey = asText(record.installationKey, { pattern: /^inst_[0-9a-f]{64}$/ });
  const deviceId = asText(record.deviceId, { pattern: /^dev_[0-9a-f]{32}$/ });
  return installationKey && deviceId ? { installationKey, deviceId } : null;
}
