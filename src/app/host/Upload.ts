import { callHost } from './callHost';

export const Upload = {
  /** Uploads a picture of this device and gives its address on the web. */
  uploadImage: (filePath: string, referer: string) =>
    callHost<Promise<string>>('Upload', 'uploadImage', filePath, referer),
};
