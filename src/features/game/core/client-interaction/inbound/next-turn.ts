const { port1, port2 } = new MessageChannel();
const actions: (() => void)[] = [];

port1.onmessage = () => actions.shift()?.();

/** Runs an action on a turn of its own; a timer would wait milliseconds for it. */
export function nextTurn(action: () => void): void {
  actions.push(action);
  port2.postMessage(null);
}
