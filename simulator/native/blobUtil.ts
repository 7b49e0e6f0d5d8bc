import { callHost } from '../../src/app/host/callHost';

/** The one thing that the module wants of the package: the host's system downloads a file. */
export default {
  fs: { dirs: { DownloadDir: '/downloads' } },
  config: (options: object) => ({
    fetch: (method: string, url: string) =>
      new Promise<void>((resolve, reject) => {
        const onEnd = (error: string | null) => (error ? reject(new Error(error)) : resolve());
        callHost('ReactNativeBlobUtil', 'fetchBlob', options, 'task', method, url, {}, '', onEnd);
      }),
  }),
};
