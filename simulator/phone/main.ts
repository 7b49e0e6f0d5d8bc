// Before anything that may keep a timer of its own.
import '../native/timers';
import '../native/requestHeaders';
import '../native/fonts.css';
import './phone.css';
import './questions.css';
import './finger';
import { host } from '../host/host';
import { findOpening } from '../panel/openings';
import { hostSettings, readAddress } from './address';
import { phone } from './phone';

const address = readAddress(window.location.search);

// The module looks at its host while it is loading, so the host stands before.
host.start(hostSettings({ ...findOpening(address.open ?? '').phone, ...address }));
window.phone = phone;
document.documentElement.classList.add(host.platform);

// Texts are measured as they are drawn, and nobody measures them again when their font arrives.
await Promise.all(Array.from(document.fonts, (font) => font.load()));

const { start } = await import('./start');
await start(address);
