/**
 * Gives the empty states of shared screens their texts, mostly as a title with a matching Body
 * key, plus a few small labels such as the one that marks a sample preview.
 */
export const enSurface = {
  emptyTitle: 'Quiet for now',
  emptyBody: 'Your work and notes will gather here.',
  goCreate: 'Create',
  goWrite: 'Write a note',
  emptyInbox: 'No new messages',
  emptyInboxBody: 'Important notices will appear here.',
  emptyDiscover: 'Nothing new in this channel',
  emptyDiscoverBody: 'Try another channel, or check back later.',
  moreSub: 'Everything in this rail — tap a row to open it.',
  emptyProfile: 'Profile is syncing',
  samplePreview: 'Sample preview',
  likeNoted: 'Resonated',
};
