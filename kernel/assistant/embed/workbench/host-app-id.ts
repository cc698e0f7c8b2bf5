const HOST_ID_FORM = /^[a-z][a-z0-9-]{0,63}$/;

/** Whose conversations these are: those of one user in one host. Throws for a host that no server would take. */
export function assistantSessionKey(hostAppId: string, userId?: string | null): string {
  const id = hostAppId.trim();
  if (!HOST_ID_FORM.test(id)) {
    throw new Error(
      `[assistant-ui] Invalid hostAppId "${hostAppId}" — expected ${HOST_ID_FORM.source} (same shape as the BFF's sanitizeHostId).`,
    );
  }
  return `${id}:${userId?.trim() || 'guest'}`;
}
