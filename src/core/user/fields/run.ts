/** What holds for this run of the app only, and is never stored. */
export const runFields = {
  showSelfServiceBottomBar: false,
  isPublicProfileSending: false,
  isMailingListOptInSending: false,
  modalHalvrenAppErrorIsVisible: false,
};
