/*
 * Holds as its state the social networks for which the server config has a link, and logs and
 * opens a link when it is tapped. The list is rebuilt from the fixed table below at construction
 * and on config events, so its order is the table's and not the server's.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import type { LaunchUrlUtil } from '#core/launch-url/launch-url-util.ts';
import type { ServerConfigRepository } from '#core/server-config/server-config-repository.ts';

const networks = [
  { key: 'instagram', name: 'Instagram', icon: 'assets/svg/instagram_icon.svg' },
  { key: 'telegram', name: 'Telegram', icon: 'assets/svg/telegram_icon.svg' },
  { key: 'discord', name: 'Discord', icon: 'assets/svg/discord_icon.svg' },
  { key: 'facebook', name: 'Facebook', icon: 'assets/svg/facebook_icon_main.svg' },
] as const;

type SocialNetwork = (typeof networks)[number] & { url: string };

/** The community's channels that have a link. A build for the store shows none. */
export class SocialNetworksCubit extends BaseBloc<readonly SocialNetwork[]> {
  constructor(
    config: ServerConfigRepository,
    private readonly analytics: AnalyticsInteractor,
    private readonly launchUrl: LaunchUrlUtil,
    isPlay: boolean,
  ) {
    super([]);
    // Returning here also skips the listener, so later config events cannot fill the list.
    if (isPlay) return;
    const load = () =>
      this.safeEmit(
        networks.flatMap((network) => {
          const url = config.getLink(network.key)?.href;
          // The empty array makes flatMap drop a network whose link is missing or empty.
          return url ? { ...network, url } : [];
        }),
      );
    // Shows the links the config already holds without waiting for an event.
    load();
    this.listen('links', config.events, load);
  }

  handleClick({ url }: SocialNetwork): void {
    this.analytics.logEvent(AnalyticsEventType.buttonTapSocial, { source: 'ScreenPlay', url });
    void this.launchUrl.safeLaunchUrlInBrowserByUrl(url);
  }
}
