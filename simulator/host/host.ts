import { createModules } from './modules';
import { SimulatedHost } from './SimulatedHost';

/** The one host app of the phone, or of a unit test. */
export const host = new SimulatedHost(createModules);
