// Only a back end on this very machine does without a certificate.
const OWN_MACHINE = /^(127\.0\.0\.1|localhost)(:|$)/;

/** The address of a content-service picture: over https, on the host of the record's link. */
export function buildUrl(link: string, path: string): string {
  const [, host = ''] = /^[^:]*:\/\/([^/]*)/.exec(link) ?? [];
  return `${OWN_MACHINE.test(host) ? 'http' : 'https'}://${host}${path}`;
}
