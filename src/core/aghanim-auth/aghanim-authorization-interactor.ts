/*
 * Takes the links that open the application, has the back end authorize the nonce in them and
 * opens the address it answers with in the browser. A single state field tells whether a link is
 * awaiting a login, in flight or kept for a retry. New links, retries and logins go through
 * #handle, which starts a flight, and #process carries it to its end. A flight that is no longer
 * the current state gives no feedback. Listeners should subscribe before start(), since feedback
 * is not replayed.
 */
import { type Observable, retry, Subject, Subscription, tap } from 'rxjs';
import { FlowLog } from '#core/log/flow-log.ts';
import type { AghanimAuthLinkDomainService } from './aghanim-auth-link-domain-service.ts';
import {
  AghanimAuthorizationBrowserNonFatalException,
  AghanimAuthorizationForbiddenNonFatalException,
  AghanimAuthorizationInvalidResponseNonFatalException,
  AghanimAuthorizationLinkExpiredNonFatalException,
  type AghanimAuthorizationRepository,
  AghanimAuthorizationServerRequiredNonFatalException,
  AghanimAuthorizationTransientNonFatalException,
  AghanimLinkDeliveryNonFatalException,
} from './aghanim-authorization-repository.ts';

export type AghanimAuthorizationFeedback =
  | 'processing'
  | 'confirmed'
  | 'loginRequired'
  | 'serverRequired'
  | 'expired'
  | 'rejected'
  | 'failedRetryable'
  | 'failed';

interface ReceivedLink {
  nonce: string;
  /**
   * In milliseconds, from Date.now(). It stays with the link through a wait for login and through
   * retries, so neither prolongs the link's life.
   */
  receivedAt: number;
}

/**
 * The object itself is the identity of the flight: #process compares it by reference, so a copy
 * put into the state would make the running request look overtaken.
 */
type Flight = { kind: '_InFlight'; link: ReceivedLink; account: string; token: AbortController };
type LinkState =
  { kind: '_Idle' } | { kind: '_AwaitingLogin' | '_Retryable'; link: ReceivedLink } | Flight;

const idle = { kind: '_Idle' } as const;
const linkLifetime = 600_000;

const requestFailed = 'Authorization request failed';
/**
 * The first class that matches gives the log text and the feedback. An error without a row here is
 * rethrown.
 */
const failures = [
  [AghanimAuthorizationLinkExpiredNonFatalException, requestFailed, 'expired'],
  [AghanimAuthorizationServerRequiredNonFatalException, requestFailed, 'serverRequired'],
  [AghanimAuthorizationForbiddenNonFatalException, requestFailed, 'rejected'],
  [AghanimAuthorizationTransientNonFatalException, requestFailed, 'failedRetryable'],
  [
    AghanimAuthorizationInvalidResponseNonFatalException,
    'Invalid authorization response',
    'failed',
  ],
  [AghanimAuthorizationBrowserNonFatalException, 'Browser unavailable', 'failed'],
] as const;

/** Confirms the player's sign-in on the web hub when its link opens the application. */
export class AghanimAuthorizationInteractor {
  readonly #log = new FlowLog('AghanimAuthorizationInteractor', undefined, 'aghanim');
  readonly #feedback = new Subject<AghanimAuthorizationFeedback>();
  #subscriptions: Subscription | undefined;
  #state: LinkState = idle;
  /**
   * Set when a request starts, not when a link arrives. A retry or a sign-out during the flight
   * clears it, so that the same link is accepted again.
   */
  #lastNonce: string | undefined;

  readonly feedbackStream = this.#feedback.asObservable();

  constructor(
    private readonly links: AghanimAuthLinkDomainService,
    private readonly repository: AghanimAuthorizationRepository,
    private readonly isAuthenticatedStream: Observable<boolean>,
    private readonly incomingLinks: Observable<string>,
  ) {}

  start(): void {
    if (this.#subscriptions) return;
    this.#log.info(`Listening for authorization links: ${this.links.describeConfiguration()}`);
    this.#subscriptions = this.isAuthenticatedStream.subscribe((isSignedIn) =>
      isSignedIn ? this.#onSignedIn() : this.#onSignedOut(),
    );
    // It sits ahead of the retry and so sees each failed attempt: a channel that never works is
    // reported four times, once for the first try and once for each of three more.
    const error = () =>
      this.#log.report(new AghanimLinkDeliveryNonFatalException(), 'Link delivery failed');
    // A channel ends with its error; a host that has none is not asked for ever.
    const links = this.incomingLinks.pipe(
      tap({ error }),
      retry({ count: 3, delay: 1000, resetOnSuccess: true }),
    );
    // The last error has been reported by now; without the empty handler RxJS would throw it as an
    // unhandled one.
    this.#subscriptions.add(links.subscribe({ next: (link) => this.#onLink(link), error() {} }));
  }

  /** After a failure that may pass. */
  retry(): void {
    const state = this.#state;
    if (state.kind !== '_Retryable') return;
    this.#enter(idle);
    this.#lastNonce = undefined;
    this.#handle(state.link);
  }

  dispose(): void {
    this.#leaveFlight(idle, 'superseded');
    this.#enter(idle);
    // Even if start() never ran, a closed subscription is left in the field, so a later start()
    // returns at once.
    this.#subscriptions ??= new Subscription();
    this.#subscriptions.unsubscribe();
    this.#feedback.complete();
  }

  #onLink(address: string): void {
    const nonce = this.links.parse(address);
    const link = this.links.describeLink(address);
    if (!nonce) {
      this.#log.info(`Link ignored, not an authorization link: ${link}`);
    } else if (nonce === this.#lastNonce) {
      this.#log.info('Same authorization link delivered again, ignored');
    } else {
      const isSignedIn = Boolean(this.repository.currentAccount);
      this.#log.info(`Authorization link received: ${link}, signed in: ${isSignedIn}`);
      this.#handle({ nonce, receivedAt: Date.now() });
    }
  }

  #onSignedIn(): void {
    const state = this.#state;
    const account = this.repository.currentAccount;
    // The nonce was sent on behalf of the earlier account, so its flight is dropped and not begun
    // again for the new one.
    if (state.kind === '_InFlight' && state.account !== account) {
      this.#leaveFlight(idle, 'superseded');
    } else if (state.kind === '_AwaitingLogin' && account) {
      this.#handle(state.link);
    }
  }

  #onSignedOut(): void {
    const state = this.#state;
    // A link kept for a retry is forgotten on sign-out, whereas one in flight is kept for the next
    // login.
    if (state.kind === '_Retryable') this.#enter(idle);
    if (state.kind !== '_InFlight') return;
    this.#lastNonce = undefined;
    this.#leaveFlight({ kind: '_AwaitingLogin', link: state.link }, 'signed out');
    this.#feedback.next('loginRequired');
  }

  #handle(link: ReceivedLink): void {
    this.#leaveFlight(idle, 'superseded');
    const account = this.repository.currentAccount;
    // Checked again after a wait for login and on a retry. An age of exactly 600 000 ms still
    // passes; at 601 000 ms the link has expired.
    if (Date.now() - link.receivedAt > linkLifetime) {
      this.#enter(idle, 'expired');
    } else if (!account) {
      this.#enter({ kind: '_AwaitingLogin', link }, 'loginRequired');
    } else {
      const flight: Flight = { kind: '_InFlight', link, account, token: new AbortController() };
      this.#lastNonce = link.nonce;
      this.#enter(flight, 'processing');
      void this.#process(flight);
    }
  }

  async #process(flight: Flight): Promise<void> {
    const { repository, links } = this;
    // The account is compared too, as it may have changed before the sign-in stream tells of it.
    const isCurrent = () => this.#state === flight && repository.currentAccount === flight.account;
    try {
      const answer = await repository.authorize({ nonce: flight.link.nonce }, flight.token.signal);
      if (!isCurrent()) return;
      if (answer.status === 'rejected') {
        this.#log.info(`Authorization rejected by backend: ${answer.reason ?? null}`);
        const explanation = links.browserUri(answer.errorUrl);
        // A false from the browser is let pass here: the feedback is 'rejected' either way.
        if (explanation) await repository.openInBrowser(explanation);
        if (isCurrent()) this.#enter(idle, 'rejected');
        return;
      }
      const url = links.browserUri(answer.authorizationUrl);
      if (!url) throw new AghanimAuthorizationInvalidResponseNonFatalException();
      if (!(await repository.openInBrowser(url))) {
        throw new AghanimAuthorizationBrowserNonFatalException();
      }
      this.#log.info('Authorization confirmed');
      if (isCurrent()) this.#enter(idle, 'confirmed');
    } catch (error) {
      // With no matching row the empty list leaves reason undefined, which marks the error as
      // unknown.
      const [, reason, feedback] = failures.find(([type]) => error instanceof type) ?? [];
      if (!reason) throw error;
      if (!isCurrent()) return;
      this.#log.report(error, reason);
      const retryable = { kind: '_Retryable', link: flight.link } as const;
      this.#enter(feedback === 'failedRetryable' ? retryable : idle, feedback);
    } finally {
      // True after an unknown error, or when the account changed without word from the stream.
      // Otherwise the state would stay in flight with no request behind it.
      if (this.#state === flight) this.#enter(idle);
    }
  }

  #leaveFlight(next: LinkState, reason: string): void {
    const state = this.#state;
    if (state.kind !== '_InFlight') return;
    // State first, then abort: whatever the abort sets off already finds the flight overtaken.
    this.#enter(next);
    state.token.abort(reason);
  }

  #enter(next: LinkState, feedback?: AghanimAuthorizationFeedback): void {
    if (next !== this.#state) this.#log.debug(`${this.#state.kind} -> ${next.kind}`);
    // Set before the feedback goes out: a Subject calls its listeners at once, and one that calls
    // retry() from there must find the new state.
    this.#state = next;
    if (feedback) this.#feedback.next(feedback);
  }
}
