import { redact } from '#core/log/redact.ts';
import { lookupAppLocalizations } from '#i18n/app-localizations.ts';
import { systemUi } from '#platform/device/system-ui.ts';

/**
 * A plain page in place of an application that could not start. It stands on the browser alone,
 * because anything else may be what failed.
 */
export function showStartupFailure(root: HTMLElement, error: unknown): void {
  const texts = lookupAppLocalizations({ language: 'en' });
  const element = (tag: string, text: string) =>
    Object.assign(document.createElement(tag), { textContent: text });
  const retry = element('button', texts.tryAgain);
  retry.addEventListener('click', () => location.reload());

  const page = document.createElement('main');
  page.className = 'startup-failure';
  page.setAttribute('role', 'alert');
  page.append(element('h1', texts.errorOccurred), element('p', redact(String(error))), retry);
  root.replaceChildren(page);
  document.getElementById('splash')?.remove();
  void systemUi.removeSplash();
}
