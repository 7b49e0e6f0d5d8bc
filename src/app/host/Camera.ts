import { isAndroid } from '../constants';
import { messageOf } from '../errors/StackdriverErrorReporter';
import { callHost, hostHas } from './callHost';

const FILE = 'file:///';

interface CropOptions {
  cropImage?: boolean;
  cropAspectRatioX?: number;
  cropAspectRatioY?: number;
}

interface CameraOptions extends CropOptions {
  referrer: string;
  isSnapCameraAllowed?: boolean;
  isFrontCamera?: boolean;
}

interface FileOptions extends CropOptions {
  /** Kind of file, such as "image/*". */
  type?: string;
}

/** The address of the picture, "" when the user took none, nothing where the host lacks the call. */
async function getPicture(method: string, ...args: unknown[]): Promise<string | undefined> {
  if (!hostHas('Camera', method)) return undefined;
  const path = await callHost<Promise<string | null>>('Camera', method, ...args);
  if (!path) return '';
  return isAndroid && !path.startsWith(FILE) ? FILE + path : path;
}

/** How the host answers when its camera is left without a picture. */
export const isCancelled = (error: unknown) => messageOf(error) === 'You cancel the operation';

/** Fails as the host fails, also when the user cancels. */
export const Camera = {
  async openCamera(referer: string, isSnapCameraAllowed: boolean, isFrontCamera: boolean) {
    return (await getPicture('openCamera', referer, isSnapCameraAllowed, isFrontCamera)) ?? '';
  },

  openCameraWithCrop: ({
    referrer,
    isSnapCameraAllowed = false,
    isFrontCamera = false,
    ...crop
  }: CameraOptions) =>
    getPicture(
      'openCameraWithCrop',
      referrer,
      isSnapCameraAllowed,
      isFrontCamera,
      ...cropArguments(crop),
    ),

  openFileChooser: ({ type = 'image/*', ...crop }: FileOptions = {}) =>
    getPicture('openFileChooser', type, ...cropArguments(crop)),
};

function cropArguments({
  cropImage = false,
  cropAspectRatioX = 1,
  cropAspectRatioY = 1,
}: CropOptions) {
  return [cropImage, cropAspectRatioX, cropAspectRatioY];
}
