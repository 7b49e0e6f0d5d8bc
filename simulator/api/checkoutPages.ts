/*
 * Builds two checkout pages for the app's web view, which report to the app as JSON with a status.
 * The shared frame defines the helpers and runs each page's script once the document is loaded, so
 * that elements can be reached by their ids. The first page sends HANDSHAKE and waits for a
 * message with a timestamp; product, price and headers come from there, and no order can be made
 * before it. The second page takes what it needs from its address. On both, a card payment makes
 * the order first, pays it at the simulated bank, and reports success last.
 */
import { users } from '../host/users';
import type { EndpointRequest } from './endpoint';

// The pages that take the money. Small ones: each button is a way in which a payment can go.

const page = (title: string, body: string, script: string) => `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <title>${title}</title>
    <meta name="viewport" content="width=device-width" />
    <style>
      body { font: 16px system-ui, sans-serif; margin: 0; padding: 20px; color: #1f2430; background: #f4f5f8 }
      h1 { font-size: 20px } .price { font-size: 28px; font-weight: 700 } .note { color: #697089 }
      button, a { display: block; box-sizing: border-box; width: 100%; margin: 10px 0; padding: 14px; border: 1px solid #dfe2ea;
        border-radius: 10px; background: #fff; font: inherit; text-align: left; color: inherit; text-decoration: none }
      button.main { background: #4a3aff; border-color: #4a3aff; color: #fff; text-align: center; font-weight: 600 }
      dialog { border: 0; border-radius: 12px }
    </style>
    <script>
      const tell = (status, postMessageData) =>
        window.ReactNativeWebView?.postMessage(JSON.stringify({ status, postMessageData }));
      const send = async (method, address, body, headers) => {
        const answer = await fetch(address, { method, headers, body: JSON.stringify(body) });
        return answer.json();
      };
      const payAtBank = (order) => send('POST', '/simulator/payments/' + order.transactionId, {});
      const cardResult = (order) => ({
        razorpay_payment_id: 'payment-of-' + order.transactionId,
        razorpay_order_id: order.orderId,
        razorpay_signature: 'signature-of-' + order.transactionId,
      });
      function press(id, action) {
        const button = document.getElementById(id);
        button.onclick = async () => {
          button.disabled = true;
          await action();
          button.disabled = false;
        };
      }
      addEventListener('DOMContentLoaded', () => { ${script} });
    </script>
  </head>
  <body>${body}</body>
</html>`;

/**
 * Learns everything from the handshake, and makes the order itself. The panel's network is the
 * app's alone: a payment can begin here, and its end get lost there.
 */
export const checkoutPage = () =>
  page(
    'Checkout',
    `<h1>Pay securely</h1>
    <div class="price" id="price">…</div>
    <p class="note" id="coins"></p>
    <div id="apps"></div>
    <button class="main" id="card">Pay by card</button>
    <button id="wallet">Pay from a wallet</button>
    <button id="play">Google Play</button>
    <button id="declined">A card that is declined</button>
    <button id="later">A day on which nothing works</button>
    <button id="garbage">A script that says something odd</button>
    <button id="terms">Terms</button>
    <a id="bank">On to the bank</a>
    <button id="close">Close</button>
    <dialog id="modal">No terms.</dialog>`,
    `
    let app;
    const gateway = '/simulator/orders';
    const order = async () => {
      const { data } = await send('POST', gateway, { productId: app.productId, ...app.commonBodyData }, app.headers);
      const made = { transactionId: data.orderId, orderId: data.gatewayTransactionId };
      tell('CREATE_ORDER', made);
      return made;
    };
    const pay = async () => {
      const made = await order();
      await payAtBank(made);
      return made;
    };
    const hear = ({ data }) => {
      const message = JSON.parse(data);
      if (message.type === 'MODAL_CLOSE') {
        modal.close();
        tell('CAN_GO_BACK', {});
      }
      if (!message.timestamp) return;
      app = message;
      price.textContent = '₹' + app.amount;
      coins.textContent = app.finalCoinsAmount ? app.finalCoinsAmount + ' ' + app.inFlowCurrencyName : '';
      const offered = app.paymentMethodData?.upiIntentList ?? [];
      apps.replaceChildren(...offered.map(({ name, packageName }) => {
        const button = document.createElement('button');
        button.textContent = 'UPI with ' + name;
        button.onclick = async () => {
          const { transactionId } = await order();
          const url = 'upi://pay?pa=zubi@bank&pn=Zubi&am=' + app.amount + '&tr=' + transactionId;
          tell('UPI_INTENT', { url, packageName, transactionId, upiIntentPG: 'SETU' });
        };
        return button;
      }));
    };
    document.addEventListener('message', hear);
    window.addEventListener('message', hear);
    press('card', async () => tell('SUCCESS', cardResult(await pay())));
    press('wallet', async () => {
      const { transactionId } = await pay();
      await send('PUT', gateway + '/' + transactionId + '/process', {}, app.headers);
      tell('WALLET_SUCCESS', { status: 'SUCCESS', rewardValue: 'Paid from your wallet' });
    });
    press('play', () => tell('GOOGLE_PLAY', { eventId: 785 }));
    press('declined', async () => {
      await order();
      tell('FAILURE', { error_code: 'DECLINED', error_description: 'Your bank has declined the payment' });
    });
    press('later', () => tell('TRY_LATER'));
    press('garbage', () => window.ReactNativeWebView.postMessage('{ odd'));
    press('terms', () => {
      modal.showModal();
      tell('CAN_GO_BACK', { blockBackButton: true });
    });
    // Another host on the same machine, as a bank's page is to the app.
    bank.href = location.href.replace('//localhost', '//bank.localhost').replace(/[?#].*/, '') + 'sample-bank';
    press('close', () => tell('CLOSED'));
    tell('HANDSHAKE', { timestamp: Date.now() });`,
  );

/** Knows the user only by what stands in its address. */
export function standardCheckoutPage({ query }: EndpointRequest) {
  const { contact = '', commodity = '' } = query;
  // Compares whole strings, so the contact must be written exactly as in phoneWithCountry; another
  // spacing finds nobody. A plus sign has to come as %2B in the address, because searchParams
  // reads a bare one as a space. The result is a pair of handle and user, or undefined.
  const known = Object.entries(users).find(([, user]) => user.phoneWithCountry === contact);
  // The first half of the pair is the handle. When no number matches, the order is made for asha,
  // so the page works without a contact, too. This page sends no headers with its order, so the
  // handle has to travel in the body.
  const user = known?.[0] ?? 'asha';
  // Reads only the digits at the very end: coins-500 gives 500, while 500 coins gives 0. A
  // separator cuts the number short, so 1,200 gives 200. Without digits at the end exec returns
  // null, and the fallback makes it 0. The page still opens then, and its order asks for 0 coins.
  const coins = Number(/\d+$/.exec(commodity)?.[0] ?? 0);
  return page(
    'Standard checkout',
    `<h1>Standard checkout</h1>
    <p class="note" id="what"></p>
    <button class="main" id="card">Pay by card</button>
    <button id="close">Close</button>`,
    `
    what.textContent = ${JSON.stringify(commodity).replaceAll('<', '\\u003c')};
    press('card', async () => {
      const order = await send('POST', '/simulator/standard-orders', ${JSON.stringify({ user, coins })});
      await payAtBank(order);
      // The app answers this with a new address, and the page ends.
      tell('CREATE_ORDER', order);
      tell('SUCCESS', cardResult(order));
    });
    press('close', () => tell('CLOSED'));`,
  );
}
