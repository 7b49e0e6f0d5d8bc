import AsyncStorage from '@react-native-async-storage/async-storage';

const STORAGE_KEY = 'svg-cache';

type SvgList = Record<string, string | undefined>;

async function load(): Promise<SvgList> {
  try {
    const record = JSON.parse((await AsyncStorage.getItem(STORAGE_KEY)) ?? '{}');
    return { ...record?.svgList };
  } catch {
    // Every drawing in it can be downloaded again.
    return {};
  }
}

let loaded: Promise<SvgList> | undefined;

function svgList(): Promise<SvgList> {
  loaded ??= load();
  return loaded;
}

/** The texts of vector drawings by their addresses, kept on the device. */
export const SVGCacheService = {
  async getSvg(uri: string): Promise<string | undefined> {
    return (await svgList())[uri];
  },

  async setSvg(uri: string, svg: string) {
    const list = await svgList();
    list[uri] = svg;
    await AsyncStorage.setItem(STORAGE_KEY, JSON.stringify({ svgList: list }));
  },
};
