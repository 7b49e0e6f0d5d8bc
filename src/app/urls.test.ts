/*
 * Pins how a query text is split and decoded, and what an image address gains before it goes to
 * the image server.
 */
import { addAttributionParamsToImages, getURLParams } from './urls';
import type { UserData } from './user/types';
import { useUserStore } from './user/userStore';

// A value runs to the next "&", so "link" keeps its own "?" and "=". A broken escape such as
// "%E0%A4%A" stays as typed.
test.each([
  [undefined, {}],
  ['/wallet', {}],
  ['?', {}],
  ['?flag', { flag: '' }],
  ['/wallet?a=1&b=x+y%21&a=2', { a: '2', b: 'x y!' }],
  ['?link=/store?tab=1&&=end#top', { link: '/store?tab=1', 'end#top': '' }],
  ['?title=50% off&name=%E0%A4%A', { title: '50% off', name: '%E0%A4%A' }],
])('reads the query of %s', (url, values) => {
  expect(getURLParams(url)).toEqual(values);
});

const shop = 'https://cdn.example.com/shop/rose.png';

// What follows ".com/" becomes f, an old query included.
test.each([
  [undefined, undefined, ''],
  [undefined, shop, `${shop}?tenant=zubi&referrer=zubi-rn&f=shop/rose.png`],
  ['fenwa', `${shop}?w=90`, `${shop}?w=90&tenant=fenwa&referrer=zubi-rn&f=shop/rose.png?w=90`],
  ['zubi', 'file:///photo.jpg', 'file:///photo.jpg'],
  ['zubi', 'data:image/png;base64,AA==', 'data:image/png;base64,AA=='],
])('tells the image server the tenant %s for %s', (userTenant, url, expected) => {
  useUserStore.setState({ userData: { userTenant } as UserData });
  expect(addAttributionParamsToImages(url)).toBe(expected);
});
