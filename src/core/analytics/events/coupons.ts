export const couponsEvents = {
  APPROVE_DELIVERY_INFO_BUTTON: 'approve_delivery_info_button',
  COLLECTION_TO_STORE_CLICK: 'collection_to_store_click',
  COUPON_INFO_CAROUSEL_FROM_BUSINESS: 'coupon_info_carousel_from_business',
  COUPON_INFO_CONTACT: 'coupon_info_contact',
  COUPON_INFO_LIKE_PRESSED: 'coupon_info_like_pressed',
  COUPON_INFO_MODAL_AFTER_PURCHASE_CLOSED: 'coupon_info_modal_after_purchase_closed',
  COUPON_INFO_MODAL_AFTER_PURCHASE_OK_BUTTON: 'coupon_info_modal_after_purchase_ok_button',
  COUPON_INFO_MODAL_FAR_FROM_STORE_CLOSED: 'coupon_info_modal_far_from_store_closed',
  COUPON_INFO_MODAL_OUT_OF_STOCK: 'coupon_info_modal_out_of_stock',
  COUPON_TYPES: 'coupon_types',
  EVENT_CLICK_COUPON: 'click_coupon',
  FIND_COUPONS_CATEGORY_SELECTED: 'find_coupons_category_selected',
  FREE_TEXT_SEARCH_TYPE: 'free_text_search_type',
  HOW_IT_WORKS_COUPONS: 'how_it_works_coupons',
  MY_COUPONS_ACTIVATED_COUPONS_LIST: 'my_coupons_activated_coupons_list',
  MY_COUPONS_LIKED_COUPONS_LIST: 'my_coupons_liked_coupons_list',
  MY_COUPONS_LIKE_PRESSED: 'my_coupons_like_pressed',
  NAV_TO_STORE_FROM_MY_COUPONS: 'nav_to_store_from_my_coupons',
  NEW_BUSINESS_TO_STORE_CLICK: 'new_business_to_store_click',
  REFERRAL_SHARE_CODE: 'referral_share_code',
  STORE_SEARCH_COUPONS: 'store_search_coupons',
} as const;

export const couponsEventNumbers = {
  COUPON_INFO_MODAL_AFTER_PURCHASE_COUPON_PRESS_CALL_FOR_ACTIVATION: {
    number: 401,
    name: 'coupon_info_modal_after_purchase_coupon_press_call_for_activation',
  },
  SHOW_HALVREN_NOT_ELIGIBLE_MODAL: { number: 402, name: 'show_halvren_not_eligible_modal' },
  SUCCESS_PURCHASE_FROM_DELIVERY_FORM_SCREEN: { number: 403, name: 'success_purchase_from_delivery_form_screen' },
} as const;
