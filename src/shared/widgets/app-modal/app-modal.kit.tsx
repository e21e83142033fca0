import { useState } from 'react';
import { useLocalizations } from '#core/locale/use-localizations.ts';
import { KitScreen } from '#kit/kit-screen.tsx';
import { DialogActionButton } from '../buttons/dialog-action-button.tsx';
import { AppTextWithBorder } from '../text/app-text-with-border.tsx';
import { AppModalDismissArea } from './app-modal-dismiss-area.tsx';
import { AppModalHost } from './app-modal-host.tsx';

export function DismissedByATapAnywhere() {
  const { buy, gameStart } = useLocalizations();
  const [isOpen, setOpen] = useState(true);
  return (
    <KitScreen>
      <DialogActionButton onPressed={() => setOpen(true)}>{buy}</DialogActionButton>
      {isOpen && (
        <AppModalHost dim="overUi" onDismiss={() => setOpen(false)}>
          <AppModalDismissArea>
            <AppTextWithBorder>{gameStart}</AppTextWithBorder>
          </AppModalDismissArea>
        </AppModalHost>
      )}
    </KitScreen>
  );
}
