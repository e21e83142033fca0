import { InboundClientReceiver } from './inbound-client-receiver.ts';

/** The ports of the calls that wait for an answer go over with their batch. */
const receiver = new InboundClientReceiver((batch) => {
  const ports = batch.calls.flatMap(({ reply }) => (reply ? [reply.port] : []));
  self.postMessage(batch, { transfer: ports });
});

const { port1, port2 } = new MessageChannel();
port1.onmessage = ({ data }) => receiver.receive(data);
self.onmessage = () => receiver.acknowledge();
self.postMessage(port2, { transfer: [port2] });
