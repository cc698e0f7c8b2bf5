/** The way to the sheets for everyone outside. @public */

export {
  chromeWayBackTo,
  dropAuthStep,
  restoreChromeTrail,
  resumeStoredChromeIntent,
} from './chrome-account';
export {
  concludeChromeIntentPageHop,
  parkChromeIntentForPageHop,
  releaseChromeIntentPageHop,
} from './chrome-intent';
export {
  closeOrderHistory,
  isRoomForAuth,
  offerAuthAfterExpiry,
  openAppearance,
  openAuth,
  openCheckin,
  openCompute,
  openFavorites,
  openInbox,
  openMembershipBenefits,
  openOrderHistory,
  openProfile,
  openProfileEdit,
  openPublishCenter,
  openSettings,
  openVip,
  requestCheckoutSignIn,
} from './chrome-open';
export {
  chromeCheckoutSeed,
  chromeFavoritesTab,
  chromeVipAntomMethod,
  chromeVipForceAntom,
  chromeVipForceStripe,
  chromeVipPlanId,
} from './chrome-seeds';
export {
  backChromeSheet,
  chromeSheetCanGoBack,
  closeChromeSheet,
  currentChromeSheet,
  subscribeChromeSeeds,
  subscribeChromeSheet,
} from './chrome-trail';
