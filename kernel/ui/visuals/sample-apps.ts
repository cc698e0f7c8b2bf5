/**
 * The platform's sample apps that are known by their look, by the digits behind "app_" in their ids. The starter
 * lists build their ids from these, so that both always name the same apps.
 */
export const SAMPLE_APP_DIGITS = {
  lineageBook: 'fb54da976a',
  presentLedger: '7867d7b830',
  firstSolids: 'f525469a6e',
  emergencyTree: '8fa93af2a3',
  eveningHandoff: '3abe09c5be',
  deepWork: '056579262a',
  routineTracker: 'bb7fee5a9b',
  alumniMap: '6154b913a4',
  alumniMentors: 'a616576bb1',
  reunionBoard: 'a3076fa694',
  permitDesk: '77b8495edf',
  salonBoard: '6661ba6652',
  cardTriage: '04e4a95192',
  tripExpenses: '92b56824f6',
  coldChainLive: 'f5e7f53c5a',
  dustWatchLive: 'e53d7a4896',
  alumniCircle: '7351eedb50',
} as const;

/** The names that their titles begin with in every language. */
export const SAMPLE_APP_NAMES = {
  eveningHandoff: 'Evening Handoff',
  deepWork: 'Deep Work',
  petPulse: 'Pet Pulse',
  permitDesk: 'Permit Desk',
  salonBoard: 'Salon Board',
  coldChain: 'Cold Chain',
  dustWatch: 'Dust Watch',
  cardVote: 'Card Vote',
} as const;
