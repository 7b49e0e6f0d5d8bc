/*
 * Checks how an invoice's document reaches the phone: through Android's download manager once the
 * permission is given, or by opening its address elsewhere. Most tests open a past invoice on a
 * simulated host, press the link and read back what the host and the spies on permission, alert
 * and linking received. The last table draws the download control alone over a stubbed service.
 * Where a test calls usePhone, it does so before the press, because version and answer are read
 * only then.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
// biome-ignore lint/correctness/useReactNativePlatformComponents: what it says is made up here
import { Alert, Linking, PermissionsAndroid, Platform } from 'react-native';
import { traffic } from '../../../simulator/api/network';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import type { InvoiceRecord } from '../cashoutTypes';
import { CashoutService } from '../service';
import { DownloadInvoice } from './DownloadInvoice';

/**
 * Used only as a type, so that usePhone takes just the answers that the permission request can
 * give.
 */
const { request } = PermissionsAndroid;
const askPermission = jest.spyOn(PermissionsAndroid, 'request');
const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();

/** The phone's system, by its API level, and what the user says to its question. */
function usePhone(version: number, answer: Awaited<ReturnType<typeof request>> = 'granted') {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  // Forgets the requests of earlier tests, or the rows that expect exactly one would count those
  // as well.
  askPermission.mockClear().mockResolvedValue(answer);
}

/**
 * Each entry is the argument list of one call, so an empty list means that nothing was asked to be
 * fetched.
 */
const downloads = () => host.argsOf('ReactNativeBlobUtil.fetchBlob');
const toasts = () => host.argsOf('Toast.show').map(([text]) => text);

/** With a double tap, which counts once. */
async function download() {
  await openScreen('Invoice, past');
  fireEvent.press(screen.getByText('Download Invoice'));
  // Comes before the first press has settled. DownloadLink drops it, so the tests can expect a
  // single permission request.
  fireEvent.press(screen.getByText('Download Invoice'));
  await settle(350);
}

// The versions lie around the two limits in downloadPdf, 33 and 29. 34 reaches both; 32 misses 33,
// so it asks for the older permission, but still stores in Downloads; 27 misses both and has to
// name a path itself, "invoice" followed by the digits of the time.
test.each([
  [34, 'READ_MEDIA_IMAGES', { storeInDownloads: true }],
  [32, 'READ_EXTERNAL_STORAGE', { storeInDownloads: true }],
  [27, 'READ_EXTERNAL_STORAGE', { path: expect.stringMatching(/\/invoice\d+\.pdf$/) }],
])('Android %d asks for %s and downloads the document', async (version, permission, place) => {
  usePhone(version);
  await download();
  expect(askPermission.mock.calls).toEqual([[`android.permission.${permission}`]]);
  // The empty default keeps the destructuring from throwing when nothing was downloaded; the check
  // of the options fails instead.
  const [[options, , method, url] = []] = downloads();
  expect(options).toMatchObject({
    addAndroidDownloads: { useDownloadManager: true, notification: true, ...place },
  });
  expect([method, url]).toEqual(['GET', 'https://invoices.zubi.example/INV-cashout-1.pdf']);
  // A past invoice calls onDownloadInvoice directly, without the "Downloading..." of
  // DownloadInvoice, and downloadPdf shows a toast only on failure.
  expect(toasts()).toEqual([]);
});

test('without the permission nothing is downloaded, and the user learns why', async () => {
  usePhone(34, 'denied');
  await download();
  expect(alert.mock.calls).toEqual([['Permission Denied!', expect.any(String)]]);
  // This time the request itself fails instead of being refused. That ends in the catch of
  // mayStoreFiles, which opens the settings in place of the alert and stops the download just the
  // same.
  askPermission.mockRejectedValue(new Error('No activity'));
  fireEvent.press(screen.getByText('Download Invoice'));
  await settle();
  expect(openSettings).toHaveBeenCalledTimes(1);
  expect(downloads()).toEqual([]);
});

test('a failed download is told, and its report leads nobody to the document', async () => {
  usePhone(34);
  await openScreen('Invoice, past');
  host.canDownload = false;
  fireEvent.press(screen.getByText('Download Invoice'));
  await settle();
  expect(toasts()).toEqual(['Error downloading pdf. Please try again after sometime.']);
  // The reports are searched as one text, so the address would be found in whichever field it
  // stood.
  const reports = JSON.stringify(traffic.filter(({ path }) => path.startsWith('/errors/')));
  expect(reports).toContain('Error downloading pdf');
  expect(reports).not.toContain('invoices.zubi');
});

test('an iPhone, and a host without downloads, open the document', async () => {
  const document = 'https://invoices.zubi.example/INV-cashout-1.pdf';
  await openScreen('Invoice, past', { phone: { platform: 'ios' } });
  fireEvent.press(screen.getByText('Download Invoice'));
  await openScreen('Invoice, past', { phone: { older: 'yes' } });
  fireEvent.press(screen.getByText('Download Invoice'));
  // No settle is needed: onDownloadInvoice reaches openUrl within the press itself.
  expect(openURL.mock.calls).toEqual([[document], [document]]);
});

// Without a documentUrl a press only shows the hint. With one it gives one download and one event,
// so the length of the events also serves as the number of downloads expected.
test.each<[Partial<InvoiceRecord>, boolean, string, string[], object[]]>([
  [
    {},
    false,
    'Download Invoice',
    ['Invoice is not available right now. Please try after some time'],
    [],
  ],
  [
    { documentUrl: 'https://a.b/c.pdf' },
    true,
    'Download Credit Note',
    ['Downloading...'],
    [
      {
        referrer_component: 'cashin_transaction_history',
        invoice_id: 'INV-1',
        order_id: 'order-1',
      },
    ],
  ],
])('the control for an order with %j', async (document, isCreditNote, label, told, events) => {
  usePhone(34);
  startHost('android');
  const invoice = { id: 'INV-1', orderId: 'order-1', ...document };
  const getInvoice = jest.spyOn(CashoutService, 'getInvoice').mockResolvedValue({ data: invoice });
  // Spying again on a spied method hands back the same mock with its old calls, so they are
  // cleared for each row.
  getInvoice.mockClear();
  const control = (
    <DownloadInvoice
      invoiceId="order-1"
      isCreditNote={isCreditNote}
      isSpotTransactionHistory={false}
    />
  );
  const { rerender } = render(control);
  await settle();
  rerender(control);
  fireEvent.press(screen.getByText(label));
  fireEvent.press(screen.getByText(label));
  await settle();
  // One request in spite of the second drawing: the same invoiceId has to remain the same
  // question.
  expect(getInvoice.mock.calls).toEqual([[{ invoiceId: 'order-1' }]]);
  expect(toasts()).toEqual(told);
  expect(downloads()).toHaveLength(events.length);
  expect(trackedEvents(568504322)).toMatchObject(events);
});
