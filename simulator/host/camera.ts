import settings from '../../settings.json';

/** What comes of a visit to the camera or the file chooser. */
type CameraOutcome = 'picture' | 'no picture' | 'cancelled' | 'failed';

const AT_START = {
  outcome: 'picture' as CameraOutcome,
  upload: 'works' as 'works' | 'fails' | 'no address',
};

/** How the next visits and uploads end. */
export const phoneCamera = { ...AT_START };

async function takePicture() {
  if (phoneCamera.outcome === 'cancelled') throw new Error('You cancel the operation');
  if (phoneCamera.outcome === 'failed') throw new Error('The camera is in use');
  // No web address: callers take that for a picture which is uploaded already.
  return phoneCamera.outcome === 'picture' ? 'sim/photo-1.png' : '';
}

async function uploadImage(path: string) {
  if (phoneCamera.upload === 'fails') throw new Error('The picture was not uploaded');
  if (phoneCamera.upload === 'no address') return undefined;
  return settings.images.cdnUrl + path.split('/').at(-1);
}

export function cameraModules() {
  Object.assign(phoneCamera, AT_START);
  return {
    Camera: {
      openCamera: takePicture,
      openCameraWithCrop: takePicture,
      openFileChooser: takePicture,
    },
    Upload: { uploadImage },
  };
}
