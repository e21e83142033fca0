/*
 * Shows the chosen skin's photo, the two name fields, the dice for a random name and the broken
 * name rules. The data lives in CreateCharacterCubit: typed text passes through formatName, goes
 * to changeName and comes back as the field's value. Frames and tooltip both derive their errors
 * from that state through shownNameErrors, so they appear and vanish together.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { AppButton } from '#shared/widgets/buttons/app-button.tsx';
import { AutoSizeText } from '#shared/widgets/text/auto-size-text.tsx';
import { TextInput } from '#shared/widgets/text-input.tsx';
import { TooltipBase } from '#shared/widgets/tooltip/tooltip-base.tsx';
import styles from './character-data-board.module.css';
import { CreateCharacterCubit, shownNameErrors } from './create-character-cubit.ts';
import { formatName, nameLength } from './name-validator.ts';

/** The passport of the character to be. */
export function CharacterDataBoard() {
  const cubit = useBloc(CreateCharacterCubit);
  // The photo prefers the skin's icon. Without one, the full picture stands in, drawn at 487 by
  // 974 and aligned to its top.
  const skin = useBlocState(CreateCharacterCubit, (state) => state.selectedSkin);
  const texts = useLocalizations();
  return (
    <section className={styles.passport}>
      <div className={styles.portrait}>
        <div className={styles.photo} data-gender={skin.gender}>
          {skin.iconUrl ? (
            <AppImage src={skin.iconUrl} width={193} height={193} alignment="top" />
          ) : (
            <AppImage
              className={styles.head}
              src={skin.imageUrl}
              width={487}
              height={974}
              alignment="top"
            />
          )}
        </div>
      </div>
      <AppButton
        className={styles.dice}
        aria-label={texts.characterNameGeneration}
        onPressed={() => void cubit.onTapRandomName()}
      />
      <h2 className={styles.title}>
        <AutoSizeText>{texts.characterDataTitle}</AutoSizeText>
      </h2>
      <NameInput name="firstName" hint={texts.characterFirstNamePlaceholder} />
      <NameInput name="lastName" hint={texts.characterLastNamePlaceholder} />
      <NameRulesTooltip />
    </section>
  );
}

function NameInput({ name, hint }: { name: 'firstName' | 'lastName'; hint: string }) {
  const cubit = useBloc(CreateCharacterCubit);
  // The whole state is read here, because the text, the errors, the lock during a request and the
  // attempt count all matter to a field.
  const state = useBlocState(CreateCharacterCubit);
  // There are no errors before the first failed tap on Create, so a field that is still empty is
  // not marked at the start.
  const hasError = !!shownNameErrors(state)?.[name];
  return (
    <label className={styles.field} data-name={name}>
      <TextInput
        value={state[name]}
        placeholder={hint}
        aria-label={hint}
        aria-invalid={hasError}
        autoCapitalize="words"
        spellCheck={false}
        disabled={state.creationState !== 'idle'}
        correct={formatName}
        onChanged={(text) => cubit.changeName(name, text)}
      />
      {/* Each attempt makes a new frame, which pulses. */}
      {hasError && <span key={state.invalidAttempts} className={styles.errorFrame} />}
    </label>
  );
}

function NameRulesTooltip() {
  // The errors of both names are pooled, so a rule is marked when either name breaks it. Each name
  // reports one error at most: "Ab" with an empty last name gives 'length' and 'empty', and two
  // rules light up. A name in order adds undefined, hence the test for a truthy entry.
  const broken = Object.values(shownNameErrors(useBlocState(CreateCharacterCubit)) ?? {});
  const texts = useLocalizations();
  if (!broken.some(Boolean)) return null;
  // Every rule is listed, broken or not. The keys must match the validator's error names: an error
  // without an entry here would open the tooltip with no rule marked.
  const rules = [
    ['characters', texts.characterNameRuleCharacters],
    ['length', texts.characterNameRuleLength(nameLength.min, nameLength.max)],
    ['totalLength', texts.characterNameRuleTotalLength(nameLength.together)],
    ['digits', texts.characterNameRuleNoDigits],
    ['empty', texts.characterNameRuleNotEmpty],
  ] as const;
  return (
    <div className={styles.tooltip}>
      <TooltipBase width={600} tail="right">
        <ul className={styles.rules}>
          {rules.map(([error, text]) => (
            <li key={error} data-broken={broken.includes(error)}>
              <p>{text}</p>
            </li>
          ))}
        </ul>
      </TooltipBase>
    </div>
  );
}
