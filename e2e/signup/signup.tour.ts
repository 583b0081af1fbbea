import { DEMO_OTP_CODE } from '@devserver/features/login/credentials';
import { MINOR_ID_NUM } from '@devserver/features/login/parentsApproval';
import { enterIdNum, enterMerovaDetails, tapOutside } from '../login/steps';
import { tour } from '../support/tour';
import {
  choose,
  EMAIL,
  enterCredentials,
  enterParent,
  NEWCOMER_ID_NUM,
  PASSWORD,
  pickNumber,
  submitField,
  tick,
} from './steps';

tour('signup', [
  {
    name: 'by e-mail',
    editions: ['PENDRIX', 'KESTRANE'],
    open: { user: 'none', os: 'ios' },
    async visit({ app, edition, shot }) {
      await app.id('landing').waitFor();
      // In English the landing screen offers no sign-up without an organisation.
      await app.goTo('REGISTER_OPTIONS', { isNewUser: true });
      await app.id('registerOptions').waitFor();
      await shot('options');
      await app.id('pendrixEmailBtn').click();
      await enterCredentials(app, 'demo@example.com');
      await app.id('registerErrorMsg').waitFor();
      await shot('register');
      if (edition === 'PENDRIX') {
        await app.id('registerNameInput').fill('Dana');
        await app.id('registerConfirmPassword').fill(PASSWORD);
      }
      await enterCredentials(app);
      await app.id('finishRegistrationBtn').click();
      await shot('finish');
      await app.goTo('RESET_PASSWORD', { email: 'demo@example.com' });
      await app.id('resetPassword').waitFor();
      await shot('reset');
      await app.id('resetPasswordButton').click();
      await app.id('pendrixOkButton').waitFor();
      await shot('reset-sent');
    },
  },
  {
    name: 'after the identity check',
    editions: ['HALVREN', 'TUSLAN'],
    open: { user: 'none' },
    async visit({ app, edition, shot }) {
      await enterIdNum(app, edition === 'HALVREN' ? 'halvren' : 'tuslan', NEWCOMER_ID_NUM);
      await app.id('register').waitFor();
      await shot('register');
      await app.goTo('REGISTER_STEP_2', { registrationWizardInfo: { shouldConfirmPassInfoOrg: true } });
      await app.id('registerStep2-phoneNumber').fill('052');
      await tick(app, 'registerConfirmTermsChkBx');
      await shot('finish');
    },
  },
  {
    name: 'phone, parent and questionnaire',
    editions: ['MEROVA'],
    open: { user: 'none' },
    async visit({ app, shot }) {
      await app.page.setViewportSize({ width: 360, height: 640 });
      await app.id('landingMerovaBtn').click();
      await enterMerovaDetails(app, { userIdNum: MINOR_ID_NUM });
      await enterParent(app, MINOR_ID_NUM);
      await app.id('parentsApprovalError').waitFor();
      await shot('parent');
      await enterParent(app, '100000000');
      await app.id('parentsApprovalSent').waitFor();
      await shot('parent-sent');
      await tapOutside(app);
      await app.phone.pressBack();

      await enterMerovaDetails(app, { userIdNum: NEWCOMER_ID_NUM });
      await app.id('merovaPhoneInput').fill('0521234');
      await shot('phone');
      await app.id('merovaPhoneInput').fill('0521234567');
      await app.id('merovaOtpInput').fill('111111');
      await app.id('otpErrMsg').waitFor();
      await shot('code');
      await app.id('merovaOtpInput').fill(DEMO_OTP_CODE);
      await app.id('allowNotificationsBtn').click();
      await shot('questions-0');
      await app.id('registerMerovaQuestionsInto').click();
      await shot('questions-1');
      await app.id('gender-1').click();
      await pickNumber(app, 'weight', '64');
      await app.id('perfornRegisterMerovaStep2').click();
      await shot('questions-2');
      await app.id('question-height').click();
      await shot('questions-2-wheel');
      await app.id('merovaSaveBtn').click();
      await app.id('perfornRegisterMerovaStep2').click();
      await pickNumber(app, 'birthYear', '1972');
      await shot('questions-3');
      await app.id('perfornRegisterMerovaStep3').click();
      for (const question of ['isSmoking', 'trainingAmount', 'trainingDuration']) await choose(app, question, 1);
      await shot('questions-4');
      await app.id('perfornRegisterMerovaStep4').click();
      await choose(app, 'trainingIntensityLevel', 2);
      await shot('questions-5');
      await app.id('perfornRegisterMerovaStep5').click();
      await app.id('finishRegistrationBtn').click();
      await shot('finish');
    },
  },
  {
    name: 'the organisation’s wizard',
    editions: ['CORVENA_ORG'],
    open: { user: 'none', os: 'ios' },
    async visit({ app, shot }) {
      await app.id('wizardStep1').waitFor();
      await shot('wizard-1');
      await app.id('changeLanguageBtn').click();
      await shot('wizard-1-language');
      await tapOutside(app);
      await app.id('firstRegisterBtnCorvena').click();
      await submitField(app, 'codeOrgInputCorvena', '9', 'codeOrgBtnCorvena');
      await shot('wizard-2');
      await submitField(app, 'codeOrgInputCorvena', '1001', 'codeOrgBtnCorvena');
      await submitField(app, 'codeEmployeeInputCorvena', '4000', 'codeEmployeeBtnCorvena');
      await shot('wizard-3');
      await submitField(app, 'codeEmployeeInputCorvena', '4001', 'codeEmployeeBtnCorvena');
      await app.id('wizardStep4').waitFor();
      await shot('wizard-4');
      await app.id('emailBtnCorvena').click();
      await submitField(app, 'emailInputCorvena', EMAIL, 'submitEmailBtnCorvena');
      await shot('wizard-5');
      await submitField(app, 'passwordInputCorvena', PASSWORD, 'submitEmailBtnCorvena');
      await tick(app, 'termsChkBxCorvena');
      await shot('wizard-6');
      await app.id('confirmModalBtnCorvena').click();
      await app.id('iconsScreenBtnCorvena').click();
      await app.id('genderFemaleCorvena').click();
      await shot('wizard-7');
      await app.id('genderAndNameBtnCorvena').click();
      await app.id('phoneAndBirthBtnCorvena').click();
      await shot('wizard-8');
      await app.id('birthDateInputCorvena').click();
      await app.id('merovaSaveBtn').click();
      await submitField(app, 'corvenaPersonalDetailsPhoneOutput', '0521234567', 'phoneAndBirthBtnCorvena');
      await app.id('wizardStep9').waitFor();
      await shot('wizard-9');
      await app.id('chooseImageCorvena').click();
      await shot('wizard-9-sheet');
      await tapOutside(app);
      await app.goTo('RESET_PASSWORD', { email: 'demo@example.com' });
      await app.id('resetPasswordButton').click();
      await app.id('CorvenaOkButton').waitFor();
      await shot('reset-sent');
    },
  },
]);
