import { openPhone } from '../openPhone.mjs';

export default {
  // A browser takes no such letters in a header, and the API client would drop them.
  async 'a category that is named in Hindi has its own live streams'(page, address) {
    const user = await openPhone(page, address, 'Live explore');
    const feed = page.waitForResponse(
      async (response) =>
        response.url().includes('/cards/fetch') &&
        (await response.json()).data.cards[0].cardId === 'card-live-200',
    );
    await user.tap('हिंदी');
    await feed;
  },
};
