/*
 * Shows the saved chat phrases as cards and turns each card's gesture into a change, a message or
 * a further dialog. The cards are drawn from the state of BinderCubit, so adding, removing and
 * recolouring only call the cubit and leave the list to follow. Text and colour come from routes
 * pushed on top, whose answers are awaited before the cubit is touched.
 */
import { BlocProvider, useBloc, useBlocState } from '#core/bloc/bloc-provider.tsx';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { useRouter } from '#core/routing/router-hooks.ts';
import { tokenColor } from '#core/theme/token-color.ts';
import { ActionLabelCubit } from '#game/core/action-label/action-label-cubit.ts';
import { GameNavigationCubit } from '#game/core/navigation/game-navigation-cubit.ts';
import { ActionLabelWidget } from '#game/features/action-label/presentation/action-label-widget.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppImage } from '#shared/widgets/app-image.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { argbOf, type BinderItemEntity } from '../../domain/binder-item.ts';
import styles from './binder.module.css';
import { BinderCubit } from './binder-cubit.ts';
import { BinderMessageCard } from './binder-message-card.tsx';
import { binderRoutes } from './binder-routes.ts';
import type { CardAction } from './card-gesture.ts';

/**
 * The providers sit one level above Binder, so that its hooks find both cubits and
 * ActionLabelWidget shows the labels Binder opens through the same ActionLabelCubit.
 */
export default function BinderModalPage() {
  return (
    <BlocProvider blocs={[BinderCubit, ActionLabelCubit]}>
      <Binder />
      <ActionLabelWidget />
    </BlocProvider>
  );
}

function Binder() {
  const cubit = useBloc(BinderCubit);
  const items = useBlocState(BinderCubit);
  const labels = useBloc(ActionLabelCubit);
  const navigation = useBloc(GameNavigationCubit);
  const router = useRouter();
  const texts = useLocalizations();
  // The binder is opened as a named screen, so it is closed by that name through the navigation
  // cubit and not by popping a route.
  const close = () => navigation.closeScreen('binder');

  async function add() {
    const text = await router.push(binderRoutes.message);
    // Undefined means that no text was answered, and then nothing is added. A new phrase starts
    // with the theme's tooltip background as its colour, converted to the number form that items
    // store.
    if (text !== undefined) cubit.addItem(text, argbOf(tokenColor('--color-tooltip-background')));
  }

  // The Record type demands a handler for each CardAction, so a new gesture does not compile until
  // it is handled here.
  const onCard: Record<CardAction, (item: BinderItemEntity) => unknown> = {
    tap(item) {
      cubit.sendItem(item);
      close();
    },
    hold(item) {
      cubit.removeItem(item);
      labels.openActionLabel({ style: 'notification', text: texts.removed, time: 3 });
    },
    async swipe(item) {
      const color = await router.push(binderRoutes.colorPicker, { currentColor: item.color });
      // A picker that answers nothing leaves the old colour in place.
      if (color !== undefined) cubit.updateItemColor(item, color);
    },
  };

  return (
    <AppDialogScaffold
      title={texts.binder}
      size="large"
      height="100%"
      dim="overGame"
      onClose={close}
      actions={<DialogActionButton onPressed={add}>{texts.binderAdd}</DialogActionButton>}
    >
      <p className={styles.description}>{texts.binderDescription}</p>
      <AppDialogScrollArea>
        {items.length === 0 && (
          <AppImage src="assets/images/binder_empty.webp" className={styles.empty} />
        )}
        <div className={styles.cards}>
          {items.map((item) => (
            <BinderMessageCard
              key={item.id}
              item={item}
              onAction={(action) => onCard[action](item)}
            />
          ))}
        </div>
      </AppDialogScrollArea>
    </AppDialogScaffold>
  );
}
