const scheme = 'tavermo';
const schemeHost = 'authorize-player';
const httpsPath = '/aghanim/authorize';
const longestNonce = 4096;

const hasUserInfo = ({ username, password }: URL) => Boolean(username || password);
/** Also an empty one. */
const hasFragment = ({ href }: URL) => href.includes('#');
const isPlain = (url: URL) => !hasUserInfo(url) && !hasFragment(url) && url.port === '';

/** Knows the links with which the web hub asks for a sign-in, and where a browser may be sent. */
export class AghanimAuthLinkDomainService {
  /** Without a host, only the custom scheme is accepted. */
  constructor(private readonly httpsHost: string | undefined) {}

  /** The nonce of an authorization link. */
  parse(link: string): string | undefined {
    const url = URL.parse(link);
    if (!url || !isPlain(url)) return undefined;
    const { protocol, pathname } = url;
    const host = url.hostname.toLowerCase();
    const isOurs =
      protocol === 'https:'
        ? host === this.httpsHost && pathname === httpsPath
        : protocol === `${scheme}:` && host === schemeHost && ['', '/'].includes(pathname);
    if (!isOurs) return undefined;
    try {
      decodeURIComponent(url.search);
    } catch {
      return undefined;
    }
    const [nonce, second] = url.searchParams.getAll('nonce');
    return nonce && nonce.length <= longestNonce && second === undefined ? nonce : undefined;
  }

  browserUri(text: string | null | undefined): URL | undefined {
    const url = URL.parse(text ?? '');
    return url?.protocol === 'https:' && isPlain(url) ? url : undefined;
  }

  /** Without any value of the query. */
  describeLink(link: string): string {
    const url = URL.parse(link);
    if (!url) return 'not an address';
    const counts = [...new Set(url.searchParams.keys())].map(
      (key) => `${key}: ${url.searchParams.getAll(key).length}`,
    );
    return (
      `${url.protocol}//${url.host}${url.pathname} params={${counts.join(', ')}}` +
      `${hasFragment(url) ? ' +fragment' : ''}${hasUserInfo(url) ? ' +userinfo' : ''}`
    );
  }

  describeConfiguration(): string {
    const https = this.httpsHost ? `https://${this.httpsHost}${httpsPath}` : 'none';
    return `scheme=${scheme}://${schemeHost}, https=${https}`;
  }
}
