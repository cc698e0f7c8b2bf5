import { createDraftCell } from '@/kernel/session/draft-cell';
import type { TypedProfile } from './edit-state';

/** What somebody has typed in the form and not saved. It outlives the sign-in that may come between. */
export const typedProfile = createDraftCell<TypedProfile>(
  { name: null, bio: null },
  'profile edit',
);
