import axios, { type AxiosAdapter } from 'axios';

/**
 * Only this header may hold any letter: categories are named in the users' languages. Servers read
 * the others as plain Latin text.
 */
export interface WideHeader {
  name: 'liveCategory';
  value: string;
}

/**
 * axios takes all letters beyond Latin-1 out of its headers just before it hands them to the request,
 * although the phone's own network code sends them as UTF-8. It offers no way around that, so the
 * request that it makes is one that puts this header back. Control characters stay out.
 */
export function adapterWith({ name }: WideHeader): AxiosAdapter {
  return (config) => {
    const value = String(config.headers.get(name));
    const Request = globalThis.XMLHttpRequest;
    function makeRequest() {
      const request = new Request();
      const setHeader = request.setRequestHeader.bind(request);
      request.setRequestHeader = (header, cleaned) =>
        setHeader(header, header === name ? value : cleaned);
      return request;
    }
    globalThis.XMLHttpRequest = makeRequest as unknown as typeof XMLHttpRequest;
    try {
      // The request is made in this call, so nobody else gets one of these.
      return axios.getAdapter(axios.defaults.adapter)(config);
    } finally {
      globalThis.XMLHttpRequest = Request;
    }
  };
}
