export const SAMPLE_WELCOME_ID = 'showcase-inbox-welcome';

/** What a guest has not read at first. */
export const SAMPLE_UNREAD_IDS: readonly string[] = [SAMPLE_WELCOME_ID];
