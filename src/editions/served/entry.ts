/*
 * Describes the pictures a user meets on the way into the app: maintenance, a finished programme,
 * the organisation code, login, sign-up, the permission to read steps and the home tour. Nearly
 * all of them have a single file, and the note at the front of an entry tells which client or
 * organisation it belongs to. Only the permission picture varies by edition. The object becomes
 * part of `servedPictures`, whose keys type the picture names, so renaming a key here also changes
 * the names that other code may use.
 */
import { picture } from './types';

/**
 * A logo's width and proportion belong together. Of 360, `xnbLogo` at 49 per cent is 176.4 wide
 * and, divided by 177 / 42, about 42 high, close to the numbers of its fraction; a new logo can be
 * measured the same way. The three chosen avatars give no width, only a square shape. In
 * `fitnessPermission` each variant sets all three values, because the shapes differ: the default
 * is 90 by 60, the `HALVREN` one 72 by 90. `tourBubble5` and `tourBubble6` share a proportion but
 * not a width, so neither can stand in for the other.
 */
export const entryPictures = {
  maintenance: picture('Maintenance: the picture', 'segment+features/maintenance_mode.png', 1.32, 60),
  programmeFinishedLogo: picture('Programme finished: the logo', 'segment+features/pendrix_logo_green.png', 2.5, 55),
  programmeFinished: picture('Programme finished: the picture', 'segment+features/segment_block_high.png', 1.3, 50),

  organizationCodeBottom: picture(
    'Organisation code and sign-up: at the bottom',
    'assets/org_bottom_image_1.png',
    2.66,
    60,
  ),
  organizationLoginBottom: picture(
    'Organisation login: at the bottom',
    'assets/org_bottom_image_frame_1.png',
    2.52,
    60,
  ),
  noOrganizationCode: picture('No organisation code: the popup', 'global/notGlobalOrganizationCode.png', 1.1, 40),
  noOrganizationCodeCross: picture('No organisation code: the popup’s cross', 'cross.png', 1, 6),
  halvrenClientLogo: picture('Halvren: login, at the bottom, and home', 'halvren/login_bottom_logo.png', 3.54, 45),
  strandelLogo: picture('Organisation login: Strandel’s logo', 'clients/strandel_logo.png', 2.5, 50),
  tuvrelLogo: picture('Organisation login: Tuvrel’s logo', 'clients/tuvrel_logo.png', 2.5, 50),
  qznLogo: picture('Organisation login: QZN’s logo', 'clients/qzn_logo.png', 2.5, 50),
  vrxLogo: picture('Organisation login: VRX’s logo', 'clients/vrx_logo.png', 2.5, 50),
  ludraneLogo: picture('Organisation login: Ludrane’s logo', 'clients/ludrane_logo.png', 110 / 26, 31),
  jkwLogo: picture('Organisation login: JKW’s logo', 'clients/jkw_logo.png', 2.5, 50),
  xnbLogo: picture('Organisation login: XNB’s logo', 'clients/xnb_logo.png', 177 / 42, 49),
  dovraneLogo: picture('Organisation login: Dovrane’s logo', 'clients/dovrane_logo.png', 237 / 62, 66),
  hovickLogo: picture('Organisation login: Hovick’s logo', 'clients/hovick_logo.png', 167 / 92, 46),
  pantrelLogo: picture('Organisation login: Pantrel’s logo', 'clients/pantrel_logo.png', 2.5, 50),
  pendrixLanding: picture(
    'Pendrix and Kestrane: log in or register, at the top',
    'assets/login_image_pendrix.png',
    1.1,
    60,
  ),

  corvenaEntryTop: picture('Corvena: login, across the top', 'corvena_org/corvenaOrgUpperImage.png', 2.64, 100),
  corvenaEntryLogo: picture('Corvena: login, the top logo', 'corvena_org/registration_main_pic.png', 6.295, 80),
  corvenaFooterLogo: picture('Corvena: login, the logo at the bottom', 'corvena_org/corvena_logo_new.png', 4.75, 26),
  signUpSuitcase: picture('Corvena: sign-up, organisation code', 'corvena_org/input_suitcase.png', 1.375, 7),
  signUpPhone: picture('Corvena: sign-up, phone number', 'corvena_org/phone_icon.png', 1.2857, 7),
  signUpWorker: picture('Corvena: sign-up, employee number', 'corvena_org/worker_icon.png', 1.2857, 7),
  signUpTerms: picture('Corvena: sign-up, consent', 'corvena_org/register_terms_icons.png', 1.7, 100),
  womanAvatarChosen: picture('Corvena: sign-up, woman, when chosen', 'corvena_org/woman+avatar+chosen.png', 1),
  manAvatarChosen: picture('Corvena: sign-up, man, when chosen', 'corvena_org/man+avatar+chosen.png', 1),
  otherAvatarChosen: picture('Corvena: sign-up, other, when chosen', 'corvena_org/other+avatar+chosen.png', 1),

  merovaActivities: picture('Merova: landing, “my activities”', 'assets/merova/merova_my_activities_new.png', 1.17, 23),
  merovaOnboarding: picture('Merova: introduction, second page', 'Merova/onboarding_step2_img.png', 270 / 239.2, 75),
  parentsApprovalSent: picture(
    'Merova: approval asked of a parent',
    'Merova/underage/parents_approval_sent.png',
    1.85,
    54,
  ),

  fitnessPermission: picture(
    'Permission to read steps: the picture',
    'pendrix/permissions_screen_pendrix.png',
    1.5,
    25,
    {
      editions: {
        HALVREN: { path: 'halvren/running_man_halvren.jpg', ratio: 0.8, widthPercentage: 20 },
        TUSLAN: { path: 'tuslanNew/content/permission_screen_tuslan.png', ratio: 1.3, widthPercentage: 50 },
        CORVENA_ORG: { path: 'corvena_org/hand_v.jpeg', ratio: 1, widthPercentage: 20 },
      },
    },
  ),

  tourBubbleGuide: picture(
    'Organisations: home tour, the guide’s bubble',
    'selfService/homeAppTour/bubbleGuyStep1_v1.png',
    1.12,
    80,
  ),
  tourBubble3: picture(
    'Organisations: home tour, the bubble of step 3',
    'selfService/homeAppTour/arrowBubbleStep3_v1.png',
    1.12204,
    80,
  ),
  tourBubble4: picture(
    'Organisations: home tour, the bubble of step 4',
    'selfService/homeAppTour/arrowBubbleStep4_v1.png',
    1.12204,
    80,
  ),
  tourBubble5: picture(
    'Organisations: home tour, the bubble of step 5',
    'selfService/homeAppTour/arrowBubbleStep5_v1.png',
    0.97314,
    73,
  ),
  tourBubble6: picture(
    'Organisations: home tour, the bubble of step 6',
    'selfService/homeAppTour/arrowBubbleStep6_v2.png',
    0.97314,
    87,
  ),
  tourGuide: picture(
    'Organisations: tour introduction, the guide',
    'selfService/homeAppTour/manWithBubble.png',
    1.2164948,
    90,
  ),
  tourPerks: picture(
    'Organisations: tour introduction, the perks',
    'selfService/homeAppTour/perksCircular.png',
    1.0439,
    50,
  ),
  tourPerksWithoutRewards: picture(
    'Organisations without rewards: tour introduction, the perks',
    'selfService/homeAppTour/perksCircularNoRewards.png',
    1.4892,
    48,
  ),
};
