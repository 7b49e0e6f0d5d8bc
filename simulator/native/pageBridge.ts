/** What the frame of a web view is called. Pages in the phone's browser have no way to the module. */
export const WEB_VIEW = 'WebView';

const BRIDGE = `<script>
if (window.name === '${WEB_VIEW}') {
  window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };
}
</script>`;

/** Gives a page its way to the module before its own first script looks for it. */
export const withBridge = (html: string) => html.replace(/^\s*(<!doctype[^>]*>)?/i, `$&${BRIDGE}`);
