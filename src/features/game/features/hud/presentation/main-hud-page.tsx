/*
 * Puts the touch area, the chosen HUD layout and the dialogue block together on one page. Hiding
 * the HUD removes just the layout; the other two stay mounted.
 */
import { useBlocState } from '#core/bloc/bloc-provider.tsx';
import { GameStatusCubit } from '#game/core/host/game-status-cubit.ts';
import { HudBlock } from '#game/core/host/hud-block.tsx';
import { MultiTouch } from '#game/core/touch/multi-touch.tsx';
import { AppResponsiveWrapper } from '#shared/widgets/app-responsive-wrapper.tsx';
import { ClassicHud } from './classic/classic-hud.tsx';
import { HudCubit } from './hud-cubit.ts';
import { ModernHud } from './modern/modern-hud.tsx';

/** What the player always sees over the game's world. */
export default function MainHudPage() {
  // Gives false while hidden, which matches neither layout name, so nothing is drawn between the
  // wrapper's tags.
  const layout = useBlocState(HudCubit, (hud) => !hud.isHidden && hud.hudType);
  return (
    <>
      <GameTouches />
      <AppResponsiveWrapper>
        {layout === 'modern' && <ModernHud />}
        {layout === 'classic' && <ClassicHud />}
      </AppResponsiveWrapper>
      <HudBlock id="npcDialogue" />
    </>
  );
}

function GameTouches() {
  // Touches go off while a dialog is up or the player is dead.
  const enabled = useBlocState(GameStatusCubit, ({ dialog, death }) => !dialog && !death);
  return <MultiTouch enabled={enabled} />;
}
