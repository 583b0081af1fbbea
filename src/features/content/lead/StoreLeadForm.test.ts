import { t, type TextKey } from '@/core/i18n/t';
import { setUpApp } from '@test/setUpApp';
import { StoreLeadForm } from './StoreLeadForm';

jest.mock('@/core/toast/showToast');

const origin = { articleId: 1, route: 'ARTICLE' };
const VALID = { name: 'Noa ', phone: '+972 50-1234567', email: '', freeText: 'Is bread allowed?' };

function fill(values: Partial<typeof VALID>, options: Partial<StoreLeadForm['options']>) {
  const { server } = setUpApp();
  const form = new StoreLeadForm({ origin, ...options });
  form.values = { ...VALID, ...values };
  return { server, form };
}

test.each<[Partial<typeof VALID>, TextKey]>([
  [{ name: ' ', phone: '' }, 'Parvelo:CallModal:NameEmptyErrorMsg'],
  [{ phone: '  ' }, 'Parvelo:CallModal:PhoneNumberEmptyErrorMsg'],
  [{ phone: '12' }, 'Parvelo:CallModal:InvalidPhoneErrorMsg'],
  [{ email: 'noa' }, 'Parvelo:CallModal:InvalidEmailErrorMsg'],
  [{ freeText: ' ' }, 'content:lead.error.freeText'],
  [{}, 'content:lead.error.consent'],
])('%j says %s and sends nothing', async (values, error) => {
  const { server, form } = fill(values, { isWithEmail: true, isWithFreeText: true });
  await form.saveLead.run();
  expect([form.errorText, server.callsTo('createNewLead')]).toEqual([t(error), []]);

  form.setValue('name', 'N');
  expect(form.errorText).toBe('');
});

test('a failed lead is told and kept, also for whoever leaves, and goes out on the next try', async () => {
  const { server, form } = fill({ email: 'not checked' }, { isWithFreeText: true });
  server.fail('createNewLead');
  expect(await form.saveLead.run()).toBeFalsy();
  expect(form.errorText).toBe(t('Parvelo:CallModal:errorText.generalError'));

  const reopened = () => new StoreLeadForm({ origin: { articleId: 1, route: 'LEAD_FORM' } }).values.freeText;
  expect(reopened()).toBe(VALID.freeText);

  server.restore('createNewLead');
  expect(await form.saveLead.run()).toBe(true);
  expect(reopened()).toBe('');
  const leadData = { name: 'Noa', phone: '0501234567', freeText: VALID.freeText };
  expect(server.callsTo('createNewLead').at(-1)).toEqual({ origin, leadData });
});

test('a lead whose answer was lost may have arrived, and the reader is told so', async () => {
  const { server, form } = fill({}, { isWithFreeText: true });
  server.loseAnswer('createNewLead');
  expect(await form.saveLead.run()).toBeFalsy();
  expect([form.errorText, form.values.name]).toEqual([t('content:lead.maybeSent'), VALID.name]);
});
