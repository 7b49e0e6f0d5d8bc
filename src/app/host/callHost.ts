import { NativeModules } from 'react-native';

type HostModule = Record<string, unknown>;

function hostModule(name: string): HostModule | undefined {
  return (NativeModules as Record<string, HostModule | undefined>)[name] ?? undefined;
}

/** Hosts of different ages offer different methods. */
export function hostHas(module: string, method: string): boolean {
  return typeof hostModule(module)?.[method] === 'function';
}

/** Calls a method of the host app, and does nothing where this host lacks it. */
export function callHost<Result = void>(
  module: string,
  method: string,
  ...args: unknown[]
): Result | undefined {
  const target = hostModule(module);
  const call = target?.[method];
  return typeof call === 'function' ? call.apply(target, args) : undefined;
}
