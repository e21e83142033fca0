/*
 * Fetches links and background pictures over HTTP, checks the answers with valibot and stores them
 * as preferences. The getters read those preferences on each call, so values from an earlier run
 * serve until a fetch replaces them. An event goes out once the values of a fetch are stored.
 * Links and backgrounds treat gaps differently: a missing link keeps its old value, a missing
 * background is removed.
 */
import { type Observable, ReplaySubject } from 'rxjs';
import * as v from 'valibot';
import type { Dio } from '#core/http/dio.ts';
import { DioException } from '#core/http/dio-exception.ts';
import { Loggable } from '#core/log/loggable.ts';
import { NonFatalException } from '#core/log/non-fatal.ts';
import type { SharedPrefsService } from '#core/storage/shared-prefs-service.ts';

const links = [
  'privacy_policy',
  'terms_of_use',
  'support',
  'delete_account',
  'instagram',
  'telegram',
  'discord',
  'facebook',
] as const;
const backgrounds = ['auth', 'load_files', 'load_game', 'main', 'splash'] as const;

export type ExternalLink = (typeof links)[number];
export type ServerBackground = (typeof backgrounds)[number];
export type ServerConfigRepositoryEvent = 'updatedBackgrounds' | 'updatedExternalLinks';

/**
 * The result is both a field of the answer and, through `keyOf`, part of the preference key:
 * `support` gives `support_url`, stored as `server_config_support_url`. Another spelling would
 * lose touch with the values already stored.
 */
const linkField = (link: ExternalLink) => `${link}_url`;
const backgroundField = (background: ServerBackground) => `${background}_background_url`;
const listField = 'load_files_background_urls';
const keyOf = (field: string) => `server_config_${field}`;

/**
 * Each field may be null or absent, but a value of another type, such as a number, fails the whole
 * answer. Fields that are not listed are dropped, so they never reach the preferences.
 */
const texts = (fields: string[]) => v.entriesFromList(fields, v.nullish(v.string()));
const linksAnswer = v.object(texts(links.map(linkField)));
const backgroundsAnswer = v.object(texts(backgrounds.map(backgroundField)));
const listAnswer = v.object({ [listField]: v.nullish(v.array(v.string())) });

class ExternalLinksSyncNonFatalException extends NonFatalException {
  override toString = () => `ExternalLinksSyncException(${this.message})`;
}
class BackgroundsSyncNonFatalException extends NonFatalException {
  override toString = () => `BackgroundsSyncException(${this.message})`;
}

/** The links and background pictures that the back end chooses, as they were last fetched. */
export class ServerConfigRepository extends Loggable {
  protected override readonly logSource = 'server';
  /**
   * Both kinds of event share the one place in the buffer: after links and then backgrounds, a
   * late listener hears only of the backgrounds.
   */
  readonly #events = new ReplaySubject<ServerConfigRepositoryEvent>(1);

  /** A new listener gets the last event. */
  readonly events: Observable<ServerConfigRepositoryEvent> = this.#events.asObservable();

  constructor(
    private readonly dio: Dio,
    private readonly baseUrl: string,
    private readonly prefs: SharedPrefsService,
  ) {
    super();
  }

  /** Absent too when it is not safe to open: only web pages are, and a mail to support. */
  getLink(link: ExternalLink): URL | undefined {
    // `URL.parse` gives null for a text that is no absolute URL, where the constructor would
    // throw.
    const url = URL.parse(this.#read(linkField(link)) ?? '');
    // `protocol` includes the colon, so the list has to as well. A `mailto:` link stored for
    // `privacy_policy` gives undefined, and the caller has to fall back.
    const schemes = ['http:', 'https:', ...(link === 'support' ? ['mailto:'] : [])];
    return url && schemes.includes(url.protocol) ? url : undefined;
  }

  getBackgroundUrl(background: ServerBackground): string | undefined {
    return this.#read(backgroundField(background));
  }

  getLoadFilesBackgroundUrls(): string[] {
    try {
      // A text that does not parse ends in the catch as an empty list, and items that are no
      // strings are left out: `["a",1,"b"]` gives `a` and `b`.
      const list: unknown = JSON.parse(this.#read(listField) ?? '');
      return Array.isArray(list) ? list.filter((item) => typeof item === 'string') : [];
    } catch {
      return [];
    }
  }

  /** Fetches the links in the background unless any is known. */
  syncServerConfigData(language: string): void {
    if (links.some((link) => this.#read(linkField(link)) !== undefined)) return;
    void this.forceSyncExternalLinks(language);
  }

  /** A link that the answer leaves out stays as it was. Never fails. */
  async forceSyncExternalLinks(lang: string): Promise<void> {
    this.logInfo(`Force syncing external links for lang: ${lang}`);
    try {
      const answer = v.parse(linksAnswer, await this.#get('external_links', { lang }));
      // The keys of the answer are already field names, so `keyOf` alone leads to the preference.
      // Null and absent links are skipped here, which is what keeps their old values.
      for (const [field, url] of Object.entries(answer)) {
        if (typeof url === 'string') await this.prefs.save(keyOf(field), url);
      }
      // Sent after the last save, so that a listener that reads the links at once finds the new
      // ones.
      this.#events.next('updatedExternalLinks');
    } catch (original) {
      this.logHandle(
        new ExternalLinksSyncNonFatalException({ lang, original }),
        `Error syncing external links for lang: ${lang}`,
      );
    }
  }

  /** A picture that the answer leaves out is forgotten. Never fails. */
  async forceSyncBackgrounds(): Promise<void> {
    this.logInfo('Force syncing backgrounds');
    try {
      // A 404 counts as an empty answer: every field is then undefined, so the stored pictures are
      // removed and the event is still sent. Any other failure goes on to the outer catch and
      // leaves the stored pictures alone.
      const answer = await this.#get('backgrounds').catch((error: unknown) => {
        if (!(error instanceof DioException && error.response?.status === 404)) throw error;
        this.logWarning(
          'Backgrounds config not found for the client flavor, falling back to bundled backgrounds',
        );
        return {};
      });
      // Both checks come before the first write, so a malformed list also keeps the single
      // pictures from being changed.
      const urls = v.parse(backgroundsAnswer, answer);
      const list = v.parse(listAnswer, answer)[listField];
      // A null or absent list passes through `&&` as it is and is removed, while an empty array is
      // truthy and is stored as `[]`.
      await Promise.all([
        ...backgrounds.map(backgroundField).map((field) => this.#write(field, urls[field])),
        this.#write(listField, list && JSON.stringify(list)),
      ]);
      this.#events.next('updatedBackgrounds');
    } catch (original) {
      this.logHandle(
        new BackgroundsSyncNonFatalException({ original }),
        'Error syncing backgrounds',
      );
    }
  }

  dispose(): void {
    // Ends the stream for its listeners; a fetch that finishes later emits nothing more.
    this.#events.complete();
  }

  async #get(name: string, query = {}): Promise<unknown> {
    const path = `api/v1/servers/config/${name}`;
    return (await this.dio.request({ baseUrl: this.baseUrl, path, query })).data;
  }

  #read(field: string): string | undefined {
    return this.prefs.get(keyOf(field), String);
  }

  #write(field: string, value: string | null | undefined): Promise<void> {
    const key = keyOf(field);
    // Null and undefined both remove the key, so that `#read` no longer finds the old value.
    return typeof value === 'string' ? this.prefs.save(key, value) : this.prefs.remove(key);
  }
}
