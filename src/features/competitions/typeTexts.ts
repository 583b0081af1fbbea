import { t, type TextKey } from '@/core/i18n/t';
import { type CompetitionType, competitionTypes } from './competitionTypes';

type TypeText =
  | 'versusTitle'
  | 'endTitle'
  | 'endTitleOneWinner'
  | 'stepsHeader'
  | 'cardSubTitle'
  | 'cardOverSubTitle'
  | 'cardOneWinnerSubTitle'
  | 'beforeSentence'
  | 'processingSentence'
  | 'howToWin'
  | 'winnerTitle';

const TEXTS: Record<number, Record<TypeText, TextKey>> = {
  [competitionTypes.AVG_STEPS_BETWEEN_GROUPS]: {
    versusTitle: 'CorvenaOrg:competitions.versusHeader.title.groups',
    endTitle: 'CorvenaOrg:competitions.endCompetitionVersusHeader.title.groups',
    endTitleOneWinner: 'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.groups',
    stepsHeader: 'CorvenaOrg:competitions.leaderBoard.stepsHeader.average',
    cardSubTitle: 'corvenaOrgHome:competitionCard:subTitle:groups.in.org',
    cardOverSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groups:3leaders',
    cardOneWinnerSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groups:1leader',
    beforeSentence: 'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextGroupVsGroup',
    processingSentence: 'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextGroupVsGroup',
    howToWin: 'corvenaOrg:CompetitionDescription:bodyText1.1',
    winnerTitle: 'CorvenaOrg:winnerPopup.avg.title',
  },
  [competitionTypes.SUM_OF_STEPS_PERSONAL]: {
    versusTitle: 'CorvenaOrg:competitions.versusHeader.title.personal',
    endTitle: 'CorvenaOrg:competitions.endCompetitionVersusHeader.title.personal',
    endTitleOneWinner: 'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.personal',
    stepsHeader: 'CorvenaOrg:competitions.leaderBoard.stepsHeader.total',
    cardSubTitle: 'corvenaOrgHome:competitionCard:subTitle:personal',
    cardOverSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personal:3leaders',
    cardOneWinnerSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personal:1leader',
    beforeSentence: 'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextSumText',
    processingSentence: 'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextSumText',
    howToWin: 'corvenaOrg:CompetitionDescription:bodyText1.2',
    winnerTitle: 'CorvenaOrg:winnerPopup.personal.title',
  },
  [competitionTypes.AVG_STEPS_PERSONAL]: {
    versusTitle: 'CorvenaOrg:competitions.versusHeader.title.avgPersonal',
    endTitle: 'CorvenaOrg:competitions.endCompetitionVersusHeader.title.avgPersonal',
    endTitleOneWinner: 'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.avgPersonal',
    stepsHeader: 'CorvenaOrg:competitions.leaderBoard.stepsHeader.average',
    cardSubTitle: 'corvenaOrgHome:competitionCard:subTitle:personalAvg',
    cardOverSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalAvg:3leaders',
    cardOneWinnerSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalAvg:1leader',
    beforeSentence: 'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextAvgText',
    processingSentence: 'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextAvgText',
    howToWin: 'corvenaOrg:CompetitionDescription:bodyText1.3',
    winnerTitle: 'CorvenaOrg:winnerPopup.avgOrPersonal.title',
  },
  [competitionTypes.IMPROVEMENT_STEPS_PERSONAL]: {
    versusTitle: 'CorvenaOrg:competitions.versusHeader.title.improvementPersonal',
    endTitle: 'CorvenaOrg:competitions.endCompetitionVersusHeader.title.improvementPersonal',
    endTitleOneWinner: 'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.improvementPersonal',
    stepsHeader: 'CorvenaOrg:competitions.leaderBoard.stepsHeader.improvement',
    cardSubTitle: 'corvenaOrgHome:competitionCard:subTitle:personalImprovement',
    cardOverSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalImprovement:3leaders',
    cardOneWinnerSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:personalImprovement:1leader',
    beforeSentence: 'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextImprovementText',
    processingSentence: 'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextPersonalImprovement',
    howToWin: 'corvenaOrg:CompetitionDescription:bodyText1.4',
    winnerTitle: 'CorvenaOrg:winnerPopup.personal.improvement.title',
  },
  [competitionTypes.IMPROVEMENT_STEPS_BETWEEN_GROUPS]: {
    versusTitle: 'CorvenaOrg:competitions.versusHeader.title.improvementGroups',
    endTitle: 'CorvenaOrg:competitions.endCompetitionVersusHeader.title.improvementGroups',
    endTitleOneWinner: 'CorvenaOrg:competitions.endCompetitionVersusHeader.1winner.title.improvementGroups',
    stepsHeader: 'CorvenaOrg:competitions.leaderBoard.stepsHeader.improvement',
    cardSubTitle: 'corvenaOrgHome:competitionCard:subTitle:groupsImprovement',
    cardOverSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groupsImprovement:3leaders',
    cardOneWinnerSubTitle: 'corvenaOrgHome:competitionCard:competitionIsOver.subTitle:groupsImprovement:1leader',
    beforeSentence: 'corvenaOrgHome:competitionCard:beforeCompetitionBottomTextImprovementText',
    processingSentence: 'corvenaOrgHome:competitionCard:processingCompetitionResultBottomTextGroupVsGroupImprovement',
    howToWin: 'corvenaOrg:CompetitionDescription:bodyText1.5',
    winnerTitle: 'CorvenaOrg:winnerPopup.group.improvement.title',
  },
};

/** A text that each competition type words in its own way. It is empty for a type that this version does not know. */
export function getTypeText(type: CompetitionType, name: TypeText): string {
  const key = TEXTS[Number(type)]?.[name];
  return key ? t(key) : '';
}
