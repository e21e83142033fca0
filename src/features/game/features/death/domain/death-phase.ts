/** By the client's codes. */
export const unconsciousReasons = ['criticalDamage', 'ambulanceMissed'] as const;

export interface DeathWoundedPhase {
  readonly kind: 'criticallyWounded';
  /** In reals. */
  readonly hospitalPrice: number;
  /** The hospital is locked while there is one, also after it has passed. */
  readonly hospitalUnlockAt?: Date;
  readonly isAmbulanceRequested: boolean;
}

export type DeathPhase =
  | DeathWoundedPhase
  | { readonly kind: 'ambulanceCalled'; readonly arrivalAt: Date }
  | { readonly kind: 'unconscious'; readonly reason: (typeof unconsciousReasons)[number] };

export const woundedOf = (phase?: DeathPhase): DeathWoundedPhase | undefined =>
  phase?.kind === 'criticallyWounded' ? phase : undefined;
