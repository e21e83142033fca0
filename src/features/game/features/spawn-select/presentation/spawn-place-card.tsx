/*
 * Draws one spawn place as a card and handles its taps. The place's id picks the picture and texts
 * from `looks`, while availability decides on the lock and the requirement. A tap goes to
 * `SpawnSelectCubit` first; on a closed place the card then shakes and, if there is a requirement,
 * shows it as a warning. The selected look comes from the parent's props.
 */
import { useRef } from 'react';
import { useReadBloc } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { type AppLocalizations, languageOf } from '#i18n/app-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { BaseButton } from '#shared/widgets/buttons/base-button.tsx';
import { classNames } from '#shared/widgets/class-names.ts';
import { AppTextWithBorder } from '#shared/widgets/text/app-text-with-border.tsx';
import type { SpawnPlaceEntity, SpawnPlaceId } from '../domain/spawn-place.ts';
import styles from './spawn-place-card.module.css';
import { SpawnSelectCubit } from './spawn-select-cubit.ts';

/**
 * `picture` is the middle part of the file name `spawn_card_….webp`. A place without a
 * `requirement` shows no reason on its closed card and no warning when tapped.
 */
type Look = [picture: string, title: string, requirement?: string];

/**
 * `Record` makes the compiler ask for a look as soon as an id is added to `spawnSystemIds`.
 */
const looks = (texts: AppLocalizations): Record<SpawnPlaceId, Look> => ({
  lastPosition: [
    'last_position',
    texts.spawnLocationLastPosition,
    texts.spawnRequirementLastPosition,
  ],
  newbieVillage: ['newbie_village', texts.spawnLocationNewbieVillage],
  station: ['station', texts.spawnLocationStation],
  house: ['house', texts.spawnLocationHouse, texts.spawnRequirementHouse],
  hotel: ['hotel', texts.spawnLocationHotel, texts.spawnRequirementHotel],
  familyHouse: ['family_house', texts.spawnLocationFamilyHouse, texts.spawnRequirementFamilyHouse],
  organizationBase: [
    'organization_base',
    texts.spawnLocationOrgBase,
    texts.spawnRequirementOrgBase,
  ],
});

/**
 * Left by a quarter of the way, right by three quarters, and back to 0, so the card does not jump
 * when the animation ends.
 */
const denyShake = { translate: ['0', '-10px', '10px', '0'], offset: [0, 0.25, 0.75, 1] };

export function SpawnPlaceCard(props: { place: SpawnPlaceEntity; isSelected: boolean }) {
  const { id, isAvailable } = props.place;
  const [picture, title, requirement] = looks(useLocalizations())[id];
  const read = useReadBloc();
  const card = useRef<HTMLButtonElement>(null);

  function onTap() {
    // Called for a closed place too: the cubit ignores an id that is not available, so the
    // selection stays as it was.
    read(SpawnSelectCubit).selectCard(id);
    if (isAvailable) return;
    card.current?.animate(denyShake, { duration: 300, easing: 'ease-in-out' });
    if (requirement) read(ActionLabelCubit).showFromLauncher(5, 'warning', requirement);
  }

  // A closed card is styled, not disabled; a disabled button would swallow the tap that explains
  // why it is closed.
  return (
    <BaseButton
      ref={card}
      className={classNames(styles.card, !isAvailable && styles.closed)}
      aria-label={title}
      aria-pressed={props.isSelected}
      onPressed={onTap}
    >
      {props.isSelected && (
        <AppImage src="assets/svg/spawn_selected_frame.svg" className={styles.frame} />
      )}
      <span className={styles.body} />
      <span className={styles.photo}>
        <AppImage src={`assets/images/spawn_card_${picture}.webp`} width={496} height={648} />
        {!isAvailable && (
          <AppImage src="assets/images/spawn_lock_icon.webp" className={styles.lock} />
        )}
        {!isAvailable && requirement && (
          <AppTextWithBorder className={styles.requirement} position="outside">
            {requirement}
          </AppTextWithBorder>
        )}
      </span>
      <span className={styles.title} lang={languageOf(title)}>
        <span>{title}</span>
      </span>
    </BaseButton>
  );
}
