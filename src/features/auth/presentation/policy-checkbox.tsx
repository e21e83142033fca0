/*
 * Ties a check box to one consent in AuthBloc. The consent prop is both the state key that is read
 * and the name given to setConsent, so the box mirrors the bloc and keeps no copy of its own.
 */
import { useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { getIt } from '#core/di/get-it.ts';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { type Terms, TermsInteractor } from '#core/server-config/terms-interactor.ts';
import { StringCaseExtension } from '#core/text/string-case-extension.ts';
import { AuthBloc, type Consent } from './auth-bloc.ts';
import styles from './policy-checkbox.module.css';

/** One consent. The document's name opens it; the rest of the row is the check box. */
export function PolicyCheckbox(props: { consent: Consent; terms: Terms; name: string }) {
  const { consent, terms, name } = props;
  const bloc = useBloc(AuthBloc);
  const isGiven = useBlocState(AuthBloc, (state) => state[consent]);
  const { termsConfirmation } = useLocalizations();
  // The button lies inside the label, but HTML does not pass a click on a nested button to the
  // label's control, so opening the document leaves the consent as it was. The new value is
  // derived from bloc.state at the moment of the change, not from the value last drawn.
  return (
    <label className={styles.row}>
      <input
        type="checkbox"
        className={styles.box}
        aria-label={`${termsConfirmation} ${name}`}
        checked={isGiven}
        onChange={() => bloc.setConsent(consent, !bloc.state[consent])}
      />
      <div className={styles.text}>
        <p>{termsConfirmation}</p>
        <button
          type="button"
          className={styles.link}
          onClick={() => void getIt.get(TermsInteractor).open(terms)}
        >
          {StringCaseExtension.toSentenceCase(name)}
        </button>
      </div>
    </label>
  );
}
