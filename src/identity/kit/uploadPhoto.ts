import { Upload } from '../../app/host/Upload';

/** Gives the photo's address on the web. Some hosts can't upload: they give none, and don't fail. */
export async function uploadPhoto(filePath: string, referer: string): Promise<string> {
  const address = await Upload.uploadImage(filePath, referer);
  if (!address) throw new Error('The photo has no address');
  return address;
}
