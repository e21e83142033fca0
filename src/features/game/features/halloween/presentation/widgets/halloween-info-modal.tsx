/*
 * Shows a title and a scrollable text in a dialog over the event's screens.
 */
import { appModalRoute, type Pop } from '#core/routing/app-route.ts';
import { AppDialogColoredText } from '#shared/widgets/app-dialog/app-dialog-colored-text.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppDialogSizeX } from '#shared/widgets/app-dialog/app-dialog-size.ts';
import type { HalloweenHubInfo } from '../../domain/halloween-hub-interactor.ts';
import styles from './page-parts.module.css';

/**
 * The title and content come from whoever pushes the route, while pop comes from the routing and
 * serves directly as the close handler. The dialog's size is chosen from the content, so it
 * follows the length of the text passed in.
 */
function HalloweenInfoModalPage({ title, content, pop }: HalloweenHubInfo & { pop: Pop }) {
  return (
    <AppDialogScaffold
      title={title}
      size={AppDialogSizeX.forText(content)}
      dim="overUi"
      onClose={pop}
    >
      <AppDialogScrollArea>
        <p className={styles.info}>
          <AppDialogColoredText>{content}</AppDialogColoredText>
        </p>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}

/**
 * Must be listed in the router of a screen that opens it, as the shop does.
 */
export const halloweenInfoModalRoute = appModalRoute(
  'HalloweenInfoModalRoute',
  HalloweenInfoModalPage,
);
