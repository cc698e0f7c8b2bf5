import type { JsonRecord } from '@/kernel/net/values';

/** Several people or devices at work on one plan. Times are in milliseconds. */
export interface CollabSession {
  sessionId: string;
  tenantId?: string;
  playbookId?: string;
  goal: string;
  createdAt: number;
  participants: CollabParticipant[];
  blackboard: CollabBlackboard;
}

export interface CollabParticipant {
  id: string;
  name: string;
  role: 'owner' | 'contributor';
  joinedAt: number;
  lastHeartbeat: number;
  device: string;
}

/** What the participants share. */
export interface CollabBlackboard {
  version: number;
  data: JsonRecord;
  lastModifiedAt: number;
}
