/*
 * Draws the server's dialog and collects the player's answer. The page picks a table or a text
 * form by whether the dialog has rows; both keep their input in local state and share one frame
 * for title, buttons and close. An answer goes to DialogCubit together with the dialog it was
 * drawn from, which lets the interactor recognise a stale one. The page does not close itself.
 */
import { type ComponentProps, useMemo, useState } from 'react';
import { useBloc } from '#core/bloc/bloc-provider.tsx';
import { useBackGesture } from '#core/routing/router-hooks.ts';
import { AppDialogColoredText } from '#shared/widgets/app-dialog/app-dialog-colored-text.tsx';
import { AppDialogScaffold } from '#shared/widgets/app-dialog/app-dialog-scaffold.tsx';
import { AppDialogScrollArea } from '#shared/widgets/app-dialog/app-dialog-scroll-area.tsx';
import { AppDialogSizeX } from '#shared/widgets/app-dialog/app-dialog-size.ts';
import { AppDialogTable } from '#shared/widgets/app-dialog/app-dialog-table.tsx';
import { AppDialogTextField } from '#shared/widgets/app-dialog/app-dialog-text-field.tsx';
import { DialogActionButton } from '#shared/widgets/buttons/dialog-action-button.tsx';
import { actionOf, type DialogButtonClickType, type DialogOpenEntity } from '../domain/dialog.ts';
import { DialogCubit } from './dialog-cubit.ts';
import styles from './omp-dialog-page.module.css';

type Rows = NonNullable<DialogOpenEntity['rows']>;

/** Each dialog gets a page of its own, so neither a selection nor a typed text outlives it. */
export default function OmpDialogPage({ dialog }: { dialog: DialogOpenEntity }) {
  const cubit = useBloc(DialogCubit);
  // Not a pop: a dialog that can't be cancelled has to stay.
  useBackGesture(() => cubit.cancel());
  // Decided by the rows, not by the style. An empty list is still an array, so it gets a table
  // without rows.
  return dialog.rows ? (
    <TableDialog dialog={dialog} rows={dialog.rows} />
  ) : (
    <TextDialog dialog={dialog} />
  );
}

function TextDialog({ dialog }: { dialog: DialogOpenEntity }) {
  const { style, content } = dialog;
  const cubit = useBloc(DialogCubit);
  const [inputText, setInputText] = useState('');
  // Typing renders the form anew with each change, while the size depends on the content alone.
  const size = useMemo(() => AppDialogSizeX.forText(content), [content]);
  return (
    <Frame
      dialog={dialog}
      size={size}
      onAnswer={(response) => cubit.respond(dialog, { response, listItem: -1, inputText })}
    >
      <AppDialogScrollArea>
        <p className={styles.content}>
          <AppDialogColoredText>{content}</AppDialogColoredText>
        </p>
      </AppDialogScrollArea>
      {style !== 'messageBox' && (
        <AppDialogTextField
          type={style === 'password' ? 'password' : 'text'}
          maxLength={120}
          value={inputText}
          onChanged={setInputText}
        />
      )}
    </Frame>
  );
}

/**
 * A tap on another row selects it, and a tap on the row already selected answers yes. If the
 * dialog has no yes action, that second tap just selects the row again.
 */
function TableDialog({ dialog, rows }: { dialog: DialogOpenEntity; rows: Rows }) {
  const cubit = useBloc(DialogCubit);
  // The first row starts out selected, so yes works without a tap. For an empty list -1 is what
  // the interactor accepts with no or cross.
  const [listItem, select] = useState(rows.length > 0 ? 0 : -1);
  const columns = useMemo(() => columnsOf(rows, dialog.headers), [rows, dialog]);
  const answer = (response: DialogButtonClickType) =>
    cubit.respond(dialog, { response, listItem, inputText: '' });
  return (
    <Frame
      dialog={dialog}
      size={columns.length > 2 ? 'large' : 'small'}
      height="100%"
      onAnswer={answer}
    >
      <AppDialogTable
        rows={rows}
        columns={columns}
        highlightedRow={listItem}
        onRowTap={(row) =>
          row === listItem && actionOf(dialog, 'yes') ? answer('yes') : select(row)
        }
      />
    </Frame>
  );
}

/** As many as the longest row has cells, each weighted by its longest cell. */
function columnsOf(rows: Rows, headers: DialogOpenEntity['headers']) {
  // Rows with cells of 2 and 1 characters, then 1 and 4, give the weights 2 and 4. Header lengths
  // do not count, and without rows there are no columns, even if headers came.
  const lengths: number[] = [];
  for (const cells of rows) {
    cells.forEach(({ length }, column) => {
      lengths[column] = Math.max(lengths[column] ?? 0, length);
    });
  }
  // Without headers the header stays undefined. A header line or a row that is too short is filled
  // up with empty text.
  return lengths.map((flex, column) => ({
    flex,
    header: headers && (headers[column] ?? ''),
    text: (cells: Rows[number]) => cells[column] ?? '',
  }));
}

interface FrameProps
  extends Pick<ComponentProps<typeof AppDialogScaffold>, 'size' | 'height' | 'children'> {
  dialog: DialogOpenEntity;
  onAnswer: (response: DialogButtonClickType) => void;
}

function Frame({ dialog, onAnswer, ...props }: FrameProps) {
  // This order is the order of the buttons, whatever order the server sent. A missing action
  // yields an empty array, which flatMap removes. The cross gets no button here, as it becomes the
  // frame's close handler below.
  const buttons = (['no', 'yes'] as const)
    .flatMap((type) => actionOf(dialog, type) ?? [])
    .map(({ type, label }) => (
      <DialogActionButton
        key={type}
        dialogStyle={type === 'no' ? 'blue' : 'gold'}
        onPressed={() => onAnswer(type)}
      >
        {label}
      </DialogActionButton>
    ));
  return (
    <AppDialogScaffold
      {...props}
      title={dialog.title}
      subtitle={dialog.subtitle}
      dim="overGame"
      actions={buttons.length > 0 && buttons}
      onClose={actionOf(dialog, 'cross') && (() => onAnswer('cross'))}
    />
  );
}
