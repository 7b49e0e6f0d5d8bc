import { Linking } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';
import { generateDynamicURL } from '../../app/router/referrer';
import { PaymentsService } from '../service';

function tell(message: string, error?: unknown) {
  Toast.show(message, Toast.SHORT);
  ErrorHandler.reportStringError(message, error);
}

const FAILED = 'Error in redirecting to web';

/** Opens the page of our website that sells coins, signed in as this user. */
export async function openWebsitePayment(address: string, isStillWanted = () => true) {
  try {
    const { uuid } = (await PaymentsService.fetchUuid()).payload;
    if (!isStillWanted()) return;
    if (!uuid) return tell('Error in fetching payment identifier');
    // Whoever has the link is signed in, so no report may hold it, nor the failure that names it.
    Linking.openURL(generateDynamicURL({ url: address, pathData: { uuid } })).catch(() =>
      tell(FAILED),
    );
  } catch (error) {
    tell(FAILED, error);
  }
}
