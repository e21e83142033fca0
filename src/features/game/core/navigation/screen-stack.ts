import { ScreenAddress } from './screen-address.ts';
import type { ScreenId } from './screen-id.ts';

const maxDepth = 8;
const hud = new ScreenAddress('hud');

/** The open screens, bottom first: the HUD and, above it, each screen at most once. */
export class ScreenStack {
  static readonly root = new ScreenStack([hud]);

  private constructor(readonly entries: readonly ScreenAddress[]) {}

  get top(): ScreenAddress {
    return this.entries.at(-1) ?? hud;
  }

  get screenIds(): readonly ScreenId[] {
    return this.entries.map(({ screenId }) => screenId);
  }

  get paths(): readonly string[] {
    return this.entries.map(({ spec }) => spec.path);
  }

  addressOf(screenId: ScreenId): ScreenAddress | undefined {
    return this.entries.find((entry) => entry.screenId === screenId);
  }

  /** Moves a screen that is open already to the top; gives nothing when the stack is full. */
  push(address: ScreenAddress): ScreenStack | undefined {
    if (address.screenId === 'hud') return this;
    const entries = [...this.closeById(address.screenId).entries, address];
    return entries.length > maxDepth ? undefined : new ScreenStack(entries);
  }

  /** Gives nothing when there is nothing to replace: the HUD stays. */
  replaceTop(address: ScreenAddress): ScreenStack | undefined {
    if (this.entries.length === 1 || address.screenId === 'hud') return undefined;
    return this.closeById(this.top.screenId).push(address);
  }

  closeById(screenId: ScreenId): ScreenStack {
    return this.withOnly((entry) => entry.screenId !== screenId);
  }

  /** Keeps the HUD, whatever the test says of it. */
  withOnly(test: (entry: ScreenAddress) => boolean): ScreenStack {
    return new ScreenStack(this.entries.filter((entry) => entry.screenId === 'hud' || test(entry)));
  }

  /** For logs. */
  toString(): string {
    return `[${this.paths.join(', ')}]`;
  }
}
