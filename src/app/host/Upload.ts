import { callHost } from './callHost';

export const Upload = {
  /** Uploads a picture of this device and gives its address on the web. */
  uploadImage: (filePath: string, referer: string) =>
    callHost<Promise<string>>('Upload', 'uploadImage', filePath, referer),
};

/** The same for who can't go on without. Hosts that can't upload give no address, and don't fail. */
export async function uploadPhoto(filePath: string, referer: string): Promise<string> {
  const address = await Upload.uploadImage(filePath, referer);
  if (!address) throw new Error('The photo has no address');
  return address;
}
