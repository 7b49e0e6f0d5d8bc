// A browser refuses header values beyond Latin-1. The phone's own network code sends them as UTF-8.
const { setRequestHeader } = XMLHttpRequest.prototype;

XMLHttpRequest.prototype.setRequestHeader = function (name, value) {
  setRequestHeader.call(this, name, String.fromCharCode(...new TextEncoder().encode(value)));
};
