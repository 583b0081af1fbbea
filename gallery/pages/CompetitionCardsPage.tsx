/*
 * Shows the competition cards and the win popup in the states they can take, from made-up data.
 * The card sections only map the constants above the page to components. The popup works
 * differently: a button calls announce, which hands a win to the CompetitionWin object, and
 * WinnerCompetitionPopup gets that same object as its prop.
 */
import { useState } from 'react';
import { getRootStore } from '@/core/rootStore';
import { type CompetitionCardData, type LeadersCardData, winTypes } from '@/features/competitions/contract';
import { CompetitionCard } from '@/features/competitions/homeCard/CompetitionCard';
import { LeadersCard } from '@/features/competitions/leaders/LeadersCard';
import { CompetitionWin } from '@/features/competitions/winner/CompetitionWin';
import { WinnerCompetitionPopup } from '@/features/competitions/winner/WinnerCompetitionPopup';
import { PendrixButton } from '@/ui/buttons/PendrixButton';
import { Card } from '@/ui/cards/Card';
import { Page, Section } from '../Page';

const names = ['Maya Peretz', 'Daniel Cohen', 'Yousef Haddad'];
/**
 * Positions count from 1. The first leader gets gender '1' and the other two '2', so both values
 * appear.
 */
const competitionLeaders = names.map((name, index) => ({ position: index + 1, name, gender: index ? '2' : '1' }));
const competitionWinners = names.map((userName, index) => ({ position: index + 1, userName }));
/**
 * The user's position of 5 lies outside the three listed leaders.
 */
const ongoing = { competitionId: 1, competitionType: 2, competitionLeaders, position: 5, daysToEndCompetition: 9 };
const over = { ...ongoing, isCompetitionOver: true, competitionWinners };

/**
 * Each state spreads a base and adds flags to it. Processing is over but has no
 * competitionWinners, and that list is what sets it apart from over. The keys also end up in the
 * cards' testIDs.
 */
const COMPETITIONS: Record<string, CompetitionCardData> = {
  before: { ...ongoing, isBeforeCompetition: true },
  ongoing,
  processing: { ...ongoing, isCompetitionOver: true, relationParticipantsType: 2 },
  over,
  oneWinner: { ...over, showOneWinner: true },
};

/**
 * The leaders have 12,400, 11,500 and 10,600 steps. The user's steps fall by 500 a place: position
 * 1 gives 12,400, the same as the first leader, 7 gives 9,400 and 15 gives 5,400, below the 7,000
 * of number ten.
 */
const leadersWithUserAt = (position: number): LeadersCardData => ({
  leaderboard: names.map((name, index) => ({ name, steps: 12_400 - index * 900 })),
  leaderNumberTen: { steps: 7000 },
  currentUserPosition: { position, steps: 12_900 - position * 500 },
});

/** The smallest slide of the home's slider. */
const SLIDE = { alignSelf: 'center', width: 296, height: 230, padding: 0 } as const;

export function CompetitionCardsPage() {
  // The initializer function runs once per mount, so the buttons and the popup keep sharing one
  // object across renders.
  const [win] = useState(() => new CompetitionWin(getRootStore()));
  const announce = (winType: number) =>
    win.announce({
      competitionUserWon: {
        competitionId: 507,
        competitionType: 2,
        winnerPlace: 1,
        winType,
        healthCoinsRewardAmount: 1500,
      },
    });

  // The popup sits beside Page, not inside it, so it isn't part of the scrolling content.
  return (
    <>
      <Page>
        <Section title="WinnerCompetitionPopup">
          {Object.entries(winTypes).map(([name, winType]) => (
            <PendrixButton key={name} text={name} testID={name} onPress={() => announce(winType)} />
          ))}
        </Section>
        <Section title="CompetitionCard">
          {Object.entries(COMPETITIONS).map(([state, cardData]) => (
            <Card key={state} testID={`card-${state}`} style={SLIDE}>
              <CompetitionCard cardData={cardData} onPress={() => {}} />
            </Card>
          ))}
        </Section>
        <Section title="LeadersCard">
          {[1, 7, 15].map((position) => (
            <Card key={position} testID={`leaders-${position}`} style={SLIDE}>
              <LeadersCard cardData={leadersWithUserAt(position)} onPress={() => {}} />
            </Card>
          ))}
        </Section>
      </Page>
      <WinnerCompetitionPopup win={win} />
    </>
  );
}
