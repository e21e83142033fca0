/*
 * Builds the two HTML pages of a payment as strings: a checkout for one ware, and a page that
 * confirms the payment. Both pass their body through `page`, which adds the shared style. The
 * checkout waits for a click on its link, while the paid page follows its own link as soon as it
 * has loaded.
 */
import type { Ware } from '../ledger/ledger.ts';

/**
 * It works in one pass, so the `&` of an inserted reference isn't escaped again: `<` becomes
 * `&#60;`. Single quotes stay as they are, so attributes with such text need double quotes.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (mark) => `&#${mark.charCodeAt(0)};`);

const page = (body: string) => `<!doctype html><meta charset="utf-8"><style>
  body { margin: 0; min-height: 100vh; display: grid; grid-auto-flow: column; grid-auto-columns: 1fr;
    font: 15px system-ui; color: #1d2133; background: #f3f4f9 }
  section { display: grid; gap: 10px; align-content: center; padding: 16px 12% }
  .ware { justify-items: center; color: #fff; background: linear-gradient(150deg, #3b2f9e, #171a45) }
  img { height: 46vh } h1, p { margin: 0 } h1 { font-size: 20px } .price { font: 700 26px system-ui }
  .card { padding: 12px; border: 1px solid #c9cde0; border-radius: 8px; background: #fff }
  a, button { padding: 12px; border: 0; border-radius: 8px; font: 600 15px system-ui; cursor: pointer;
    text-align: center; text-decoration: none; color: #fff; background: #5443e0 }
  button { color: #3b3f57; background: #e1e3ef } [role=alert] { min-height: 20px; color: #c4213a }
</style>${body}`;

export function paymentPage({ title, picture, price }: Ware, payAddress: string): string {
  const total = escaped(`${price?.amount} ${price?.code}`);
  // Only the host is swapped, so the rest of the path stays. Without a picture this is undefined
  // and the image is left out.
  const src = picture?.replace('https://cdn.tavermo.example', '/world/host/cdn');
  return page(`
    <section class="ware">
      ${src ? `<img alt="" src="${escaped(src)}">` : ''}
      <h1>${escaped(title)}</h1><p class="price">${total}</p>
    </section>
    <section>
      <h1>Secure checkout</h1><p class="card">Test card •••• 4242</p>
      <a href="${payAddress}">Pay ${total}</a>
      <button onclick="fault.textContent = 'Your card was declined.'">Try a declined card</button>
      <p role="alert" id="fault"></p>
    </section>`);
}

/**
 * The script clicks the first link, so the way back must stay first. Unlike a change of location,
 * a click also reaches the page's click listeners.
 */
export const paidPage = (returnAddress: string) =>
  page(`<section><h1>Payment received</h1><a href="${returnAddress}">Back to the game</a></section>
    <script>addEventListener('load', () => document.links[0].click())</script>`);
