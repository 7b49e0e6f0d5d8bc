// What the simulated servers are made of. These files also run in the development server, outside
// any phone, so they must not import anything that leads to "react-native".

export interface SimRequest {
  method: string;
  /** Without host and base address, beginning with "/". */
  path: string;
  query: Record<string, string>;
  /** By lower-case name. */
  headers: Record<string, string>;
  /** The parsed JSON, or undefined. */
  body: unknown;
}

export interface SimAnswer {
  status: number;
  body: unknown;
}

/** A request with the values that its path holds, by their names in the pattern. */
export interface EndpointRequest<Body = never> extends Omit<SimRequest, 'body'> {
  params: Record<string, string>;
  body: Body;
}

/**
 * One row of a feature's table: method, pattern ("/users/:userId/wallet") and the function that
 * makes the answer's body. What it returns goes out with status 200; `refuse` ends it otherwise.
 */
export type Endpoint = [
  method: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE',
  pattern: string,
  handler: (request: EndpointRequest) => unknown,
];

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: unknown,
  ) {
    super(`Refused with status ${status}`);
  }
}

/** Ends a request the way the real servers refuse one. */
export function refuse(status: number, message: string, customErrorCode?: string | number): never {
  throw new Refusal(status, { error: { message, customErrorCode } });
}

const resets: (() => void)[] = [];

/** A record that the servers remember between requests; `resetServers` fills it anew. */
export function serverState<State extends object>(initial: () => State): State {
  const state = initial();
  resets.push(() => {
    for (const key of Object.keys(state)) delete state[key as keyof State];
    Object.assign(state, initial());
  });
  return state;
}

/** Back to the first day: every balance, list and record as at the start. */
export function resetServers() {
  for (const reset of resets) reset();
}
