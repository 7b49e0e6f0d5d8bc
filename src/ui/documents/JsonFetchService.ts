import { address } from '../../app/api/address';
import { facade, UnreadableAnswer } from '../../app/api/facade';
import { config } from '../../app/config';
import { oncePerKey } from '../oncePerKey';

const documents = new Map<string, unknown>();

/** Texts and settings that are edited on the server without a new release. Each is kept for the run. */
export const JsonFetchService = {
  fetchKey: oncePerKey(async (key) => {
    // Some keys come from links.
    const path = address`jsonStore/external/bin/${key}?metaData=false`;
    const document = await facade.get<unknown>(config.activeConfig.documentUrl + path);
    // A web page in its place, as a hotel's network sends one, is none, and would stay for the run.
    if (typeof document === 'string' && document.trimStart().startsWith('<')) {
      throw new UnreadableAnswer();
    }
    documents.set(key, document);
    return document;
  }),

  getCache: (key: string): unknown => documents.get(key),
};
