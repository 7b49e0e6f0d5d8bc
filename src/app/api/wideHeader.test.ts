/** As far as the API client uses it. Like the phone's own, it takes any letter. */
class PhoneRequest {
  static last: PhoneRequest;
  headers: Record<string, string> = {};
  status = 200;
  responseText = '{}';
  onloadend = () => {};

  constructor() {
    PhoneRequest.last = this;
  }
  open() {}
  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }
  getAllResponseHeaders() {
    return '';
  }
  send() {
    this.onloadend();
  }
}

test('the name of a live category arrives whole, and no other header does', async () => {
  // The client looks for it while it is loading.
  Object.assign(globalThis, { XMLHttpRequest: PhoneRequest });
  const { facade } = require('./facade') as typeof import('./facade');

  await facade.get('/feed', {
    headers: { title: 'क x' },
    wideHeader: { name: 'liveCategory', value: 'हिन्दी\r\nX-QUARLO-USERID: 1\0' },
  });
  expect(PhoneRequest.last.headers).toMatchObject({
    title: 'x',
    liveCategory: 'हिन्दीX-QUARLO-USERID: 1',
  });

  await facade.get('/feed', { headers: { liveCategory: 'हिन्दी x' } });
  expect(PhoneRequest.last.headers).toMatchObject({ liveCategory: 'x' });
});
