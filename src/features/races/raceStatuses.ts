/** Where the race stands for the user, spelled as the server spells it. */
export const bannerRaceStatuses = {
  RACE_OPEN_TO_REGISTER_AND_NOT_TO_START: 'RACE_OPEN_TO_REGISTER_AND_NOT_TO_START',
  RACE_OPEN_TO_REGISTER: 'RACE_OPEN_TO_REGISTER',
  THE_USER_REGISTERD_AND_WAIT_FOR_START: 'THE_USER_REGISTERD_AND_WAIT_FOR_START',
  THE_USER_REGISTERD_AND_ALLOWED_TO_START: 'THE_USER_REGISTERD_AND_ALLOWED_TO_START',
  THE_USER_FINISHED_THE_RACE: 'THE_USER_FINISHED_THE_RACE',
  THE_USER_NOT_REGISTER_OR_START: 'THE_USER_NOT_REGISTER_OR_START',
  THE_USER_FINISHED_THE_RACE_AND_RACE_ENDED: 'THE_USER_FINISHED_THE_RACE_AND_RACE_ENDED',
} as const;

export type BannerRaceStatus = keyof typeof bannerRaceStatuses;

interface StatusView {
  /** What the user can do next. Only someone who has run can share. */
  nextStep?: 'register' | 'start' | 'share';
  /** The banner's button for that step. */
  button?: 'register' | 'registerAfterStartUp' | 'startUp' | 'startUpAfterStartUp';
  hasSummary?: boolean;
  /** The launch changes it. */
  isShut?: boolean;
  title: 'open' | 'finished' | 'over';
  summaryText?: 'summaryTextGeneral' | 'summaryTextRaceEnded';
}

const views: Partial<Record<string, StatusView>> = {
  RACE_OPEN_TO_REGISTER_AND_NOT_TO_START: { title: 'open', nextStep: 'register', button: 'register', isShut: true },
  RACE_OPEN_TO_REGISTER: { title: 'open', nextStep: 'register', button: 'registerAfterStartUp', hasSummary: true },
  THE_USER_REGISTERD_AND_WAIT_FOR_START: { title: 'open', nextStep: 'start', button: 'startUp', isShut: true },
  THE_USER_REGISTERD_AND_ALLOWED_TO_START: {
    title: 'open',
    nextStep: 'start',
    button: 'startUpAfterStartUp',
    hasSummary: true,
  },
  THE_USER_FINISHED_THE_RACE: { title: 'finished', nextStep: 'share', hasSummary: true },
  THE_USER_NOT_REGISTER_OR_START: { title: 'over', hasSummary: true, summaryText: 'summaryTextGeneral' },
  THE_USER_FINISHED_THE_RACE_AND_RACE_ENDED: {
    title: 'over',
    nextStep: 'share',
    hasSummary: true,
    summaryText: 'summaryTextRaceEnded',
  },
} satisfies Record<BannerRaceStatus, StatusView>;

/** What the banner and the race summary offer in a status. An unknown one offers nothing. */
export const getStatusView = (status = ''): StatusView => views[status] ?? { title: 'open' };
