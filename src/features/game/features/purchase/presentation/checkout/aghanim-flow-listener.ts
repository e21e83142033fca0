/*
 * Turns each purchase request into a pushed checkout page, waits until that page pops, and hands
 * its end back through the request's own callback. It renders nothing and listens while it is
 * mounted.
 */
import { useEffect } from 'react';
import { getIt } from '#core/di/get-it.ts';
import { FlowLog } from '#core/log/flow-log.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { AghanimInteractor } from '#game/core/purchase/domain/aghanim-interactor.ts';
import { checkoutRoute } from '../../routes.ts';

const log = new FlowLog('AghanimFlowListener', undefined, 'aghanim');

/** Opens the web checkout over the game. However its page goes, the purchase hears of it. */
export function AghanimFlowListener() {
  const router = useRouter();
  useEffect(() => {
    const subscription = getIt
      .get(AghanimInteractor)
      .purchaseRequestedStream.subscribe(async ({ sku, checkoutUrl, report }) => {
        // A page that goes without an answer counts as left, so the request still gets an end.
        const end = (await router.push(checkoutRoute, { sku, checkoutUrl })) ?? 'left';
        log.info(end === 'paid' ? 'Purchase completed successfully' : 'Purchase canceled by user');
        report(end);
      });
    return () => subscription.unsubscribe();
  }, [router]);
  return null;
}
