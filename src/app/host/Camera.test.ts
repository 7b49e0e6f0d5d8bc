/*
 * Checks what `Camera` and `Upload` pass to the host and make of its answers. `askAll` makes the
 * three picture calls at once, so one expectation covers them all, in the order camera, crop, file
 * chooser.
 */
import { phoneCamera } from '../../../simulator/host/camera';
import { host } from '../../../simulator/host/host';
import { startHost } from '../../../simulator/host/startHost';
import { Camera } from './Camera';
import { Upload } from './Upload';

const askAll = () =>
  Promise.all([
    Camera.openCamera('pan', true, false),
    Camera.openCameraWithCrop({ referrer: 'cover', cropImage: true, cropAspectRatioX: 3 }),
    Camera.openFileChooser(),
  ]);

/**
 * Gives all three methods the same answer, since they share one way of turning a path into an
 * address.
 */
const hostAnswers = (answer: unknown) => {
  const give = async () => answer;
  host.modules.Camera = { openCamera: give, openCameraWithCrop: give, openFileChooser: give };
};

test('the host hears every choice in its order', async () => {
  startHost('android');
  await askAll();
  expect(host.calls).toEqual([
    { name: 'Camera.openCamera', args: ['pan', true, false] },
    { name: 'Camera.openCameraWithCrop', args: ['cover', false, false, true, 3, 1] },
    { name: 'Camera.openFileChooser', args: ['image/*', false, 1, 1] },
  ]);
});

// Only Android gets the prefix, and not twice. An empty path or null becomes '' on either
// platform, without a prefix.
test.each([
  ['android', 'abc.jpg', 'file:///abc.jpg'],
  ['android', 'file:///abc.jpg', 'file:///abc.jpg'],
  ['ios', 'abc.jpg', 'abc.jpg'],
  ['android', '', ''],
  ['ios', null, ''],
] as const)('on %s the path %p becomes %p', async (platform, path, address) => {
  startHost(platform);
  hostAnswers(path);
  expect(await askAll()).toEqual([address, address, address]);
});

test('an older host has no picture to give', async () => {
  startHost('ios', { older: true });
  // `openCamera` turns the missing answer into '', while the other two pass on undefined.
  expect(await askAll()).toEqual(['', undefined, undefined]);
  expect(await Upload.uploadImage('abc.jpg', 'pan')).toBeUndefined();
});

test('who cancels is known by the message, and a failed upload fails', async () => {
  startHost('ios');
  Object.assign(phoneCamera, { outcome: 'cancelled', upload: 'fails' });
  // `isCancelled` compares the whole message, so this wording must stay the same to the letter.
  await expect(Camera.openCameraWithCrop({ referrer: 'cover' })).rejects.toThrow(
    'You cancel the operation',
  );
  await expect(Upload.uploadImage('abc.jpg', 'pan')).rejects.toThrow('not uploaded');
});
