/** What happens once in a duel or a race. Nobody hears of it later. */
export type MatchAnnouncement =
  | { readonly kind: 'countdown'; readonly seconds: number }
  | { readonly kind: 'reset'; readonly keepResultBanner: boolean }
  | { readonly kind: 'fight' }
  | { readonly kind: 'combat'; readonly isLocalKiller: boolean; readonly playerName: string }
  | { readonly kind: 'weaponReceived'; readonly weaponName: string; readonly ammo: number }
  | { readonly kind: 'duelResult'; readonly won: boolean }
  | { readonly kind: 'start' | 'eliminationStart' | 'eliminated' }
  | { readonly kind: 'finish'; readonly place: number };
