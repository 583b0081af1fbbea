import { byEdition } from '@/editions/byEdition';
import { apple } from '@/platform/apple';
import { facebook } from '@/platform/facebook';
import type { SignInStore } from '../session/SignInStore';
import { WrongDetailsAlert } from '../session/WrongDetailsAlert';
import { OrElement } from './OrElement';
import { AppleLogin, FacebookButton } from './socialButtons';

/** Halvren's login leaves the line out. */
const hasOrLine = byEdition({ default: true, HALVREN: false });

/** Facebook and Apple under an e-mail form; nothing on a phone that offers neither. */
export function OtherLoginOptions({ store, isRegister = false }: { store: SignInStore; isRegister?: boolean }) {
  if (!facebook.isAvailable() && !apple.isAvailable()) return null;
  return (
    <>
      {(isRegister || hasOrLine) && <OrElement />}
      <FacebookButton store={store} isFromLoginScreen={!isRegister} />
      <AppleLogin store={store} isBlack isRegister={isRegister} />
      {/* The login form shows every refusal under its own button. */}
      {isRegister && <WrongDetailsAlert store={store} />}
    </>
  );
}
