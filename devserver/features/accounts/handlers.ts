/*
 * Offers sign-in hints for a world and an edition: the demo member's e-mail, password and phone,
 * then the codes of that edition's organisations that have one, labelled by their English names.
 */
import { defineFeature } from '../../api/feature';
import { demoMember } from '../../people/members';
import { organizationsOf } from '../../people/segments';

export const accounts = defineFeature({
  hints(world, edition) {
    const { email, password, phone } = demoMember(world, edition);
    const codes = organizationsOf(world)
      .filter((organization) => organization.edition === edition && organization.organizationCode)
      .map(({ name, organizationCode }) => [`Code of ${name.en}`, organizationCode]);
    return { 'E-mail': email, Password: password, Phone: phone, ...Object.fromEntries(codes) };
  },
});
