/*
 * Photographs the login and sign-up screens of the editions, one tour entry for each kind of
 * sign-up. An entry names its editions and how the app is opened; its visit then walks the screens
 * and calls shot under a name for each picture. Wrong input is entered on purpose along the way,
 * so that error states are pictured before the right input leads on. The waits before many shots
 * make sure that the screen has arrived.
 */
import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { enterIdNum, enterMerovaDetails, tapBack } from '../login/steps';
import { visitCorvenaLogin, visitIdentityLogin, visitLandingAndLogin } from '../login/visits';
import { tapBackdrop } from '../support/gestures';
import { tour } from '../support/tour';
import {
  choose,
  EMAIL,
  enterCredentials,
  enterParent,
  finishMerovaRegistration,
  NEWCOMER_ID_NUM,
  PASSWORD,
  pickNumber,
  submitField,
  tick,
} from './steps';

const open = { user: 'none', os: 'ios' } as const;

/**
 * Given to the second step as if the first had collected it, so that the fields an organisation
 * may switch on are in the picture.
 */
const ASKS_FOR_EVERYTHING = {
  shouldConfirmPassInfoOrg: true,
  segment: { segmentFeatures: { shouldPassCompanyNameOnRegistration: true } },
};

tour('signup', [
  {
    name: 'login and sign-up by e-mail',
    editions: ['PENDRIX', 'KESTRANE', 'SORVIK_LIFE'],
    onSmallPhone: ['PENDRIX'],
    open,
    async visit(visit) {
      const { app, edition, shot } = visit;
      // The shared visit covers the login screens first; this entry goes on from wherever it
      // leaves the app.
      await visitLandingAndLogin(visit);
      // In English the landing screen offers no sign-up without an organisation.
      await app.goTo('REGISTER_OPTIONS', { isNewUser: true });
      await app.id('registerOptions').waitFor();
      await shot('options');
      await app.id('pendrixEmailBtn').click();
      // This address already has an account, so submitting it brings up the error for the picture.
      await enterCredentials(app, 'demo@example.com');
      await app.id('registerErrorMsg').waitFor();
      await shot('register');
      // Pendrix asks for the name and the repeated password in this first form. The other two
      // editions ask for the name in the last step, hence the opposite condition further down.
      if (edition === 'PENDRIX') {
        await app.type('registerNameInput', 'Dana');
        await app.type('registerConfirmPassword', PASSWORD);
      }
      await enterCredentials(app);
      await app.id('finishRegistrationBtn').click();
      await shot('finish');

      if (edition !== 'PENDRIX') await app.type('registerStep2-name', 'Dana');
      await tick(app, 'registerConfirmTermsChkBx');
      await tick(app, 'registerReceiveUpdatesChkBx');
      await app.id('finishRegistrationBtn').click();
      // Which of the two screens follows is not the same in each run of this visit, so either will
      // do. The anchors keep longer ids that merely contain one of these names from matching.
      await app.page.getByTestId(/^(confirmLocation|PermissionsScreenNextBtn)$/).waitFor();
      await shot('permission');
    },
  },
  {
    name: 'login and sign-up by identity number',
    editions: ['HALVREN', 'TUSLAN'],
    open,
    async visit(visit) {
      const { app, edition, shot } = visit;
      // The ids of these editions start with the lower-case name, so one visit serves both.
      const name = edition === 'HALVREN' ? 'halvren' : 'tuslan';
      await visitIdentityLogin(visit, name);
      // A number without an account leads to the registration instead of a login.
      await enterIdNum(app, name, NEWCOMER_ID_NUM);
      await app.id('register').waitFor();
      await shot('register');
      // Jumps straight to the second step, as the first would not supply the organisation's
      // settings needed here.
      await app.goTo('REGISTER_STEP_2', { registrationWizardInfo: ASKS_FOR_EVERYTHING });
      await app.type('registerStep2-phoneNumber', '052');
      await tick(app, 'registerConfirmTermsChkBx');
      await shot('finish');
    },
  },
  {
    name: 'phone, parent, questionnaire and first run',
    editions: ['MEROVA'],
    onSmallPhone: ['MEROVA'],
    open,
    async visit({ app, shot }) {
      await app.id('landingMerovaBtn').click();
      await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
      // Giving the minor's own number as the parent's is refused, which yields the error picture
      // before a valid number is sent.
      await enterParent(app, MINOR_ID_NUM);
      await app.id('parentsApprovalError').waitFor();
      await shot('parent');
      await enterParent(app, '100000000');
      await app.id('parentsApprovalSent').waitFor();
      await shot('parent-sent');
      // The backdrop closes the message that the request was sent; Back then leaves the form, so
      // that another person's details can be entered.
      await tapBackdrop(app);
      await app.phone.pressBack();

      await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM });
      await app.id('sendOtpCodeBtn').waitFor();
      await shot('phone');
      await app.id('merovaPhoneInput-7').click();
      await shot('phone-typing');
      // Boxes count from 0, so these digits fill 7, 8 and 9 and turn 0500000000 into 0500000567.
      // The last one completes the number, which sends itself and brings up the code row.
      await app.page.keyboard.type('567');
      await app.type('merovaOtpInput', '111111');
      await app.id('otpErrMsg').waitFor();
      await shot('code');
      await app.type('merovaOtpInput', DEMO_OTP_CODE);
      await app.id('allowNotificationsBtn').waitFor();
      await shot('notifications');
      // Declining is the way that the journey for new members does not take; the questionnaire has
      // to follow all the same.
      await app.id('cancelNotificationsBtn').click();
      await shot('questions-0');
      await app.id('registerMerovaQuestionsInto').click();
      await shot('questions-1');
      await app.id('gender-1').click();
      await pickNumber(app, 'weight', '64');
      await app.id('perfornRegisterMerovaStep2').click();
      await shot('questions-2');
      await app.id('question-height').click();
      await shot('questions-2-wheel');
      // The wheel is saved as it opened, so the height is whatever it proposed.
      await app.id('merovaSaveBtn').click();
      await app.id('perfornRegisterMerovaStep2').click();
      await pickNumber(app, 'birthYear', '1972');
      await shot('questions-3');
      await app.id('perfornRegisterMerovaStep3').click();
      // These three questions share one step, so they are all answered before the picture and the
      // button that leads on.
      for (const question of ['isSmoking', 'trainingAmount', 'trainingDuration']) await choose(app, question, 1);
      await shot('questions-4');
      await app.id('perfornRegisterMerovaStep4').click();
      await choose(app, 'trainingIntensityLevel', 2);
      await shot('questions-5');
      await app.id('perfornRegisterMerovaStep5').click();
      // This press does not complete the registration yet; finishMerovaRegistration does that once
      // the picture is taken.
      await app.id('finishRegistrationBtn').click();
      await shot('finish');

      await finishMerovaRegistration(app);
      // A tap on the first page brings the second, and a tap on that one leads to the permissions.
      // Waiting for each page keeps the picture from showing the one before.
      for (const step of [1, 2]) {
        await app.id(`OnboardingMerovaStep${step}`).waitFor();
        await shot(`first-run-${step}`);
        await app.id(`OnboardingMerovaStep${step}`).click();
      }
      await app.id('permissionsContinueBtn').waitFor();
      await shot('health-data');
    },
  },
  {
    name: 'the organisation’s login and wizard',
    editions: ['CORVENA_ORG'],
    onSmallPhone: ['CORVENA_ORG'],
    open,
    async visit(visit) {
      const { app, server, shot } = visit;
      await visitCorvenaLogin(visit);
      await app.id('wizardStep1').waitFor();
      await shot('wizard-1');
      await app.id('changeLanguageBtn').click();
      await shot('wizard-1-language');
      // Closes the language choice without picking one, since a pick would restart the app.
      await app.page.keyboard.press('Escape');
      await app.id('firstRegisterBtnCorvena').click();
      // No organisation is found for 9, so the wizard stays on this step and the next code goes
      // into the same field.
      await submitField(app, 'codeOrgInputCorvena', '9', 'codeOrgBtnCorvena');
      await shot('wizard-2');

      // Makes organisation 1001 look like one that identifies its people by phone, for a single
      // detour. An answer may carry no segment, hence the check. Object.assign replaces
      // segmentFeatures as a whole, so features the segment had before are gone until the restore.
      server.amend('getSegmentByOrganizationCode', ({ segment }) => {
        if (segment)
          Object.assign(segment, { isSelfServiceSegment: true, segmentFeatures: { loginIdentifier: 'phone' } });
      });
      await submitField(app, 'codeOrgInputCorvena', '1001', 'codeOrgBtnCorvena');
      await app.id('phoneCountryButton').waitFor();
      await shot('wizard-3-phone');
      await tapBack(app, 'wizardStep3');
      // The restore has to come before the code is sent again: the same 1001 must now lead to the
      // employee number instead of the phone.
      server.restore('getSegmentByOrganizationCode');

      await submitField(app, 'codeOrgInputCorvena', '1001', 'codeOrgBtnCorvena');
      // 4000 is refused and pictured with its error; 4001 then belongs to an employee and opens
      // step 4.
      await submitField(app, 'codeEmployeeInputCorvena', '4000', 'codeEmployeeBtnCorvena');
      await shot('wizard-3');
      await submitField(app, 'codeEmployeeInputCorvena', '4001', 'codeEmployeeBtnCorvena');
      await app.id('wizardStep4').waitFor();
      await shot('wizard-4');
      await app.id('emailBtnCorvena').click();
      await submitField(app, 'emailInputCorvena', EMAIL, 'submitEmailBtnCorvena');
      await shot('wizard-5');
      // The password step uses the same button id as the e-mail step before it.
      await submitField(app, 'passwordInputCorvena', PASSWORD, 'submitEmailBtnCorvena');
      await tick(app, 'termsChkBxCorvena');
      await shot('wizard-6');
      await app.id('confirmModalBtnCorvena').click();
      await app.id('iconsScreenBtnCorvena').click();
      await app.id('genderFemaleCorvena').click();
      await shot('wizard-7');
      await app.id('genderAndNameBtnCorvena').click();
      // Pressed with neither date nor phone entered, so the wizard stays here and both can be
      // filled in after the picture.
      await app.id('phoneAndBirthBtnCorvena').click();
      await shot('wizard-8');
      await app.id('birthDateInputCorvena').click();
      await app.id('merovaSaveBtn').click();
      await submitField(app, 'corvenaPersonalDetailsPhoneOutput', '0521234567', 'phoneAndBirthBtnCorvena');
      await app.id('wizardStep9').waitFor();
      await shot('wizard-9');
      // The visit ends with the choice of picture source open, so no registration is sent from
      // this wizard.
      await app.id('chooseImageCorvena').click();
      await shot('wizard-9-sheet');
    },
  },
]);
