import { showToast } from '@/core/toast/showToast';
import { setUpApp } from '@test/setUpApp';
import { openLink } from './openLink';

jest.mock('@/core/toast/showToast');

test.each([
  ['mailto:help@example.com?subject=Hi', /no email app.* help@example\.com$/],
  ['tel:035550100', /can’t make calls.* 035550100$/],
  ['whatsapp://send?phone=972500000025', /couldn’t find WhatsApp/],
  ['javascript:alert(1)', /couldn’t open the page/],
  [undefined, /couldn’t open the page/],
])('a press that cannot open %s ends in words that help', async (link, text) => {
  setUpApp({ phone: { hasContactApps: false } });
  expect(await openLink(link)).toBe(false);
  expect(showToast).toHaveBeenCalledWith(expect.stringMatching(text), 'error', true);
});
