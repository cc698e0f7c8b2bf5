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
  /** Comes back when the notice arrives or is tapped. */
  data: NoticeData;
  at: number;
}

export type NoticeData = Record<string, unknown>;

export interface NoticeListeners {
  /** Called when a notice arrives while the app runs. */
  onArrived(data: NoticeData): void;
  onTapped(data: NoticeData): void;
  /** Shows it, where the system has no notices of its own. */
  showInApp(notice: LocalNotice, onTap: () => void): void;
}

export interface RearmOptions {
  /**
   * These notices were not scheduled for a while, for example because their account was signed out: those that were due
   * meanwhile have not been shown yet.
   */
  wereAway?: boolean;
}

export interface PermissionQuery {
  read(): Promise<PermissionResponse>;
  ask(): Promise<PermissionResponse>;
}
