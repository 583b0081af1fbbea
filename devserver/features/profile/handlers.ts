import { validateEmail } from '@/core/validation/validateEmail';
import { errorCodesEmail, errorCodesPhone, type PersonalDetails } from '@/features/profile/contract';
import { defineFeature, refuse, succeed } from '../../api/feature';
import { hasDemoPast, type Member, membersOf, withBirthYear } from '../../people/members';
import { slice, type World } from '../../world';
import { bodyOf, weighingsUntil } from '../health/ledger';
import { deletedEmailsOf, findByEmail, findMember, isMobileNumber, legalNamesOf } from '../login/credentials';
import { unregister } from '../login/rosters';
import { locationRecordOf } from '../onboarding/locationRecord';
import { CITIES } from '../onboarding/places';
import { answersOf, saveAnswers } from '../signup/registration';

const BAD_INPUT = 100;
const MOST_PHONE_CHANGES = 3;
const FOREIGN_PHONE = /^\+\d{7,15}$/;

const profileOf = slice((member: Member, world: World) => ({
  interests: hasDemoPast(member, world) ? [1, 3] : [],
  phoneChanges: 0,
}));

function rename(member: Member, name: string): void {
  // The organisation's records keep the name that a login is checked against.
  legalNamesOf(member).push(...Object.values(member.name));
  member.name = { en: name, he: name, ar: name };
}

function apply(member: Member, details: PersonalDetails) {
  const { name, phoneNumber, gender, birthYear, birthDate, isMailingListOptIn } = details;
  if (name) rename(member, name);
  member.phone = phoneNumber ?? member.phone;
  member.gender = gender ?? member.gender;
  member.birthDate = birthDate ?? (birthYear ? withBirthYear(birthYear, member.birthDate) : member.birthDate);
  member.info.isMailingListOptIn = isMailingListOptIn ?? member.info.isMailingListOptIn;
  return succeed({ birthDate: member.birthDate });
}

export const profile = defineFeature({
  signedIn: {
    changeEmail({ email }, call) {
      const { member } = call;
      if (!validateEmail(email)) return refuse(errorCodesEmail.NOT_VALID);
      const owner = findByEmail(call, email);
      if (owner && owner !== member) return refuse(errorCodesEmail.TAKEN);
      if (!owner) member.info.isEmailVerified = false;
      member.email = email;
      return succeed();
    },

    'screens/personalDetails/getCity': (_params, { member, language }) =>
      succeed({ cityName: CITIES.find(({ cityId }) => cityId === locationRecordOf(member).cityId)?.name[language] }),

    'screens/personalDetails/saveDetails'(details, { member }) {
      const { name, phoneNumber } = details;
      const isBadPhone = phoneNumber && !isMobileNumber(phoneNumber) && !FOREIGN_PHONE.test(phoneNumber);
      return name?.trim() === '' || isBadPhone ? refuse(BAD_INPUT) : apply(member, details);
    },

    'screens/personalDetails/getQuestionnaire'(_params, { world, member }) {
      const { isSmoking, smokingWorkshop } = answersOf(member);
      const { height, weight = weighingsUntil(world, member, world.now()).at(-1)?.weight } = bodyOf(member);
      return succeed({
        gender: member.gender,
        birthYear: member.birthDate?.slice(0, 4),
        weight: weight?.toString(),
        height: height?.toString(),
        isSmoking,
        smokingWorkshop,
      });
    },

    'screens/personalDetails/saveQuestionnaire'(answers, { member }) {
      saveAnswers(member, { smokingWorkshop: undefined, ...answers });
      return apply(member, answers);
    },

    'screens/personalDetails/changeName'({ name }, { member }) {
      if (!name.trim()) return refuse(BAD_INPUT);
      rename(member, name);
      return succeed();
    },

    'screens/personalDetails/changePhoneNumber'({ phoneNumber }, call) {
      const record = profileOf(call.member, call.world);
      const phone = phoneNumber.replace('-', '');
      if (record.phoneChanges >= MOST_PHONE_CHANGES) return refuse(errorCodesPhone.ERROR_PHONE_LIMIT_REACHED);
      if (!isMobileNumber(phone) || findMember(call, (other) => other !== call.member && other.phone === phone)) {
        return refuse(errorCodesPhone.ERROR_PHONE_CHECK_ID_FAILED);
      }
      record.phoneChanges += 1;
      call.member.phone = phone;
      return succeed();
    },

    'screens/personalDetails/saveUserImage'({ userImage }, { member }) {
      if (!userImage) return refuse(BAD_INPUT);
      const userImageUrl = `data:image/jpeg;base64,${userImage}`;
      member.info.userImageUrl = userImageUrl;
      return succeed({ userImageUrl });
    },

    'screens/personalDetails/deleteUserImage'(_params, { member }) {
      member.info.userImageUrl = null;
      return null;
    },

    'screens/interests/getInterests': (_params, { world, member }) => ({
      interests: profileOf(member, world).interests,
    }),

    'screens/interests/setInterests'({ interestsArray }, { world, member }) {
      profileOf(member, world).interests = interestsArray;
      return null;
    },

    'screens/settings/deleteAccount'(_params, { world, member }) {
      const members = membersOf(world);
      members.splice(members.indexOf(member), 1);
      deletedEmailsOf(world).push(member.email);
      unregister(member, world);
      return succeed();
    },
  },
});
