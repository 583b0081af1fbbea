const COINS_PER_QUESTION = 2;

/** What an article or a video earns: its own total, else what its questions are worth. */
export function describeReward({
  totalReward,
  numOfQuestionsInArticle,
}: {
  totalReward?: number;
  numOfQuestionsInArticle?: number;
}): string {
  const coins = totalReward || COINS_PER_QUESTION * (numOfQuestionsInArticle ?? 0);
  return coins ? `+${coins}` : '--';
}
