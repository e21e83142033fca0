/*
 * Decides whether a product may be bought with the text that the player typed. Names and SIM
 * numbers go to the client as a question, and the answer comes back on a separate stream. Extra
 * slots are judged by the product's own counter, and the remaining types pass. An error or a
 * missing answer ends as a failure result, not as an exception.
 */
import { filter, type Observable, type Subscription, TimeoutError, timer } from 'rxjs';
import { Loggable } from '#core/log/loggable.ts';
import { parseInteger } from '#core/number/parse-integer.ts';
import { type ProductEntityNew, productTypeOf } from '#game/core/catalogue/product.ts';
import { ShopLoadNonFatalException } from '#game/core/catalogue/shop-exceptions.ts';
import type { ShopNewService } from '#game/core/catalogue/shop-new-service.ts';
import type { PurchaseErrorKey } from '#game/core/purchase/domain/purchase-result.ts';

export type ValidationResult =
  | { readonly kind: 'success' }
  | { readonly kind: 'failure'; readonly errorKey?: PurchaseErrorKey }
  /** By the client, which tells the player why. */
  | { readonly kind: 'rejected' };

/**
 * In milliseconds.
 */
const answerLimit = 4000;

/** Asks the client whether a name or a number may be taken, before it is paid for. */
export class ShopServiceValidationInteractor extends Loggable {
  protected override readonly logSource = 'shop';

  constructor(private readonly client: ShopNewService) {
    super();
  }

  /** Never fails. Silence is no yes. */
  async validate(product: ProductEntityNew, text: string): Promise<ValidationResult> {
    try {
      // Without the await, a rejection would slip past this catch and reach the caller.
      return await this.#check(product, text);
    } catch (error) {
      const what = error instanceof TimeoutError ? 'timeout' : 'check failed';
      this.logHandle(
        new ShopLoadNonFatalException(error),
        `Validation ${what} for product=${product.code}`,
      );
      return { kind: 'failure', errorKey: 'generic' };
    }
  }

  async #check(product: ProductEntityNew, text: string): Promise<ValidationResult> {
    const { client } = this;
    // An answer names the text that it is for, so a late one for an earlier text is passed over.
    const isText = filter<{ isValid: boolean; nickname: string }>((it) => it.nickname === text);
    switch (productTypeOf(product)) {
      case 'uniqueSimCardNumber': {
        // Answers carry the number, not the text, so the text is parsed first and the two are
        // compared as numbers.
        const number = parseInteger(text);
        if (number === undefined) return { kind: 'failure', errorKey: 'simCardInvalid' };
        const answers = client.simCardValidationStream.pipe(filter((it) => it.number === number));
        return ask(answers, () => client.validateChangeSimCard(number));
      }
      case 'changeGameNickname':
        // An empty name is refused without asking the client.
        if (!text) return { kind: 'failure', errorKey: 'nicknameInvalid' };
        return ask(client.nicknameValidationStream.pipe(isText), () =>
          client.validateChangeNickname(text),
        );
      case 'changeFamilyName':
        if (!text) return { kind: 'failure', errorKey: 'familyNameInvalid' };
        return ask(client.familyNameValidationStream.pipe(isText), () =>
          client.validateChangeFamilyName(text),
        );
      case 'additionalBusinessSlot':
      case 'additionalCarSlot':
        // A product without a counter is treated as having 1 left and passes; a counter at 0 fails
        // without an error key.
        return { kind: (product.counterLimited?.left ?? 1) > 0 ? 'success' : 'failure' };
      default:
        return { kind: 'success' };
    }
  }
}

/** Listens before it asks; the client's time runs from when it has the question. */
async function ask(
  answers: Observable<{ isValid: boolean }>,
  send: () => Promise<void>,
): Promise<ValidationResult> {
  // Settles once: whichever comes first, the answer or the timeout, decides, and the other has no
  // effect.
  const { promise, resolve, reject } = Promise.withResolvers<{ isValid: boolean }>();
  // An answer may come while send is still pending; subscribing first lets the promise keep it
  // until it is awaited below.
  const subscription: Subscription = answers.subscribe(resolve);
  try {
    await send();
    // Started after send, so a slow send doesn't use up the 4 seconds. Adding the timer to the
    // subscription lets one unsubscribe stop both.
    subscription.add(timer(answerLimit).subscribe(() => reject(new TimeoutError())));
    return { kind: (await promise).isValid ? 'success' : 'rejected' };
  } finally {
    // Runs after an answer, a timeout and a failed send alike, so neither listener nor timer is
    // left behind.
    subscription.unsubscribe();
  }
}
