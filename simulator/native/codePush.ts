/** The running script came with the host app, and no newer one waits. */
const codePush = {
  InstallMode: { ON_NEXT_RESTART: 1 },
  UpdateState: { LATEST: 2 },
  notifyAppReady: async () => {},
  getUpdateMetadata: async () => null,
  checkForUpdate: async () => null,
};

export default codePush;
