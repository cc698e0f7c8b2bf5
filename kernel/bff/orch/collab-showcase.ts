import type { CollabSession } from './collab-session';

/** What this app calls the device that it runs on. */
export const APP_DEVICE = 'mobile_app';

/** The participant as which this device joins a session. */
export const APP_PARTICIPANT = 'usr_showcase_guest';

const LOADED_AT = Date.now();

/** What a session looks like, where none can be had. */
export const SHOWCASE_COLLAB_SESSION: CollabSession = {
  sessionId: 'cs_showcase_cross_device',
  tenantId: 'tenant_showcase',
  playbookId: 'tpl_hybrid_rag_qa',
  goal: 'Enterprise Knowledge Multi-modal RAG & Hybrid Retrieval',
  createdAt: LOADED_AT - 120_000,
  participants: [
    {
      id: 'usr_showcase_owner',
      name: 'Mira (MacBook Pro)',
      role: 'owner',
      joinedAt: LOADED_AT - 120_000,
      lastHeartbeat: LOADED_AT - 5_000,
      device: 'desktop_mac',
    },
    {
      id: APP_PARTICIPANT,
      name: 'Noah (Orvanta App)',
      role: 'contributor',
      joinedAt: LOADED_AT - 60_000,
      lastHeartbeat: LOADED_AT - 1_000,
      device: APP_DEVICE,
    },
  ],
  blackboard: {
    version: 3,
    data: {
      activeStep: 'step_vector_rerank',
      currentPipelineProgress: 65,
      selectedModelTier: 'speculative_fast',
      recentFindings: ['BM25 score match 0.92', 'Low-confidence slices filtered automatically'],
    },
    lastModifiedAt: LOADED_AT - 8_000,
  },
};
