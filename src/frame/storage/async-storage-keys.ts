/** Every key that the app writes into the device's key-value storage. */
export const ASYNC_STORAGE_KEYS = {
  food: {
    hasCompletedFindMenuOnboarding: 'food:hasCompletedFindMenuOnboarding',
    hasCompletedHomeOnboarding: 'food:hasCompletedHomeOnboarding',
    setting: 'food:setting',
  },
  global: {
    selectedLanguage: 'global:selectedLanguage',
    setting: 'global:setting',
  },
  calculator: {
    percentMovement: 'calculator:percentMovement',
    congratsModalDismiss: 'calculator:congratsModalDismiss',
    temporaryProfileImage: 'calculator:temporaryProfileImage',
    newCalculator: 'calculator:newCalculator',
  },
  review: {
    firstOpenedDate: 'review:firstOpenedDate',
    lastStoreReviewRequestDate: 'review:lastStoreReviewRequestDate',
    lastOpenedDates: 'review:lastOpenedDates',
  },
  letter: {
    lastVisitedMailbox: 'letter:lastVisitedMailbox',
    lastSentLetter: 'letter:lastSentLetter',
    temporaryLetter: 'letter:temporaryLetter',
  },
  cheer: {
    temporaryRequestCelebrity: 'cheer:temporaryRequestCelebrity',
    lastWrittenCheerMessage: 'cheer:lastWrittenCheerMessage',
  },
  dashboard: {
    // The digit belongs to the stored key: an earlier tip used the plain one.
    hasPressedDischargeTracker: 'dashboard:hasPressedDischargeTracker1',
  },
  benefit: {
    lastBenefitTabSeenAt: 'benefit:lastBenefitTabSeenAt',
  },
  toastNotice: {
    viewedToastNoticeIds: 'toastNotice:viewedToastNoticeIds',
  },
} as const;
