import { Launcher, LaunchType } from '../app/host/Launcher';

/** The host's screen from which a creator goes live. */
export function openVarIzLiveScreen() {
  Launcher.launch({
    action: 'open_activity',
    type: LaunchType.openVarIzLive,
    referrer: 'Creator Level Profile',
  });
}
