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

/** Most servers put a record into `error`. Some have only words, or a record's JSON text in them. */
type RefusalBody =
  | {
      error: {
        message?: string;
        code?: number;
        customErrorCode?: number;
        /** What is wrong with each field, by its name. */
        cause?: Record<string, string>;
      };
    }
  | { message: string };

export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: RefusalBody,
  ) {
    super(`Refused with status ${status}`);
  }
}

/** Ends a request, with the body that its real server sends then. */
export function refuse(status: number, body: RefusalBody): never {
  throw new Refusal(status, body);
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
