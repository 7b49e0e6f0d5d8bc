/*
 * Drives the whole ID proof screen against a simulated host, camera and premium server, and judges
 * it by what is on screen, which documents were sent, and what was tracked or reported. A test
 * opens a named scenario, sets how the camera or the server shall behave, presses through the form
 * and then reads the results. press lets the screen settle afterwards, whereas a bare fireEvent
 * doesn't, which the double taps rely on.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { traffic } from '../../../simulator/api/network';
import { premiumDesk } from '../../../simulator/api/premium';
import { phoneCamera } from '../../../simulator/host/camera';
import { host } from '../../../simulator/host/host';
import { openScreen, settle, trackedEvents } from '../../../simulator/host/openScreen';
import { pressAndRest as press, pressBack } from '../../../simulator/host/press';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ZubiPremiumService } from '../service';

const OPENING = 'Premium, document missing';
/**
 * Here a photo is posted for a check as soon as it is uploaded; in the other scenario nothing is
 * posted before SUBMIT.
 */
const WITH_CHECK = 'Premium, photo checked at once';

/**
 * Toggles, so a second call would take the tick away.
 */
const agree = () => fireEvent.press(screen.getByRole('checkbox'));

/**
 * A failed upload brings up this caption too, so it stands for a photo only where no failure is on
 * screen.
 */
const hasPhoto = () => screen.queryByText('Upload Again') !== null;
const toast = () => host.view.toast?.text;
const clicks = () => trackedEvents(1286094095).map(({ ItemsClicked }) => ItemsClicked);
/**
 * Holds checks and submissions alike, since both go to the same path; action tells them apart
 * where the photo is checked.
 */
const documents = () =>
  traffic.filter(({ path }) => path.endsWith('/document/submit')).map(({ sent }) => sent);

/** Has the next upload wait for a word. */
function holdUpload() {
  // Does nothing until uploadImage has been called, so the returned function has to be used after
  // the press on Upload.
  let end = () => {};
  const { Upload } = host.modules;
  const upload = Upload?.uploadImage as (path: string) => Promise<string>;
  host.modules.Upload = {
    async uploadImage(path: string) {
      await new Promise<void>((resolve) => {
        end = resolve;
      });
      return upload(path);
    },
  };
  return async () => {
    end();
    await settle();
  };
}

/**
 * Mocked to keep expected failures quiet and to count them. beforeEach clears the calls but leaves
 * the mock in place.
 */
const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
beforeEach(() => {
  jest.useFakeTimers();
  report.mockClear();
});
afterEach(() => void jest.useRealTimers());

// SUBMIT is pressed three times, and each press is tracked: without a photo, with a photo but no
// tick, and with both. Just the last one sends a document. Its answer gets lost, so submitDocument
// fetches the subscription and takes the document for accepted because the status has moved on.
test('a photo and a tick lead to the review, also when the answer gets lost', async () => {
  await openScreen(OPENING, { condition: 'answer lost' });
  await press('SUBMIT');
  await press('Upload');
  await press('SUBMIT');
  agree();
  await press('SUBMIT');
  expect(documents()).toEqual([
    {
      accountType: 'Creator',
      idType: 'Driving License',
      idUrl: expect.stringContaining('photo-1.png'),
      subscriptionId: 'subscription-0',
    },
  ]);
  expect(screen.queryByText('SUBMIT')).toBeNull();
  expect(toast()).toBe('Image uploaded successfully.');
  expect(trackedEvents(1965272754).map(({ uploadStatus }) => uploadStatus)).toEqual([
    'Media Unavailable',
    'Media Uploaded',
    'Media Uploaded',
  ]);
});

// The second photo is refused, yet the first one's name stays and SUBMIT works without a third
// upload. That makes three documents: two checks and one submission.
test('the server reads the name on the photo, which then fits no other kind of document', async () => {
  await openScreen(WITH_CHECK);
  await press('Driving License');
  await press('Passport');
  await press('CONTINUE');
  await press('Upload');
  expect(screen.getByText('Asha Rao')).toBeOnTheScreen();
  await press('Passport');
  expect(toast()).toBe('Edit not allowed!');
  expect(screen.queryByText('Voter ID')).toBeNull();

  premiumDesk.document = 'fails';
  await press('Upload Again');
  expect(screen.getByText(/can’t be read/)).toBeOnTheScreen();
  await press('Retry');
  expect(screen.getByText('Asha Rao')).toBeOnTheScreen();
  agree();
  await press('SUBMIT');
  expect(documents()).toMatchObject([
    { action: 'upload', idType: 'Passport' },
    { action: 'upload' },
    { action: 'submit', idType: 'Passport' },
  ]);
});

// The new choice empties idUrl, so the caption goes back to Upload although the upload itself
// succeeded.
test('another kind of document needs another photo', async () => {
  await openScreen(OPENING);
  await press('Upload');
  await press('Driving License');
  await press('Passport');
  await press('CONTINUE');
  expect(screen.getByText('Passport: Front')).toBeOnTheScreen();
  expect(hasPhoto()).toBe(false);
});

// Neither outcome counts as a failure: the press on Upload is tracked, but no modal, toast or
// report follows.
test.each([{ outcome: 'no picture' }, { outcome: 'cancelled' }] as const)(
  'a visit to the camera that ends with "$outcome" changes nothing',
  async (visit) => {
    await openScreen(OPENING);
    Object.assign(phoneCamera, visit);
    await press('Upload');
    expect(screen.queryByText('Upload Failed')).toBeNull();
    expect([toast(), clicks()]).toEqual([undefined, ['Upload']]);
    expect(report).not.toHaveBeenCalled();
  },
);

// The camera fails, the upload fails, or it ends without an address: all three lead to the same
// modal, a single report and a retry.
test.each([{ outcome: 'failed' }, { upload: 'fails' }, { upload: 'no address' }] as const)(
  'a photo is not taken for uploaded after %j',
  async (visit) => {
    await openScreen(OPENING);
    Object.assign(phoneCamera, visit);
    await press('Upload');
    expect(screen.getByText('Upload Failed')).toBeOnTheScreen();
    expect(toast()).toBeUndefined();
    expect(report).toHaveBeenCalledTimes(1);

    // Both fields are set because a row may have changed either.
    Object.assign(phoneCamera, { outcome: 'picture', upload: 'works' });
    await press('Retry');
    await press('Upload');
    expect(hasPhoto()).toBe(true);
    expect(clicks()).toEqual(['Upload', 'Upload Failed', 'Upload Retry', 'Upload']);
  },
);

// SECRET is planted in the file path, the request headers, the server's text and the photo's
// address. The exact comparison at the end proves that reports carry just the step and the code,
// while the user still sees the server's text.
test('reports name the step and the code, and neither the photo nor a person nor the token', async () => {
  await openScreen(WITH_CHECK);
  const { Upload } = host.modules;
  host.modules.Upload = {
    uploadImage: () =>
      Promise.reject(
        Object.assign(new Error('file:///DCIM/SECRET.png is too large'), { code: 'E_TOO_LARGE' }),
      ),
  };
  await press('Upload');
  await press('Retry');

  // Uploads work again from here, so the next failure comes from the check.
  host.modules.Upload = Upload;
  const data = { error: 'SECRET is not your name', idUrl: 'https://pictures.zubi.example/SECRET' };
  const send = jest.spyOn(ZubiPremiumService, 'postIdCollectionApi').mockRejectedValue({
    isAxiosError: true,
    config: { headers: { secret: 'SECRET' } },
    response: { data, status: 400 },
  });
  await press('Upload');
  expect(screen.getByText(data.error)).toBeOnTheScreen();
  await press('Retry');

  // Counts for one call: the check passes, then SUBMIT falls back to the rejection with status
  // 400.
  send.mockResolvedValueOnce({ message: 'success' });
  await press('Upload');
  agree();
  await press('SUBMIT');
  send.mockRestore();
  expect(toast()).toBe(data.error);
  expect(report.mock.calls).toEqual([
    ['Error in uploading document image: upload', 'code=E_TOO_LARGE'],
    ['Error in zoop upload api', 'code=400'],
    ['Failed to submit document api', 'code=400'],
  ]);
});

test('a refusal is shown in the server’s words, and two taps send one document', async () => {
  await openScreen(OPENING);
  premiumDesk.submission = 'refused';
  await press('Upload');
  agree();
  // Looked up before the first tap, because the caption disappears while the form is submitting.
  const submit = screen.getByText('SUBMIT');
  fireEvent.press(submit);
  fireEvent.press(submit);
  await settle(350);
  expect(toast()).toBe('This document has been used for another account');
  expect(documents()).toHaveLength(1);
  expect(hasPhoto()).toBe(true);
});

test('nothing more is sent until the screen knows how things stand', async () => {
  await openScreen(OPENING);
  await press('Upload');
  agree();
  // A promise that never settles keeps the subscription from being loaded after the document was
  // sent.
  const load = jest
    .spyOn(ZubiPremiumService, 'fetchSubscriptionApi')
    .mockReturnValue(new Promise(() => {}));
  await press('SUBMIT');
  // Found by its label, since the spinner has replaced the caption.
  fireEvent.press(screen.getByLabelText('SUBMIT'));
  await settle();
  // Restored before the expectation, so that a failure there can't leave the mock to the next
  // tests.
  load.mockRestore();
  expect(documents()).toHaveLength(1);
});

test('whoever looks at another page meanwhile can’t send a second document', async () => {
  await openScreen(OPENING);
  await press('Upload');
  agree();
  // Kept from before the spy, so that the held document can still reach the simulated server.
  const send = ZubiPremiumService.postIdCollectionApi;
  let deliver = () => {};
  jest.spyOn(ZubiPremiumService, 'postIdCollectionApi').mockImplementationOnce(
    (document) =>
      new Promise((resolve) => {
        // Set when SUBMIT posts the document; calling deliver earlier would do nothing.
        deliver = () => resolve(send(document));
      }),
  );
  await press('SUBMIT');
  await press('See More');
  await pressBack();
  // SUBMIT must stay away while the document is on its way, though the server's record would still
  // ask for one.
  expect(screen.queryByText('SUBMIT')).toBeNull();
  deliver();
  await settle();
  expect(screen.getByText('UNDER REVIEW')).toBeOnTheScreen();
});

describe('what the user has done', () => {
  test.each(['See More', 'Questions'])('is still there after a look at "%s"', async (page) => {
    await openScreen(OPENING);
    await press('Upload');
    agree();
    if (page === 'Questions') fireEvent.press(screen.getByLabelText('Menu'));
    await press(page);
    // Proves that the form was really left, or the checks after going back would show nothing.
    expect(screen.queryByText('SUBMIT')).toBeNull();
    await pressBack();
    expect(hasPhoto()).toBe(true);
    expect(screen.getByRole('checkbox')).toBeChecked();
  });

  test('goes on while the terms are read', async () => {
    await openScreen(OPENING);
    const endUpload = holdUpload();
    await press('Upload');
    await press('See More');
    await endUpload();
    await pressBack();
    expect(hasPhoto()).toBe(true);
  });

  test('is over for who leaves, whatever is still on its way', async () => {
    // With this scenario a finished upload would post a document at once, so the empty list shows
    // that nothing goes on after leaving.
    await openScreen(WITH_CHECK);
    const endUpload = holdUpload();
    await press('Upload');
    await pressBack();
    await press('UPLOAD LATER');
    await endUpload();
    expect([documents(), toast()]).toEqual([[], undefined]);
  });
});

test('back asks whether to leave, and doesn’t answer by itself', async () => {
  await openScreen(OPENING);
  await press('See Masked ID example');
  await press('CONTINUE');
  expect(screen.queryByText('Masked Id')).toBeNull();
  // The first press opens the question; the second must neither close it nor leave the screen.
  await pressBack();
  await pressBack();
  expect(screen.getByText('Are you sure?')).toBeOnTheScreen();
  expect(host.argsOf('Launcher.closeScreen')).toEqual([]);
  // Two taps on the same element close the screen once and are tracked once.
  const later = screen.getByText('UPLOAD LATER');
  fireEvent.press(later);
  fireEvent.press(later);
  await settle();
  expect(host.argsOf('Launcher.closeScreen')).toHaveLength(1);
  expect(clicks()).toEqual(['Masked Id closed', 'Back', 'Back', 'Upload Later']);
});
