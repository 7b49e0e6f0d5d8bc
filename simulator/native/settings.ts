import text from '../../settings.json?raw';

// The settings name the port of `npm start`; the tests' browser gets its page from another one.
const settings = text.replaceAll('http://localhost:8080', window.location.origin);

export default JSON.parse(settings) as typeof import('../../settings.json');
