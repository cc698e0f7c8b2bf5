import {
  deleteAppStorageFromCloud,
  fetchAppStorageFromCloud,
  syncAppStorageToCloud,
} from '@/kernel/bff/checkin/app-storage';
import { fetchAppState, saveAppState } from '@/kernel/bff/creation/app-state-api';
import type { Result } from '@/kernel/net/result';
import type { WorkspaceBucket } from '@/kernel/workspace/bucket';

/** Where a micro-app's value is kept in the user's account. */
interface AccountPlace {
  /** The value is null where the account holds none. */
  read(): Promise<Result<{ value: string | null }>>;
  /** Resolves to whether the account has it now. */
  write(value: string | null): Promise<boolean>;
  /**
   * Whether a value that is missing in the account was deleted on another device, so that it is deleted here too.
   * Otherwise the device keeps its value and sends it to the account again.
   */
  readonly deletes: boolean;
}

/** The name of a value, on the device and in the account's storage alike. No page reaches another app's or account's. */
export function appValueName(appId: string, bucket: WorkspaceBucket, key: string): string {
  return `app_${appId}.${bucket}:${key}`;
}

/** The state that an app's page hands over as a whole. Pages can't name it: their keys are never empty. */
export function appStateName(appId: string, bucket: WorkspaceBucket): string {
  return appValueName(appId, bucket, '');
}

export function accountPlaceOf(name: string, bucket: WorkspaceBucket): AccountPlace {
  const appId = name.slice('app_'.length, name.indexOf(`.${bucket}:`));
  if (name === appStateName(appId, bucket)) {
    return {
      read: () => fetchAppState(appId),
      write: (value) => saveAppState(appId, value),
      deletes: false,
    };
  }
  return {
    read: () => fetchAppStorageFromCloud(name),
    write: (value) =>
      value === null ? deleteAppStorageFromCloud(name) : syncAppStorageToCloud(name, value),
    deletes: true,
  };
}
