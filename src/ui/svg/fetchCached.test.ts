/*
 * Checks what `fetchCached` returns, stores and refuses, with a mocked `fetch` and a storage whose
 * record each test can choose. Each `start` loads the modules anew, which stands for a restart of
 * the app: only the record passed in carries over from one run to the next.
 */
import type AsyncStorage from '@react-native-async-storage/async-storage';

const uri = 'https://pictures/banner.svg';
const banner = '<svg><title>Banner</title></svg>';

const download = jest.fn();
const answer = (status: number, text: string) =>
  download.mockResolvedValue({ ok: status === 200, status, text: async () => text });

/** A new run of the app, on a phone that holds this record. */
async function start(record?: string) {
  // The cache service keeps its list in a module variable. Without the reset, a later run would
  // find the drawing in memory and never read the record. The modules must be required after it to
  // be new.
  jest.resetModules();
  const storage: typeof AsyncStorage = require('@react-native-async-storage/async-storage').default;
  if (record !== undefined) await storage.setItem('svg-cache', record);
  const { fetchCached }: typeof import('./fetchCached') = require('./fetchCached');
  return { fetchCached, storedRecord: () => storage.getItem('svg-cache') };
}

beforeEach(() => {
  download.mockReset();
  global.fetch = download;
});

test('a drawing is downloaded once, for all who ask and for later runs', async () => {
  answer(200, banner);
  const { fetchCached, storedRecord } = await start();
  // Both calls are made before either has an answer, so they must share one download.
  expect(await Promise.all([fetchCached(uri), fetchCached(uri)])).toEqual([banner, banner]);
  expect(await fetchCached(uri)).toBe(banner);

  const record = await storedRecord();
  expect(JSON.parse(record ?? '')).toEqual({ svgList: { [uri]: banner } });
  const nextRun = await start(record ?? '');
  expect(await nextRun.fetchCached(uri)).toBe(banner);
  // Counts over both runs, so the second has answered from the record alone.
  expect(download).toHaveBeenCalledTimes(1);
});

test('an error page is neither drawn nor kept', async () => {
  const { fetchCached, storedRecord } = await start();
  answer(503, '<html>Try again later</html>');
  await expect(fetchCached(uri)).rejects.toThrow('503');
  expect(await storedRecord()).toBeNull();
  // The failure is not remembered: the same function asks again and gets the drawing.
  answer(200, banner);
  expect(await fetchCached(uri)).toBe(banner);
});

/**
 * Holds "<svg" twice, in a comment and inside the page. Without comments, the first tag that
 * begins with a letter is "<html", so the text doesn't count as a drawing.
 */
const loginPage = `<!doctype html><!-- <svg> --><html>${banner}</html>`;

test('the login page of a Wi-Fi is neither drawn nor kept, nor is one kept earlier', async () => {
  answer(200, loginPage);
  const { fetchCached, storedRecord } = await start(
    JSON.stringify({ svgList: { [uri]: loginPage } }),
  );
  await expect(fetchCached(uri)).rejects.toThrow('page');
  // The XML declaration and the doctype don't begin with a letter after "<", and the comment with
  // its "<b>" is removed first. That leaves "<svg" as the first tag.
  const drawing = `<?xml version="1.0"?>\n<!-- <b> --><!DOCTYPE svg>\n${banner}`;
  answer(200, drawing);
  expect(await fetchCached(uri)).toBe(drawing);
  expect(JSON.parse((await storedRecord()) ?? '')).toEqual({ svgList: { [uri]: drawing } });
});

// The first record is cut off and can't be parsed, the second parses to null, and the third has no
// list.
test.each(['{"svgList":{"https://pi', 'null', '{}'])(
  'the record %s is as good as none',
  async (record) => {
    answer(200, banner);
    const { fetchCached, storedRecord } = await start(record);
    expect(await fetchCached(uri)).toBe(banner);
    expect(JSON.parse((await storedRecord()) ?? '')).toEqual({ svgList: { [uri]: banner } });
  },
);

// Every write stores the whole list, so the three must add to one shared list. With a list each,
// the last write would leave only its own drawing.
test('drawings that arrive together are all kept', async () => {
  answer(200, banner);
  const { fetchCached, storedRecord } = await start();
  await Promise.all(['a', 'b', 'c'].map(fetchCached));
  expect(Object.keys(JSON.parse((await storedRecord()) ?? '').svgList)).toEqual(['a', 'b', 'c']);
});
