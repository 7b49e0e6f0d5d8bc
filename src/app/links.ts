import { Linking } from 'react-native';
import { ErrorHandler } from './errors/ErrorHandler';
import { Launcher, LaunchType } from './host/Launcher';
import { Toast } from './host/Toast';

/** Opens an address with whatever the system has for it. */
export async function openUrl(url?: string): Promise<void> {
  if (!url) {
    Toast.show('Url not found.', Toast.SHORT);
    return;
  }
  try {
    await Linking.openURL(url);
  } catch {
    Toast.show('Error opening url', Toast.SHORT);
    // The system's error quotes the whole address, and its query may name the user.
    const [place] = url.split(/[?#]/, 1);
    ErrorHandler.reportStringError(`Error opening Linking url ${place}`);
  }
}

/** Opens a web page in a browser tab inside the host app. */
export function openChromeCustomTab(webUrl?: string, referrer = ''): void {
  if (webUrl) Launcher.launch({ type: LaunchType.customChromeTabs, webUrl, referrer });
  else Toast.show('Url not found', Toast.SHORT);
}

/** Opens the host's screen of a user. */
export function openProfile(userId?: string, referrer = ''): void {
  if (userId) Launcher.launch({ type: LaunchType.profile, userId, referrer });
  else Toast.show('Profile Id not found.', Toast.SHORT);
}
