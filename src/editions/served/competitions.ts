/*
 * Describes the pictures of a competition from its announcement to its result: the titles and
 * podiums before it, its rules, the two sides, the leaders and home's card. Each entry is built by
 * `picture`, or by `ground` for what lies behind other content, from a note of where it is shown,
 * a path, a proportion of width to height and, for `picture`, a width in per cent. The table is
 * spread into `servedPictures`, where its keys become lookup names, so they have to differ from
 * the keys of the other areas.
 */
import { ground, picture } from './types';

/**
 * The folder has no slash at its end, because each template adds one. Other entries spell out
 * paths in `corvena_org` or `competition`, so a change here moves only some of the pictures.
 * `stepsIcon` and `sentenceSteps` both end in `steps.png`, yet they are two files in different
 * folders, with proportions of their own.
 */
const COMPETITIONS = 'corvena_org/competitions';
/**
 * Holds titles shown before a competition. The countdown title is split: its default file lies in
 * `corvena_org/podiums` and only its English one lies here, so moving this folder affects one
 * language of that title and both languages of the other two.
 */
const BEFORE = 'corvena_org/before_competitions';
/**
 * Marks a picture with lettering drawn into it, which cannot change with the language as a text
 * does. The four titles below spread it into their options beside an English file, so each gets an
 * options object of its own.
 */
const words = { hasWords: true };

/**
 * By the sum in `getWidthAndHeightByPercentage`, a total width of 360 makes `versus` 342 wide and
 * about 114 high, and `inactiveMembersLine`, with its proportion of 492, a line less than 1 high.
 * English titles are longer, so a file with another shape brings its own numbers: `prizeTitle`
 * goes from 108 by 18 to 180 by about 21. A new file needs its proportion checked too, or it no
 * longer matches its box. Keep paths letter for letter, as they name files outside the code; in
 * `farPlace`, `%2B` is the URL escape of a plus sign.
 */
export const competitionsPictures = {
  versus: picture(
    'Competition: behind its two sides',
    `${COMPETITIONS}/competitionVsMainImgWithShadow1.png`,
    728 / 242,
    95,
  ),
  versusBox: picture(
    'Competition: between its two sides',
    `${COMPETITIONS}/competitionVsWhiteBoxWithShadow1.png`,
    1.05084,
    18,
  ),
  versusSlash: picture('Competition: between the letters of “VS”', `${COMPETITIONS}/slash1.png`, 0.5, 4),
  competitionGift: picture('Competition: the moving gift in the top bar', 'gift_animation.gif', 1, 15),
  stepsIcon: picture('Competition: beside steps', 'corvena_org/steps.png', 0.90322, 5),
  sentenceSteps: picture('Competition: beside the steps of a sentence', `${COMPETITIONS}/steps.png`, 1, 5),
  changeGroupPicture: picture('Competition: changing the picture of one’s group', 'corvena_org/camera_black.png', 1, 5),
  shareCompetition: picture('Competition: sharing', 'corvena_org/share_icon.png', 1, 5),
  inactiveMembersLine: picture(
    'Competition: my group, above the inactive members',
    'corvena_org/borderline_popup.png',
    492,
    100,
  ),

  cardSpotlight: picture('Home’s competition card: the light', `${COMPETITIONS}/spot_light_new.png`, 1.5, 60),
  cardSpot: picture('Home’s competition card: the lamp', `${COMPETITIONS}/spot.png`, 1.139, 6),
  cardSpeaker: picture('Home’s competition card: the megaphone', `${COMPETITIONS}/speaker.png`, 1.139, 13),
  cardGift: picture('Home’s competition card: the gift', `${COMPETITIONS}/gift_competitions_card.png`, 1.139, 6),
  cardQuestionMark: picture('Home’s competition card: the question marks', `${COMPETITIONS}/question_mark.png`, 0.5, 2),
  groupsPodiumInProgress: picture(
    'Home’s competition card: results of groups are being counted',
    `${COMPETITIONS}/dataProcessing/podiums/rectangle.png`,
    2.84761,
    77,
  ),
  organizationPodiumInProgress: picture(
    'Home’s competition card: results of the organisation are being counted',
    `${COMPETITIONS}/dataProcessing/podiums/pointed.png`,
    2.84545,
    77,
  ),
  groupPodiumInProgress: picture(
    'Home’s competition card: results of one group are being counted',
    `${COMPETITIONS}/dataProcessing/podiums/circle.png`,
    2.84761,
    77,
  ),
  competitionWon: picture('A competition was won', 'corvena_org/podium_with_trophy.png', 1, 28),

  firstPlaceSteps: picture('Leaders: beside the steps of the first', 'corvena_org/stepsIconV2.png', 0.9032, 4),
  secondPlaceSteps: picture('Leaders: beside the steps of the second', 'corvena_org/steps_icon_grey.png', 0.9032, 4),
  thirdPlaceSteps: picture(
    'Leaders: beside the steps of the third',
    'corvena_org/steps_icon_dark_orange.png',
    0.875,
    4,
  ),
  ownPlaceSteps: picture('Leaders: beside one’s own steps', 'corvena_org/steps_icon_dark_blue.png', 0.9032, 4),
  firstPlace: picture('Leaders: the badge of the first', 'corvena_org/first_place.png', 0.8571, 5),
  secondPlace: picture('Leaders: the badge of the second', 'corvena_org/second_place.png', 0.8571, 5),
  thirdPlace: picture('Leaders: the badge of the third', 'corvena_org/third_place.png', 0.8571, 5),
  farPlace: picture('Leaders: the badge of place 99 and beyond', 'corvena_org/place_99%2B.png', 1, 5),
  leadersDots: picture('Leaders: between one’s own place and the podium', 'corvena_org/dots_icon.png', 43, 8),
  leaderCrown: picture('Leaders: the first one’s crown', 'corvena_org/my_crown.png', 1.0571, 6),
  sentenceCrown: picture('Leaders: the crown in “you lead”', 'corvena_org/crown.png', 1.2916, 5),
  referralShareButton: picture(
    'Referral competition: the share button to look for',
    'assets/referral_whatsapp_home_screen_icon_01.png',
    0.88,
    15,
  ),

  descriptionGroups: picture(
    'Competition rules: the header, groups',
    'competition/competitonDescribeTitleImg1.png',
    2.35,
    18,
  ),
  descriptionMembers: picture(
    'Competition rules: the header, members',
    'competition/competitonDescribeTitleImg3.png',
    1.21,
    10,
  ),
  descriptionSide: picture(
    'Competition rules: the header, the other side',
    'competition/competitonDescribeTitleImg2.png',
    2.35,
    18,
  ),
  descriptionTitle: picture(
    'Competition rules: the header, in the middle',
    `${COMPETITIONS}/competitionDescHeaderCorvenaOrg.png`,
    4.5,
    40,
    { ...words, languages: { en: { path: `${COMPETITIONS}/Group+12881.png`, ratio: 5.9, widthPercentage: 43 } } },
  ),
  descriptionPrizeGround: ground('Competition rules: behind the prize', 'competition/backGroundLightImage.png', 2.37),
  descriptionPrizeFrame: picture(
    'Competition rules: the prize’s frame',
    `${COMPETITIONS}/whiteBackgroundCorvenaOrg.png`,
    1.4,
    45,
  ),
  descriptionCoins: picture('Competition rules: a prize in coins', 'corvena_org/coins_img.png', 1, 20),
  descriptionGroupsEnd: picture(
    'Competition rules: at the bottom, groups',
    'competition/DescribeGroupImg.png',
    0.7,
    20,
  ),
  descriptionMembersEnd: picture(
    'Competition rules: at the bottom, members',
    'competition/strategyProfileImg.png',
    0.618,
    17,
  ),
  descriptionUpdate: picture(
    'Competition rules: beside “steps are updated”',
    'competition/updateStepTitleLogo.png',
    1,
    4,
  ),

  countdownTitle: picture(
    'Before a competition: the title “starts in”',
    'corvena_org/podiums/countdownTitle.png',
    6.8,
    35,
    {
      ...words,
      languages: { en: { path: `${BEFORE}/Lanuch_in.png` } },
    },
  ),
  howToCompeteTitle: picture('Before a competition: the title “how to win”', `${BEFORE}/howToJoinTitle.png`, 4.9, 28, {
    ...words,
    languages: { en: { path: `${BEFORE}/How_to_win.png`, ratio: 7.2, widthPercentage: 38 } },
  }),
  prizeTitle: picture(
    'Before a competition: the title “the prize”',
    `${BEFORE}/beforeCompetitionsRewardTitle.png`,
    6,
    30,
    {
      ...words,
      languages: { en: { path: `${BEFORE}/Whats_the_prize.png`, ratio: 8.7, widthPercentage: 50 } },
    },
  ),
  groupsPodium: picture('Before a competition: the podium of groups', 'corvena_org/podiums/squarePodium.png', 3.6, 92),
  groupPodium: picture(
    'Before a competition: the podium of one group',
    'corvena_org/podiums/circlePodium.png',
    3.6,
    92,
  ),
  organizationPodium: picture(
    'Before a competition: the organisation’s podium',
    'corvena_org/podiums/barChartPodium.png',
    3.6,
    92,
  ),
};
