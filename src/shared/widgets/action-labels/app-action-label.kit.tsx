/*
 * Shows the action label in five samples side by side: a tappable success, an error with two
 * buttons, a plain info, a success with the money icon and an action. Nothing in it keeps state.
 */
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { IntExtension } from '#core/number/int-extension.ts';
import { ActionLabelButton } from '../buttons/action-label-button.tsx';
import { AppActionLabel } from './app-action-label.tsx';

/**
 * Stands in for every handler, so the samples can be pressed without effect.
 */
const press = () => {};

export function Kinds() {
  // The texts are borrowed from existing localizations, so a sample's wording says nothing about
  // when its tone is used.
  const { errorMessageAlreadyExist, gameLoading, retry, cancel, extendedLoadingInfo } =
    useLocalizations();
  return (
    <>
      <AppActionLabel tone="success" onTap={press}>
        <p>{gameLoading}</p>
      </AppActionLabel>
      <AppActionLabel
        tone="error"
        actions={
          <>
            <ActionLabelButton onPressed={press}>{retry}</ActionLabelButton>
            <ActionLabelButton isOutlined onPressed={press}>
              {cancel}
            </ActionLabelButton>
          </>
        }
      >
        <p>{errorMessageAlreadyExist}</p>
      </AppActionLabel>
      <AppActionLabel tone="info">
        <p>{extendedLoadingInfo}</p>
      </AppActionLabel>
      <AppActionLabel tone="success" icon="money">
        <p>+{IntExtension.separated(1000)}</p>
      </AppActionLabel>
      <AppActionLabel tone="action">
        <p>{gameLoading}</p>
      </AppActionLabel>
    </>
  );
}
