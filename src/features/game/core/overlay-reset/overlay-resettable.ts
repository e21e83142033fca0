/** Whoever shows something over the game, and can take it away when the client asks for that. */
export interface OverlayResettable {
  resetOverlay(): void;
}
