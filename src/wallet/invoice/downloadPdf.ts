// biome-ignore lint/correctness/useReactNativePlatformComponents: called on Android only
import { Alert, Linking, PermissionsAndroid, Platform } from 'react-native';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { Toast } from '../../app/host/Toast';

const ANDROID_10 = 29;
const ANDROID_13 = 33;

const isFrom = (version: number) => Number(Platform.Version) >= version;

/** Has Android's own download manager fetch a PDF. From there on the phone's notification tells. */
export async function downloadPdf(url: string, name: string): Promise<void> {
  if (!(await mayStoreFiles())) return;
  try {
    await download(url, `${name}${Date.now()}.pdf`);
  } catch {
    Toast.show('Error downloading pdf. Please try again after sometime.', Toast.SHORT);
    // The system's error quotes the address, where anybody could read whose account it is.
    ErrorHandler.reportStringError('Error downloading pdf');
  }
}

async function mayStoreFiles(): Promise<boolean> {
  const { PERMISSIONS, RESULTS } = PermissionsAndroid;
  try {
    const answer = await PermissionsAndroid.request(
      isFrom(ANDROID_13) ? PERMISSIONS.READ_MEDIA_IMAGES : PERMISSIONS.READ_EXTERNAL_STORAGE,
    );
    if (answer === RESULTS.GRANTED) return true;
    Alert.alert('Permission Denied!', 'You need to give storage permission to download the file');
  } catch (error) {
    Linking.openSettings();
    ErrorHandler.reportStringError('failed in askPermission while pdf download invoice', error);
  }
  return false;
}

async function download(url: string, file: string) {
  // A big package, which nobody needs before.
  const { default: blobUtil } = await import('react-native-blob-util');
  const place = isFrom(ANDROID_10)
    ? { storeInDownloads: true }
    : // Older systems let us write to the common folder only with one permission more.
      { path: `${blobUtil.fs.dirs.DownloadDir}/${file}` };
  await blobUtil
    .config({
      fileCache: true,
      addAndroidDownloads: {
        useDownloadManager: true,
        notification: true,
        mediaScannable: true,
        mime: 'application/pdf',
        title: file,
        ...place,
      },
    })
    .fetch('GET', url);
}
