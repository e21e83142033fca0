/*
 * Holds which HUD elements are on, together with the platform and the layout, and passes a few
 * player actions on. Visibility arrives as a set of elements, is flattened into one boolean for
 * each, and replaces the earlier flags with every snapshot. Widgets select single flags from it,
 * so they needn't know the set. Actions go out to the service or the analytics and don't touch the
 * state.
 */
import { AnalyticsEventType } from '#core/analytics/analytics-event-type.ts';
import type { AnalyticsInteractor } from '#core/analytics/analytics-interactor.ts';
import { BaseBloc } from '#core/bloc/base-bloc.ts';
import { featureToggles } from '#core/feature-toggle/feature-toggles.ts';
import type { HudService, RadarRect, SwipeSide } from '../data/hud-service.ts';
import {
  type HudElementType,
  type HudInteractor,
  type HudVisibilitySnapshot,
  hudElements,
} from '../domain/hud-interactor.ts';

type Visibility = Readonly<Record<HudElementType | 'isHidden', boolean>>;

export interface HudState extends Visibility {
  /** There the special offers are never shown. */
  readonly isApplePlatform: boolean;
  /** A game keeps the layout that it began with. */
  readonly hudType: 'classic' | 'modern';
}

/**
 * On the Apple platform a specialOffer flag of true still gives false; the other elements follow
 * their flag alone.
 */
export const isShown = (hud: HudState, element: HudElementType): boolean =>
  hud[element] && !(element === 'specialOffer' && hud.isApplePlatform);

/** The events' panels: all three take the same point. */
export const eventPanels = ['guaranaDelivery', 'materialsDelivery', 'familyWar'] as const;

/**
 * Goes through the full list of elements, not just the visible ones, so an element that left the
 * set gets an explicit false instead of keeping its old true.
 */
const visibilityOf = ({ visibleElements, isHidden }: HudVisibilitySnapshot) =>
  ({
    ...Object.fromEntries(hudElements.map((element) => [element, visibleElements.has(element)])),
    isHidden,
  }) as Visibility;

/** What both layouts read, and their calls to the client. */
export class HudCubit extends BaseBloc<HudState> {
  protected override readonly logSource = 'hud';

  constructor(
    hud: HudInteractor,
    private readonly service: HudService,
    private readonly analytics: AnalyticsInteractor,
    platformType: string,
  ) {
    // Starts from the current visibility, so the first render needn't wait for the stream.
    super({
      ...visibilityOf(hud.currentVisibility),
      isApplePlatform: platformType === 'apple',
      hudType: featureToggles.modernHud.isEnabled ? 'modern' : 'classic',
    });
    this.listen('hudVisibility', hud.visibilityStream, (snapshot) =>
      this.change({ ...visibilityOf(snapshot) }),
    );
  }

  setMiniMapRectParams(rect: RadarRect): void {
    void this.service.sendRadarRectParams(rect);
  }

  swipeWeapon(side: SwipeSide): void {
    void this.service.swipeWeapon(side);
  }

  /** The button opens the shop itself. */
  onShopButtonTap(): void {
    this.analytics.logEvent(AnalyticsEventType.donateClickButton);
  }
}
