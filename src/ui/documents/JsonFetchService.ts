import { address } from '../../app/api/address';
import { facade } from '../../app/api/facade';
import { config } from '../../app/config';
import { oncePerKey } from '../oncePerKey';

const documents = new Map<string, unknown>();

/** Texts and settings that are edited on the server without a new release. Each is kept for the run. */
export const JsonFetchService = {
  fetchKey: oncePerKey(async (key) => {
    // Some keys come from links.
    const path = address`jsonStore/external/bin/${key}?metaData=false`;
    const document = await facade.get<unknown>(config.activeConfig.documentUrl + path);
    documents.set(key, document);
    return document;
  }),

  getCache: (key: string): unknown => documents.get(key),
};
