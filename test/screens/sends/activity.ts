/*
 * Lists the taps by which the user reports, answers or joins something, as entries for the sending
 * tests. The order of `steps` matters, since each control is looked up only after the step before
 * it has settled: `updateIntenseActivity` opens its card, taps to add, picks Yoga and types 30
 * before the save button is sought. Requests made on the way are answered as usual, which lets
 * `setGroupDetails` create a group first and then rename it. The same call may stand in several
 * entries, as the WhatsApp invitation does, because other screens and editions send it too.
 */
import { competitionIds } from '@devserver/features/competitions/competitions';
import type { Send } from './types';

/**
 * The common start of the six sends from this home, each of which adds its own steps and button.
 * `as const` is needed: without it `on` would be a plain `string`, and the entries would no longer
 * match the screens that `Send` allows. In their steps a bare string is a `testID` to tap, while a
 * pair is typed: `['bmiWeightInput', '70']` enters 70 into that field. An entry that spreads this
 * must not name another screen after it, or the later `on` would win.
 */
const merovaHome = { edition: 'MEROVA', on: 'HOME' } as const;

/** What the user reports, answers or joins. */
export const activitySends: Send[] = [
  {
    calls: 'screens/homeMerova/updateHoursOfSleep',
    ...merovaHome,
    steps: ['merovaCircle-sleepCard'],
    button: 'merovaSleepTabBtn',
  },
  {
    calls: 'screens/homeMerova/updateCupsOfWater',
    ...merovaHome,
    steps: ['merovaCircle-waterCard'],
    button: 'waterCup7_false',
  },
  {
    calls: 'screens/homeMerova/updateUserBmi',
    ...merovaHome,
    steps: ['merovaCircle-bmiCard', 'merovaBmiEnabledBtn', ['bmiWeightInput', '70']],
    button: 'bmiSaveWeightInputBtn',
  },
  {
    calls: 'screens/homeMerova/updateIntenseActivity',
    ...merovaHome,
    steps: ['merovaCircle-intenseActivityCard', 'addActivityBtn', { name: 'Yoga' }, ['activityDurationInput', '30']],
    button: 'activitySaveBtn',
  },
  {
    calls: 'screens/homeMerova/updateNutrition',
    ...merovaHome,
    steps: ['merovaCircle-nutritionCard', 'add-breakfast-proteins'],
    button: 'mealSubmit-breakfast',
  },
  {
    calls: 'screens/homeMerova/joinDremwellChallenge',
    ...merovaHome,
    steps: ['challengeLock'],
    button: { name: 'Join the challenge' },
  },
  {
    calls: 'screens/bmi/updateBmiStats',
    edition: 'TUSLAN',
    on: 'BMI',
    steps: [['bmi-weight', '70']],
    button: 'bmiSubmit',
  },

  { calls: 'setQuestionChosenAnswer', edition: 'SORVIK_LIFE', on: 'ARTICLE_QUESTIONS', button: 'answer-1' },
  {
    calls: 'createNewLead',
    edition: 'TUSLAN',
    on: 'LEAD_FORM',
    steps: [
      ['lead-name', 'Noa Levi'],
      ['lead-phone', '0501234567'],
    ],
    button: 'leadSendBtn',
  },
  {
    calls: 'createWebVideoPassword',
    edition: 'HALVREN',
    on: 'ARTICLE',
    params: { articleId: 31, isTrainingBelwin: true },
    button: 'webVideoPasswordBtn',
  },
  {
    calls: 'screens/selectTuslanCommunities/setCommunity',
    edition: 'TUSLAN',
    on: 'SELECT_TUSLAN_COMMUNITIES',
    steps: ['community-cycling'],
    button: 'submitCommunityBtn',
  },
  { calls: 'screens/couponInfo/likeCoupon', edition: 'PENDRIX', on: 'COUPON_INFO_NEW', button: 'likeButton' },
  {
    calls: 'screens/home/hideActiveCoupon',
    edition: 'TUSLAN',
    on: 'MyCoupons',
    steps: [{ name: /off the list/ }],
    button: { name: 'I used it' },
  },
  {
    calls: 'screens/trainingApprovalNew/validateTrainingRecordedNew',
    edition: 'PENDRIX',
    on: 'TRAINING_APPROVAL_NEW',
    steps: [
      ['videoMinutes', '2'],
      ['videoSeconds', '30'],
    ],
    button: 'sendAndGetNewButton',
  },
  {
    calls: 'screens/trainingsSelfRecorded/validateTrainingRecorded',
    edition: 'PENDRIX',
    on: 'TRAINING_APPROVAL',
    steps: [
      ['videoMinutes', '2'],
      ['videoSeconds', '30'],
    ],
    button: 'sendAndFinishButton',
  },

  {
    calls: 'screens/groupNew/createNewGroup',
    edition: 'KESTRANE',
    on: 'GROUP_NEW',
    steps: [['newGroupName', 'Stair Club']],
    button: { name: 'Create group' },
  },
  {
    calls: 'screens/searchGroups/joinGroup',
    edition: 'KESTRANE',
    on: 'SEARCH_GROUPS',
    steps: [[{ label: 'Search by group name' }, 'sunrise'], 'searchResult-12', ['groupPassword', 'sunrise']],
    button: { name: 'Join' },
  },
  {
    calls: 'screens/groupDetails/leaveGroup',
    edition: 'KESTRANE',
    on: 'GROUP_DETAILS',
    steps: [{ name: 'Leave group' }],
    button: { name: 'Leave' },
  },
  {
    calls: 'screens/groupDetails/setGroupDetails',
    edition: 'KESTRANE',
    on: 'GROUPS',
    steps: [
      { text: 'New group' },
      ['newGroupName', 'Stair Club'],
      { name: 'Create group' },
      'groupDetails',
      { text: 'Edit' },
      ['groupNameInput', 'Stair Masters'],
    ],
    button: { text: 'Save' },
  },
  { calls: 'screens/groups/createWhatsAppInviteToGroupLink', edition: 'KESTRANE', on: 'GROUPS', button: 'groupInvite' },
  {
    calls: 'screens/groups/createWhatsAppInviteToGroupLink',
    edition: 'KESTRANE',
    on: 'GROUP_DETAILS',
    button: { name: /Invite/ },
  },
  {
    calls: 'screens/groups/createWhatsAppInviteToGroupLink',
    edition: 'MEROVA',
    on: 'GROUP_LEADER_BOARD_MEROVA',
    button: 'groupInvite',
  },
  { calls: 'screens/pendrixRunners/answer', edition: 'PENDRIX', on: 'PENDRIX_RUNNERS', button: 'joinRunners' },
  {
    calls: 'screens/runningGroup/validateIsCanJoinGroup',
    edition: 'HALVREN',
    on: 'RUNNING_GROUP',
    button: { name: /^Join for/ },
  },
  {
    calls: 'screens/homeCorvenaOrg/updateCompetitionWinnerFlow',
    edition: 'CORVENA_ORG',
    on: 'USER_DETAILS_FORM',
    params: { competitionId: competitionIds.over },
    steps: ['declinePrize'],
    button: { name: 'Yes, decline' },
  },
  {
    calls: 'screens/publicEventParticipationConfirmation/confirmParticipation',
    edition: 'CORVENA_ORG',
    on: 'EVENT_PARTICIPATION_CONFIRMATION',
    steps: [['participationIdentifier', 'WALK25']],
    button: 'confirmParticipation',
  },
  {
    calls: 'sendadminmsg',
    edition: 'KESTRANE',
    on: 'ADMIN_MESSAGES',
    // Makes the member an admin on the server before the app starts, so the first data the app
    // loads already says so; set during the steps, the flag would come after that loading. The
    // member is the one of this entry's edition, as `reach` asks the server for it by
    // `send.edition`. The value that the assignment returns has no meaning here, since `prepare`
    // may return anything.
    prepare: ({ info }) => (info.isAdmin = true),
    steps: [['adminMsg', 'Walk with us at noon']],
    button: 'sendAdminMsg',
  },
];
