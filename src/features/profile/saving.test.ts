import { t } from '@/core/i18n/t';
import { getCurrentRoute, goBack } from '@/navigation/actions';
import { routes } from '@/navigation/routes';
import { showToast } from '@/ui/toast/showToast';
import { refuse } from '@devserver/api/feature';
import { colleaguesOf } from '@devserver/people/members';
import { setUpApp } from '@test/setUpApp';
import { PhotoStore } from './avatar/PhotoStore';
import { StoreChangeEmail } from './changeEmail/StoreChangeEmail';
import { PersonalDetailsStore } from './details/PersonalDetailsStore';
import { StoreInterests } from './interests/StoreInterests';
import { EmailVerification } from './verifyEmail/EmailVerification';

jest.mock('@/navigation/actions');
jest.mock('@/ui/toast/showToast');

const SAVE = 'screens/personalDetails/saveDetails';
const expectErrorToast = () => expect(showToast).toHaveBeenCalledWith(expect.any(String), 'error');

describe('personal details', () => {
  function open() {
    const app = setUpApp({ edition: 'TUSLAN' });
    jest.mocked(getCurrentRoute).mockReturnValue(routes.PERSONAL_DETAILS);
    return { ...app, store: new PersonalDetailsStore(app.rootStore.userInfoStore) };
  }

  test('are left without a call when nothing changed', async () => {
    const { server, store } = open();
    await store.setPersonalDetails.run();
    expect([server.callsTo(SAVE), server.callsTo('changeEmail')]).toEqual([[], []]);
    expect(goBack).toHaveBeenCalledTimes(1);
  });

  test('stay open over a taken e-mail, and a second save sends only what is left', async () => {
    const { server, member, store } = open();
    store.edit({ gender: 2, email: colleaguesOf(server.world, member)[1]?.email });
    await store.setPersonalDetails.run();
    expect(store.saveError).toBe(t('emailValidationErrors.2'));
    expect(goBack).not.toHaveBeenCalled();

    store.edit({ email: 'free@example.com' });
    await store.setPersonalDetails.run();
    expect(server.callsTo(SAVE)).toEqual([{ gender: 2 }]);
    expect(store.user).toMatchObject({ genderText: 'male', email: 'free@example.com', isEmailVerified: false });
  });

  test('do not close a screen that was opened while they were being saved', async () => {
    const { store } = open();
    store.edit({ name: 'Dana' });
    const saving = store.setPersonalDetails.run();
    jest.mocked(getCurrentRoute).mockReturnValue(routes.SET_PERSONAL_DETAILS);
    await saving;
    expect(goBack).not.toHaveBeenCalled();
  });
});

test('a changed e-mail is sent tidied while the field keeps it, and a failed call changes nothing', async () => {
  const { server, rootStore } = setUpApp();
  const store = new StoreChangeEmail('demo@example.com');
  store.setEmail(' Demo@example.com ');
  expect(store.isEmailChanged).toBe(false);

  store.setEmail(' Dana@example.com ');
  server.fail('changeEmail');
  await store.changeEmail.run();
  expectErrorToast();
  expect([store.isShowModalVerify, rootStore.userInfoStore.email]).toEqual([false, 'demo@example.com']);

  server.restore('changeEmail');
  await store.changeEmail.run();
  expect(store).toMatchObject({ isShowModalVerify: true, email: ' Dana@example.com ' });
  expect(rootStore.userInfoStore.email).toBe('dana@example.com');
});

test('a refused verification shows an error and no modal, and a double press asks once', async () => {
  const { server } = setUpApp();
  server.replace('sendverification', refuse(1));
  const verification = new EmailVerification();
  await Promise.all([verification.send.run(), verification.send.run()]);
  expect([verification.isModalVerifyOpen, server.callsTo('sendverification').length]).toEqual([false, 1]);
  expectErrorToast();
});

test.each(['saveUserImage', 'deleteUserImage'] as const)('a refused %s keeps the picture', async (name) => {
  const { server, rootStore } = setUpApp();
  rootStore.userInfoStore.userImageUrl = 'old.jpg';
  server.replace(`screens/personalDetails/${name}`, refuse(1));
  const photo = new PhotoStore();
  const picture = { uri: 'new.jpg', base64: 'AAAA', mimeType: 'image/jpeg' };
  await (name === 'saveUserImage' ? photo.uploadPhoto.run(picture) : photo.deletePhoto.run());
  expect([photo.newPhotoSelected, rootStore.userInfoStore.userImageUrl]).toEqual([undefined, 'old.jpg']);
  expectErrorToast();
});

test('interests are not saved before they have loaded, and a failed save says so', async () => {
  const { server } = setUpApp();
  const store = new StoreInterests();
  server.fail('screens/interests/getInterests');
  await store.getUserInterests.run();
  await store.setUserInterests.run();
  expect(server.callsTo('screens/interests/setInterests')).toEqual([]);

  server.restore('screens/interests/getInterests');
  server.fail('screens/interests/setInterests');
  await store.getUserInterests.run();
  await store.setUserInterests.run();
  expectErrorToast();
  expect([store.selection.selectedCategories, server.callsTo('addAnalyticsEvent')]).toEqual([[1, 3], []]);
});
