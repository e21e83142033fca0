/*
 * Shows the localized blackjack rules, written in Markdown, in a scrolling dialog that closes
 * through the route's `pop`.
 */
import Markdown from 'markdown-to-jsx/react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import type { Pop } from '#core/routing/app-route.ts';
import { AppDialogOverlay } from '#shared/widgets/app-dialog/app-dialog-overlay.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import styles from './blackjack-rules-modal-page.module.css';

export default function BlackjackRulesModalPage({ pop }: { pop: Pop }) {
  const { casinoBlackjackRulesMarkdown } = useLocalizations();
  // Raw HTML parsing is off, so tags in the translated text are not turned into elements;
  // formatting has to be written as Markdown.
  return (
    <AppDialogOverlay dim="overUi" onClose={pop}>
      <div className={styles.rules}>
        <AppDialogScrollArea>
          <Markdown options={{ disableParsingRawHTML: true }}>
            {casinoBlackjackRulesMarkdown}
          </Markdown>
        </AppDialogScrollArea>
      </div>
    </AppDialogOverlay>
  );
}
