/**
 * Lists the auction events, named and numbered, which `analyticsEvents.ts` spreads into its shared
 * maps. Keys must differ between areas, since a later spread overwrites an equal key without any
 * error.
 */
export const auctionsEvents = {
  AUCTION_INFO_MODAL_APPROVE_BID_CANCEL: 'auction_info_modal_approve_bid_cancel',
  AUCTION_INFO_MODAL_APPROVE_BID_OK: 'auction_info_modal_approve_bid_ok',
  AUCTION_INFO_REDIRECT: 'auction_info_redirect',
  AUCTION_INFO_SET_BID: 'auction_info_set_bid',
  AUCTION_INFO_TOGGLE_MORE_INFO: 'auction_info_toggle_more_info',
  EVENT_NEW_BID: 'new_bid',
  FIND_COUPONS_GO_TO_AUCTION: 'find_coupons_go_to_auction',
} as const;

export const auctionsEventNumbers = {
  AUCTION_SHOW_SPRINT_INFO: { number: 101, name: 'auction_show_sprint_info' },
  PRESS_HOME_ACTIVE_AUCTIONS: { number: 102, name: 'press_home_active_auctions' },
} as const;
