/*
 * Finds the address for a legal page or for support and opens it in the browser. A link from the
 * repository comes first; when it has none that passes its scheme check, an address is built from
 * the site's settings and the application's language.
 */
import { site } from '#core/build-config/site.ts';
import type { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import type { LanguagePrefRepository } from '#core/locale/language-pref-repository.ts';
import { Loggable } from '#core/log/loggable.ts';
import type { ServerConfigRepository } from './server-config-repository.ts';

/**
 * The values serve twice: as names of links in the repository and, with hyphens for underscores,
 * as the last part of built-in addresses, so `privacy_policy` becomes `privacy-policy`.
 */
const links = {
  termsOfUse: 'terms_of_use',
  privacyPolicy: 'privacy_policy',
  deleteAccount: 'delete_account',
  support: 'support',
} as const;

export type Terms = keyof typeof links;

/** Where the legal pages and support are: the back end's link, or else the built-in one. */
export class TermsInteractor extends Loggable {
  protected override readonly logSource = 'terms';

  constructor(
    private readonly config: ServerConfigRepository,
    private readonly languages: LanguagePrefRepository,
    private readonly launchUrl: LaunchUrlUtil,
    private readonly isPlay: boolean,
  ) {
    super();
  }

  getUrlByType(terms: Terms): URL {
    return this.config.getLink(links[terms]) ?? this.#builtIn(terms);
  }

  /** Opens the link outside the application; never fails. */
  open(terms: Terms): Promise<void> {
    return this.launchUrl.safeLaunchUrlInBrowserByUri(this.getUrlByType(terms));
  }

  openSupport(): Promise<void> {
    return this.open('support');
  }

  #builtIn(terms: Terms): URL {
    this.logDebug(`Получение ссылки для Terms.${terms}`);
    // Support has no page of its own, so neither the language nor `isPlay` matters for it.
    if (terms === 'support') return new URL(`mailto:${site.supportAddress}`);
    // English stands in when no application language is known.
    const { language = 'en' } = this.languages.getApplicationLanguage() ?? {};
    const origin = this.isPlay ? site.landingOrigin : site.origin;
    const page = links[terms].replaceAll('_', '-');
    // Russian is sent to the English page; other languages go into the path as they are.
    return new URL(`${origin}/${language === 'ru' ? 'en' : language}/${page}`);
  }
}
