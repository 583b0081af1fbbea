export const contentEvents = {
  EVENT_ARTICLE_QUESTION_ANSWER: 'article_question_answer',
  EVENT_ARTICLE_QUESTION_ANSWER_SURVEY: 'article_question_answer_survey',
  EVENT_NAVIGATE_TO_ARTICLE: 'navigate_to_article',
  EVENT_NAVIGATE_TO_ARTICLE_QUESTIONS: 'navigate_to_article_questions',
  GET_PROFESSIONAL_SERVICES_COUPONS_CATEGORY_SELECTED: 'get_professional_services_coupons_category_selected',
  PROFESSIONAL_SERVICES_SEARCH_COUPONS: 'professional_services_search_coupons',
} as const;

export const contentEventNumbers = {
  SHOW_PODCAST_SCREEN: { number: 301, name: 'show_podcast_screen' },
  SHOW_POP_UP_DIDNT_FINISH_PODCAST: { number: 302, name: 'show_pop_up_didnt_finish_podcast' },
} as const;
