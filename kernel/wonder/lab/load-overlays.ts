/*
 * Asks for one page of capabilities, reads and compacts the overlays in it, and turns to the guest
 * sources only when none are left and nobody is signed in.
 */
import { fetchCapabilities } from '@/kernel/bff/capabilities/capabilities';
import { isSignedIn } from '@/kernel/session/session-settle';
import { compactOverlays } from './clean-overlays';
import { loadGuestOverlays } from './guest-overlays';
import { WONDER_LAB_IDS } from './lab-ids';
import { type WonderLabOverlay, wonderLabOverlaysFromItems } from './lab-overlay';

/** What the server calls the games now; none when it has nothing to say. */
export async function loadLabOverlays(forceRefresh: boolean): Promise<WonderLabOverlay[]> {
  const page = await fetchCapabilities({ limit: WONDER_LAB_IDS.length });
  const overlays = compactOverlays(wonderLabOverlaysFromItems(page?.items ?? []));
  // A missing page counts as an empty one. The session is looked at after the request, so a user
  // who is signed in by then gets the empty list.
  if (overlays.length > 0 || isSignedIn()) return overlays;
  return loadGuestOverlays(forceRefresh);
}
