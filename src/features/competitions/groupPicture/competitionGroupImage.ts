interface Pictured {
  imageUrl?: string | null;
}

/** The records of a competition screen that show the picture of the user's group. */
export interface CompetitionPictures {
  floatingCardData?: (Pictured & { rank?: number | null; steps?: number | null }) | null;
  competitionLeaders?: Pictured[] | null;
  leaderboardDataWithZeroSteps?: Pictured[] | null;
  userGroupImage?: string | null;
}

const PODIUM_PLACES = 3;

/** Writes the group's new picture wherever the competition shows it. A group without steps is not on the podium. */
export function setNewGroupImageForCompetitionScreen(competition: CompetitionPictures, imageUrl: string | undefined) {
  const { floatingCardData, competitionLeaders, leaderboardDataWithZeroSteps } = competition;
  const index = (floatingCardData?.rank ?? 0) - 1;
  const isOnPodium = index < PODIUM_PLACES && (floatingCardData?.steps ?? 0) > 0;

  const podium = isOnPodium ? competitionLeaders?.[index] : undefined;
  for (const record of [podium, leaderboardDataWithZeroSteps?.[index], floatingCardData]) {
    if (record) record.imageUrl = imageUrl;
  }
  competition.userGroupImage = imageUrl;
}
