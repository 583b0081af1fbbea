/*
 * Decides how a person enters the Merova edition, from an identity number, a name and a phone
 * number. A number is looked up among the members first, where name and phone must match; after
 * that, fixed numbers stand for a newcomer, a minor and several kinds of refusal. The minor's
 * outcome depends on the claims that the parents' approval feature writes, so the same request can
 * change its answer once a parent approves.
 */
import { errorCodesMerovaLogin as codes } from '@/features/login/merova/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import type { Localized } from '../../localized';
import { demoMember } from '../../people/members';
import { attemptsAt } from './attempts';
import { DEMO_OTP_CODE, findByIdNum, idNumOf, legalNamesOf } from './credentials';
import { claimsOf, MINOR_ID_NUM } from './parentsApproval';

const SUPPORT_PHONE = '03-5550124';
const WHATSAPP_NUMBER = '972500000124';
const NEWCOMER_ID_NUM = '200000001';

/** People without an account whom the organisation turns away; any other unknown number gets code 1. */
const REFUSED: Record<string, number> = {
  '200000003': codes.ERROR_PROGRAM_DOESNT_EXIST,
  '200000004': codes.ERROR_DEBT_TO_MEROVA,
  '200000005': codes.ERROR_INSURED_AGE_IS_NOT_VALID,
  '200000006': codes.ERROR_CLAIM_IS_IN_TREATMENT,
  '200000007': codes.ERROR_PROBLEM_AT_MEROVA_API,
};

/**
 * The satisfies check makes a missing language a type error while keeping the exact keys, so the
 * handlers can index by language without a fallback.
 */
const TEXTS = {
  contactTitle: { en: 'We’re here to help', he: 'אנחנו כאן בשבילך', ar: 'نحن هنا لمساعدتك' },
  contactBody: {
    en: 'Our service centre is open Sunday to Thursday, 8:00 to 17:00.',
    he: 'מרכז השירות פתוח בימים א׳ עד ה׳, בין 8:00 ל־17:00.',
    ar: 'مركز الخدمة مفتوح من الأحد إلى الخميس، من 8:00 حتى 17:00.',
  },
  confirmation: {
    en: 'I agree that Merova may use my activity data to run the programme.',
    he: 'מרובה רשאית להשתמש בנתוני הפעילות שלי לצורך הפעלת התוכנית.',
    ar: 'أوافق على أن تستخدم ميروفا بيانات نشاطي لتشغيل البرنامج.',
  },
} satisfies Record<string, Localized>;

/** Phones type ג׳ורג׳, and some people גורג, for ג'ורג'. */
const lettersOf = (name: string) => name.toLowerCase().replace(/['"׳״‘’“”]/g, '');

/**
 * Makes local and international forms comparable: '972500000124' and '050-0000124' both become
 * '500000124'.
 */
const lastDigits = (phone: string) => phone.replace(/\D/g, '').slice(-9);

export const loginMerova = defineFeature({
  open: {
    'screens/loginMerova/loginMerova'({ idNum, firstName, lastName, phoneNumber }, call) {
      const name = `${firstName} ${lastName}`;
      const attempts = attemptsAt('identity', call);
      if (attempts.isExceeded) return refuse(codes.ERROR_TYPE_RATE_LIMITER_IS_EXCEEDED);
      // Checks length alone, and refuses without attempts.fail, unlike the mismatches below.
      if (idNum.length !== NEWCOMER_ID_NUM.length) return refuse(codes.ERROR_INVALID_ID_STRUCTURE);

      const member = findByIdNum(call, idNum);
      if (member) {
        const names = [...Object.values(member.name), ...legalNamesOf(member)];
        // The whole name must equal one known name, in whichever language. Case and quote marks
        // are ignored, but spaces and the order of first and last name count.
        if (!names.some((known) => lettersOf(known) === lettersOf(name)))
          return attempts.fail(refuse(codes.ERROR_NO_MATCH_BETWEEN_FIRST_OR_LAST_NAME_TO_ID_NUM));
        if (lastDigits(member.phone) !== lastDigits(phoneNumber))
          return attempts.fail(refuse(codes.ERROR_PHONE_CHECK_ID_FAILED));
        return succeed({ status: 'registered', name, userIdForLogin: member.userId });
      }

      // Reached when no member has the number, so a member with this number would be treated as
      // registered above.
      if (idNum === NEWCOMER_ID_NUM) return succeed({ status: 'new', name });
      // For example, '200000004' gets the debt code and '123456789' the code for an unknown
      // number. Both count as failures; the minor's number passes on.
      if (idNum !== MINOR_ID_NUM) return attempts.fail(refuse(REFUSED[idNum] ?? codes.ERROR_ID_NUM_IS_NOT_EXIST));
      // Without a claim the answer is 'minor' with isClaimExist false; with a pending one,
      // isClaimExist is true; after approval the minor continues as 'new' with isUnderage set.
      const claim = claimsOf(call.world).get(idNum);
      if (claim?.isApproved) return succeed({ status: 'new', name, isUnderage: true });
      return succeed({ status: 'minor', isClaimExist: claim !== undefined });
    },

    'screens/loginMerova/getMerovaConfirmationInfoNewRegistration': (_params, { language }) =>
      succeed({ confirmationText: TEXTS.confirmation[language] }),

    'screens/login/getContactSupportModal': (_params, { language }) => ({
      titleText: TEXTS.contactTitle[language],
      bodyText: TEXTS.contactBody[language],
      phone: SUPPORT_PHONE,
      email: 'support@merova.example',
      whatsapp: WHATSAPP_NUMBER,
    }),
  },

  settings: () => ({
    MEROVA_SUPPORT_PHONE: SUPPORT_PHONE,
    MEROVA_CALL_CENTER_PHONE: '*5524',
    MEROVA_SERVICE_WHATSAPP_NUMBER: WHATSAPP_NUMBER,
  }),

  hints(world, edition): Record<string, string> {
    if (edition !== 'MEROVA') return {};
    const member = demoMember(world, edition);
    return {
      Name: member.name.en,
      'ID number': idNumOf(member),
      'One-time code': DEMO_OTP_CODE,
      'ID number of a new member': NEWCOMER_ID_NUM,
      'ID number of a minor': MINOR_ID_NUM,
      'The parent approves at': `${world.origin}/vendors/parents-approval`,
    };
  },
});
