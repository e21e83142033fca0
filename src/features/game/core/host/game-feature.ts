import type { ComponentType, ReactNode } from 'react';
import type { StateHolder } from '#core/bloc/base-bloc.ts';
import type { ReadBloc } from '#core/bloc/bloc-provider.tsx';
import { type ClassToken, Named, type Registry, type Token } from '#core/di/locator.ts';
import type { AppRoute } from '#core/routing/app-route.ts';
import type { OverlayResettable } from '#game/core/overlay-reset/overlay-resettable.ts';
import type { StatusSource } from './game-status-cubit.ts';

type BlocClass = ClassToken<StateHolder<unknown>>;

/** Bottom first: the duel lies under the pages, the others over them. */
export const overlayLayers = {
  under: ['darkDuel'],
  over: ['hellRace', 'eventNotification', 'actionLabel', 'purchaseLoading'],
} as const;

export type OverlayLayer = (typeof overlayLayers)['under' | 'over'][number];

/** The places that the HUD's layouts keep for other features. */
export interface HudBlocks {
  actionButton: ComponentType<{ visible: boolean }>;
  modernActionButton: ComponentType<{ visible: boolean }>;
  chat: ComponentType;
  /** The dot on the event's button, while the event has news. */
  eventBadge: ComponentType;
  eventQueue: ComponentType;
  familyWar: ComponentType;
  gpsActive: ComponentType;
  greenArea: ComponentType;
  guaranaDelivery: ComponentType;
  materialsDelivery: ComponentType;
  menuButton: ComponentType;
  npcDialogue: ComponentType;
  passButton: ComponentType;
  playerEffect: ComponentType;
  quest: ComponentType;
  shopButton: ComponentType;
  specialOffers: ComponentType;
  speedometer: ComponentType;
  /** The gift in the modern HUD's menu: a `HudGiftButton`. */
  modernSpecialOffers: ComponentType;
}

/**
 * All that an in-game feature brings. The hosts read these and know no feature; what the client may
 * call is found by its place, `data/ffi/*-wrapper.ts`.
 */
export interface GameFeature {
  register?(it: Registry): void;
  /** Pages over the HUD: screens of the stack (`screenRoute`) and those that the status raises. */
  readonly routes?: readonly AppRoute[];
  /** Pages that are pushed over the HUD and all of its screens. */
  readonly gameRoutes?: readonly AppRoute[];
  /** Made with the game's page, in the order of their places; every route can read them. */
  readonly gameBlocs?: readonly { place: number; bloc: BlocClass }[];
  /** Shared by the HUD and the pages over it for the length of a game; made when first read. */
  readonly blocs?: readonly BlocClass[];
  /** What the hosts and other features learn of its state holders (`statusOf`). */
  readonly status?: readonly StatusSource[];
  readonly overlays?: Partial<Record<OverlayLayer, ComponentType>>;
  /** Goes around the pages and the overlays, to give them a context or to draw over all. */
  readonly surrounds?: ComponentType<{ children: ReactNode }>;
  /** Draw nothing and stay for the length of a game: they turn one holder's news into another's call. */
  readonly listeners?: readonly ComponentType[];
  readonly hudBlocks?: Partial<HudBlocks>;
  /** The client's overlay reset reaches them in the order of their places. */
  readonly overlayOwners?: readonly { place: number; owner: Token<OverlayResettable> }[];
  /** A page over the HUD wants to go, by its own close or by the back gesture. */
  onPagePopped?(routeName: string, read: ReadBloc): void;
}

/** Registered once the game's code has arrived. */
export const gameFeatures = new Named<readonly GameFeature[]>('GameFeatures');

export const byPlace = (a: { place: number }, b: { place: number }) => a.place - b.place;
