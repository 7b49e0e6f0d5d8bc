/*
 * Draws an icon that opens the page of payment methods, and hangs a hint below it. Both work with
 * one id: a press on the icon records the hint as clicked and then opens the page, while the close
 * icon inside the hint calls the dismiss function that ToolTip hands to its content.
 */
import { Text, View } from 'react-native';
import { RoutesList } from '../../app/router/paths';
import { addReferrer } from '../../app/router/referrer';
import { screenPath } from '../../app/router/screenPath';
import { useOpenScreen } from '../../app/router/useOpenScreen';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ToolTip } from '../../ui/tooltips/ToolTip';
import { setClicked } from '../../ui/tooltips/toolTipRecords';
import { tw } from '../../ui/tw';

/**
 * ToolTip and setClicked must get the same id, or a press on the icon would be recorded for some
 * other hint.
 */
const HINT = 'manage-payments';

/** Leads to the saved cards and UPI ids. A hint tells so until the user has been there. */
export function ManagePaymentsIcon() {
  const openScreen = useOpenScreen();
  function open() {
    // Not awaited, and a failure is dropped: keeping the record must neither delay nor stop the
    // way to the page.
    setClicked(HINT).catch(() => {});
    openScreen(screenPath(RoutesList.FULLSCREEN_MANAGE_PAYMENTS) + addReferrer('wallet_main'));
  }
  return (
    <View>
      <Icon
        iconUrl={ImageUrls.MANAGE_PAYMENTS}
        testID="manage-payment-icon"
        accessibilityLabel="Manage Payment Methods"
        onPress={open}
      />
      <ToolTip
        id={HINT}
        count={10}
        arrowDirection="top"
        arrowRightPosition={22}
        containerStyle="top-full -right-20 w-72 mt-2"
      >
        {(dismiss) => (
          <View style={tw.style('flex-row rounded-lg bg-primary p-3')}>
            <View style={tw.style('flex-1')}>
              <Text style={tw.style('subHeadBold text-black')}>Manage Payment Methods</Text>
              <Text style={tw.style('subHead text-black')}>
                Manage (remove) your saved card(s) and UPI handle(s) from this section.
              </Text>
            </View>
            <Icon
              iconUrl={ImageUrls.CLOSE_DARK}
              iconSize="5"
              accessibilityLabel="Close"
              hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
              onPress={dismiss}
            />
          </View>
        )}
      </ToolTip>
    </View>
  );
}
