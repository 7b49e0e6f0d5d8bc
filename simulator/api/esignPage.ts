/*
 * Serves a small web page that plays the signing step and reports its end to the app around it.
 * The last script copies `requestId` from the address into the paragraph, and the Sign button
 * reads it back from there as the `id` of its message. That script has to stand after the
 * paragraph, which must exist by then. In a browser without `ReactNativeWebView`, the buttons send
 * nothing.
 */
import type { Endpoint } from './endpoint';

/** Where people sign by Aadhaar. Each button is a way in which that can end. */
const esignPage = `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <title>Aadhaar e-sign</title>
    <meta name="viewport" content="width=device-width" />
    <style>
      body { font: 16px system-ui, sans-serif; margin: 0; padding: 72px 20px 20px; color: #1f2430; background: #f4f5f8 }
      h1 { font-size: 20px } p { color: #697089 }
      button { display: block; box-sizing: border-box; width: 100%; margin: 10px 0; padding: 14px; border: 1px solid #dfe2ea;
        border-radius: 10px; background: #fff; font: inherit; text-align: left; color: inherit }
      button:first-of-type { background: #4a3aff; border-color: #4a3aff; color: #fff; text-align: center; font-weight: 600 }
    </style>
    <script>
      const end = (action, payload) =>
        window.ReactNativeWebView?.postMessage(JSON.stringify({ action, payload }));
    </script>
  </head>
  <body>
    <h1>Sign with Aadhaar</h1>
    <p id="request"></p>
    <button onclick="end('esign-success', { id: request.textContent, signed: true })">Sign</button>
    <button onclick="end('consent-denied', {})">I don’t agree</button>
    <button onclick="end('esign-error', {})">The signature fails</button>
    <button onclick="end('gateway-error', {})">Aadhaar doesn’t answer</button>
    <a href="?about">What is this?</a>
    <script>request.textContent = new URLSearchParams(location.search).get('requestId')</script>
  </body>
</html>`;

/**
 * The body is HTML text, not a record, and the same for each request: the page itself reads the
 * query.
 */
export const esignPages: Endpoint[] = [
  ['GET', '/static/ZoopIntegration/index.html', () => esignPage],
];
