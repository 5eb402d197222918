declare global {
  /** What a browser was asked to do and can't: read by tests. */
  var VELARI_CALLS: { facility: string; call: string; args: unknown[] }[] | undefined;
}

/** Notes a call to a facility that this device lacks. */
export function recordCall(facility: string, call: string, ...args: unknown[]) {
  (globalThis.VELARI_CALLS ??= []).push({ facility, call, args });
}
