import { createContext } from 'react';

/** Whether the text fields of this dialog get a copy above the on-screen keyboard. */
export const AppDialogKeyboardOverlayScope = createContext(false);
