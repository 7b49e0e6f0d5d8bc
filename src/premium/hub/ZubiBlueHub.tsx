/*
 * Shows the premium menu as a modal whose header and rows come from the server's data. A pressed
 * row's key is looked up in MENU_ITEMS_DATA, which gives the event to track and the path to open.
 * Whether the menu is visible is the parent's state, and this component only asks for it to
 * change.
 */
import { ScrollView, Text, View } from 'react-native';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { translate } from '../../app/texts';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';
import type { PlanType } from '../constants';
import { EVENTS_NAME, trackZubiPremiumClickEvents } from '../events';
import type { HubItem, SubscriptionData } from '../types';
import { MENU_ITEMS_DATA } from './destinations';
import { HubRow } from './HubRow';

interface ZubiBlueHubProps {
  /**
   * May be undefined: the panel then has no title and no rows, but can still be closed.
   */
  hub: SubscriptionData['zubiBlueHub'];
  /** The user is at the document's photo. */
  showIdCollection: boolean;
  showMenu: boolean;
  onMenuClick: (menu: { show: boolean }) => void;
  planType: PlanType;
}

/** The menu of the premium screen. */
export function ZubiBlueHub({
  hub,
  showIdCollection,
  showMenu,
  onMenuClick,
  planType,
}: ZubiBlueHubProps) {
  const openScreen = useOpenScreen();
  // Hides nothing by itself: the menu goes once the parent passes showMenu as false. The close
  // icon and the modal's own closing share it.
  const close = () => onMenuClick({ show: false });

  function open({ key }: HubItem) {
    // A key such as "GIFT_A_PLAN" has no entry and gives undefined, so the press is neither
    // tracked nor followed.
    const destination = MENU_ITEMS_DATA[key];
    // The server may know rows that this version can't open.
    if (!destination) return;
    // This referrer tells where the user was when tapping. It is separate from the one in
    // destination.path, which the opened page reads.
    trackZubiPremiumClickEvents({
      ItemsClicked: destination.event,
      referrer: showIdCollection ? EVENTS_NAME.ID_REFERRER : EVENTS_NAME.REFERRER,
      planType,
    });
    // The plan travels in the location's state, where ZubiFAQ looks for it to choose its document.
    openScreen(destination.path, { planType });
  }

  // Rows are keyed by item.key, so a key may occur only once in the server's list.
  return (
    <ModalWrapper useView visible={showMenu} closeModal={close}>
      <ModalPanel bgColor="surface" style="pb-2">
        <View style={tw.style('between-h gap-3 p-4')}>
          <Text style={tw.style('title text-white shrink')}>{hub?.header}</Text>
          <Icon
            iconUrl={ImageUrls.CLOSE_GRAY}
            accessibilityLabel={translate('close')}
            hitSlop={12}
            onPress={close}
          />
        </View>
        <ScrollView alwaysBounceVertical={false} style={tw.style('grow-0')}>
          {hub?.itemList?.map((item) => (
            <HubRow key={item.key} item={item} onPress={() => open(item)} />
          ))}
        </ScrollView>
      </ModalPanel>
    </ModalWrapper>
  );
}
