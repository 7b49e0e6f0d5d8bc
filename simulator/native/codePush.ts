/** The running script came with the host app, and no newer one waits. */
const codePush = {
  InstallMode: { IMMEDIATE: 0, ON_NEXT_RESTART: 1, ON_NEXT_RESUME: 2, ON_NEXT_SUSPEND: 3 },
  SyncStatus: { UP_TO_DATE: 0, CHECKING_FOR_UPDATE: 5 },
  notifyAppReady: async () => {},
  getUpdateMetadata: async () => null,
  async sync(_options: object, onStatus: (status: number) => void) {
    onStatus(codePush.SyncStatus.CHECKING_FOR_UPDATE);
    onStatus(codePush.SyncStatus.UP_TO_DATE);
    return codePush.SyncStatus.UP_TO_DATE;
  },
};

export default codePush;
