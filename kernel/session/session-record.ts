export interface GuestSession {
  kind: 'guest';
}

export interface SignedInSession {
  kind: 'signed-in';
  token: string;
  userId: string;
}

export type Session = GuestSession | SignedInSession;
