/*
 * Tells the client where the outside pages and the background pictures are. Both answers are put
 * together from constants, and only the language of the request changes anything in them.
 */
import { ok, type Routes } from '../../server/route.ts';
import { pictureUrl } from '../pictures/back-end.ts';

const site = 'https://tavermo.example';
const background = (name: string) => pictureUrl(`backgrounds/${name}.webp`);

export const routes: Routes = {
  'GET /api/v1/servers/config/external_links': ({ query }) => {
    // An empty lang falls back to English just as a missing one does, hence || and not ??. With
    // lang=de the legal, support and account pages lie under /de; the /go links have no language.
    const pages = `${site}/${query.get('lang') || 'en'}`;
    return ok({
      privacy_policy_url: `${pages}/legal/privacy`,
      terms_of_use_url: `${pages}/legal/terms`,
      support_url: `${pages}/support`,
      delete_account_url: `${pages}/account/delete`,
      instagram_url: `${site}/go/instagram`,
      telegram_url: `${site}/go/telegram`,
      discord_url: `${site}/go/discord`,
      facebook_url: `${site}/go/facebook`,
    });
  },
  'GET /api/v1/servers/config/backgrounds': () =>
    ok({
      splash_background_url: background('splash'),
      auth_background_url: background('auth'),
      main_background_url: background('main'),
      load_files_background_urls: ['beach', 'woods'].map(background),
    }),
};
