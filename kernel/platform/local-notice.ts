import type { PermissionResponse } from 'expo';

/** A notice that the phone shows at its time, also while the app is closed. */
export interface LocalNotice {
  /** Another notice under the same id replaces the one that waits. */
  id: string;
  /** What the phone's settings call its kind. */
  kind: string;
  title?: string;
  body?: string;
  /** Null for a silent one. */
  sound: string | null;
  priority: 'max' | 'high' | 'default';
  /** Comes back with it. */
  data: NoticeData;
  at: number;
}

export type NoticeData = Record<string, unknown>;

export interface NoticeListeners {
  /** It is shown while the app runs. */
  onArrived(data: NoticeData): void;
  onTapped(data: NoticeData): void;
  /** Shows it, where the system has no notices of its own. */
  showInApp(notice: LocalNotice, onTap: () => void): void;
}

export interface RearmOptions {
  /** Nobody has held these notices for a while: what was due in that time has not been shown. */
  wereAway?: boolean;
}

export interface PermissionQuery {
  read(): Promise<PermissionResponse>;
  ask(): Promise<PermissionResponse>;
}
