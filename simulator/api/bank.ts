import { type Endpoint, type EndpointRequest, serverState } from './endpoint';

/** What was paid in the phone's payment apps, by the reference that the payment link named. */
export const bank = serverState(() => ({ paid: [] as string[] }));

const LINK = 'upi://pay?pa=zubi@bank&pn=Zubi&am=499&tr=sample';

/** A page as banks have them: it speaks to the app, and sends people on to a payment app. */
const samplePage = ({ query }: EndpointRequest) => `<!doctype html>
<html lang="en">
  <head>
    <title>Sample bank</title>
    <meta name="viewport" content="width=device-width" />
    <script>
      const tell = (text) => window.ReactNativeWebView?.postMessage(text);
      tell('ready');
      for (const hearer of [document, window]) {
        hearer.addEventListener('message', ({ data }) => tell('heard ' + data));
      }
    </script>
    <style>body { font: 16px sans-serif; padding: 24px } a, button { display: block; margin: 20px 0; font: inherit }</style>
  </head>
  <body>
    <h1>${bank.paid.includes('sample') ? 'Paid' : 'To pay: ₹499'}</h1>
    ${query.terms ? '<p>No terms.</p>' : '<a href="?terms=1">Terms</a>'}
    <a href="${LINK}">Pay with an app</a>
    <button onclick="tell('cancelled')">Cancel</button>
  </body>
</html>`;

export const bankRequests: Endpoint[] = [
  ['GET', '/sample-bank', samplePage],
  [
    'POST',
    '/simulator/payments/:reference',
    ({ params: { reference = '' } }) => {
      bank.paid.push(reference);
      return {};
    },
  ],
];
