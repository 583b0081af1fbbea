/*
 * Shows a popup when the entered code belongs to an organisation of the other market, and offers
 * to switch to it. The store's `otherMarket` both opens the popup and chooses its wording. It must
 * be rendered under the provider of the organisation store.
 */
import globe from 'fluentui-emoji/icons/flat/globe-showing-europe-africa.svg';
import officeBuilding from 'fluentui-emoji/icons/flat/office-building.svg';
import { observer } from 'mobx-react-lite';
import { t } from '@/core/i18n/t';
import { images } from '@/editions/pictures/images';
import { SimpleModal } from '@/ui/modals/SimpleModal';
import { ServedPicture } from '@/ui/served/ServedPicture';
import { switchMarket } from '../../landing/switchMarket';
import { useSelectOrganizationStore } from './StoreSelectOrganization';

/**
 * Keyed by the market to go to, not the one the user is in: `israel` therefore carries the
 * `notGlobalOrganization` texts. `screen` is handed to `switchMarket` along with the market.
 */
const POPUPS = {
  israel: {
    screen: 'OrganizationNotGlobalPopup',
    title: 'selectOrganization:notGlobalOrganization:title',
    description: 'selectOrganization:notGlobalOrganization:description',
    button: 'selectOrganization:notGlobalOrganization:button',
  },
  global: {
    screen: 'OrganizationNotLocalPopup',
    title: 'selectOrganization:notLocalOrganization:title',
    description: 'selectOrganization:notLocalOrganization:description',
    button: 'selectOrganization:notLocalOrganization:button',
  },
} as const;

/** Takes the user to the market that the typed code belongs to. Whoever mistyped it closes the popup, and corrects it. */
export const MarketPopup = observer(function MarketPopup() {
  const store = useSelectOrganizationStore();
  const market = store.otherMarket;
  if (!market) return null;

  const { screen, title, description, button } = POPUPS[market];
  return (
    <SimpleModal
      isVisible
      mainImage={<ServedPicture name="noOrganizationCode" standIn={[globe, officeBuilding]} />}
      title={t(title)}
      description={t(description)}
      okText={t(button)}
      testIdOkBtn="switchMarketBtn"
      closeButtonImg={images.closeIcon}
      onBackdropPress={store.closeMarketPopup}
      onOkPress={() => {
        // Clears `otherMarket` first, so the popup is gone before the switch starts. `market` was
        // read during the render and keeps its value.
        store.closeMarketPopup();
        return switchMarket(market, { screen });
      }}
    />
  );
});
