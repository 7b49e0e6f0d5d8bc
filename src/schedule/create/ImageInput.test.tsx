/*
 * Checks which pictures reach the form on Android, through the sheet with its two buttons or,
 * where the host can't crop, straight from the plain camera.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { phoneCamera } from '../../../simulator/host/camera';
import { host } from '../../../simulator/host/host';
import { settle } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { ImageInput } from './ImageInput';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockHost = { crops: true };
jest.mock('../../app/host/capabilities', () => ({
  ...jest.requireActual('../../app/host/capabilities'),
  // A getter, so that each press reads what the running test has set; a plain value would stay as
  // it was at the first import.
  get cropCameraAvailable() {
    return mockHost.crops;
  },
}));

const report = jest.spyOn(ErrorHandler, 'reportStringError').mockImplementation();
const onChangeText = jest.fn();

function open(outcome: typeof phoneCamera.outcome, crops = true) {
  startHost('android');
  jest.clearAllMocks();
  mockHost.crops = crops;
  phoneCamera.outcome = outcome;
  render(<ImageInput value="https://old.png" onChangeText={onChangeText} isSubmitting={false} />);
  fireEvent.press(screen.getByTestId('change-cover'));
}

const taken = [['file:///sim/photo-1.png']];

// After the button and the outcome come the changes told, whether the sheet stays open, and the
// number of reports. Cancelling the camera is no error, so it leaves the sheet open without a
// report.
test.each([
  ['Camera', 'picture', taken, false, 0],
  ['Gallery', 'picture', taken, false, 0],
  ['Gallery', 'no picture', [], false, 0],
  ['Camera', 'cancelled', [], true, 0],
  ['Camera', 'failed', [], true, 1],
] as const)('%s: %s', async (button, outcome, changes, staysOpen, reports) => {
  open(outcome);
  await settle(0);
  fireEvent.press(screen.getByText(button));
  await settle(0);
  expect(onChangeText.mock.calls).toEqual(changes);
  expect(screen.queryByText('Upload Cover image') !== null).toBe(staysOpen);
  expect(report).toHaveBeenCalledTimes(reports);
});

test('a host that can’t crop has its plain camera opened at once', async () => {
  open('picture', false);
  await settle(0);
  // The complete list of host calls, so nothing else may have been opened.
  expect(host.calls.map(({ name }) => name)).toEqual(['Camera.openCamera']);
  expect(onChangeText.mock.calls).toEqual(taken);
});
