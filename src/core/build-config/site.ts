/** Where the game is on the web. */
export const site = {
  origin: 'https://tavermo.example',
  /** What the store's builds link to. */
  landingOrigin: 'https://play.tavermo.example',
  supportAddress: 'support@tavermo.example',
};
