/*
 * Shows how a payout stands in a modal over the summary, with texts chosen by the status from
 * RedeemTransactionMetaData. The status comes from outside, and CLOSED hides the modal. As
 * usePayout never returns to CLOSED, the result can't be put away to uncover the summary, so
 * closing it and following the link to past transactions both go through one function that leaves
 * the screen.
 */
import { Text, useWindowDimensions, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { RoutesList } from '../../app/router/paths';
import { useHistory } from '../../app/router/Router';
import { screenPath } from '../../app/router/screenPath';
import { useBackHandler } from '../../app/router/useBackHandler';
import { translate } from '../../app/texts';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { GenericTransactionStatus } from '../../ui/status/GenericTransactionStatus';
import { Status } from '../../ui/status/Status';
import { tw } from '../../ui/tw';
import { RedeemTransactionMetaData } from '../constants';

/** Covers the summary from the moment that the payout is asked for. Every way out leaves both. */
export function PayoutResult({ status }: { status: Status }) {
  const { height } = useWindowDimensions();
  const history = useHistory();
  // Only closeOrBack is wanted here, so no back handler is registered.
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  // A path replaces the summary's entry in the history, so that going back doesn't lead to it
  // again. The guard keeps two quick taps from leaving two screens.
  const leave = useOneAtATime((path?: string) => {
    if (path) history.replace(path);
    else closeOrBack();
  });
  // The hint about the invoice belongs to PENDING alone, the status that also remains when the
  // answer got lost.
  return (
    <ModalWrapper visible={status !== Status.CLOSED} closeModal={leave}>
      <View style={tw.style('shrink bg-background', { height })}>
        <GenericTransactionStatus
          {...RedeemTransactionMetaData[status]}
          status={status}
          onClose={leave}
          animatedBubbleStyle="mt-8"
          BottomCTA={
            <Button
              text={translate('seePastTransaction')}
              bgColour="background"
              textColor="secondary"
              onClick={() => leave(screenPath(RoutesList.FULLSCREEN_WALLET_TRANSACTION_HISTORY))}
            />
          }
        >
          {status === Status.PENDING && (
            <View style={tw.style('items-center gap-2')}>
              <Icon iconUrl={ImageUrls.INVOICE} iconSize="8" />
              <Text style={tw.style('subHead text-center')}>
                You can download invoice from transaction history
              </Text>
            </View>
          )}
        </GenericTransactionStatus>
      </View>
    </ModalWrapper>
  );
}
