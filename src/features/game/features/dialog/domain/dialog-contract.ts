/*
 * Turns a raw client dialog into the entity the feature works with. Style and importance codes
 * become names by their position in the tables of dialog.ts, button codes by their value. An
 * unknown style or ill-typed labels or responses throw, while an unknown importance or button code
 * is tolerated and left for DialogInteractor to report.
 */
import * as v from 'valibot';
import {
  type DialogActionEntity,
  type DialogButtonClickType,
  type DialogOpenEntity,
  type DialogStyle,
  dialogImportances,
  dialogResponseCodes,
  dialogTypeNames,
} from './dialog.ts';

/** A dialog as the client hands it over. */
export interface RawDialog {
  readonly dialogId: string;
  readonly style: number;
  readonly title: string;
  readonly subtitle: string;
  readonly content: string;
  readonly labels: readonly unknown[];
  readonly responses: readonly unknown[];
  readonly importanceValue?: number;
}

const styles = Object.keys(dialogTypeNames) as DialogStyle[];
const buttonTypes = Object.keys(dialogResponseCodes) as DialogButtonClickType[];

/** Throws for an unknown style, and for labels or responses of the wrong kind. */
export function parseDialog(raw: RawDialog, openSequence: number): DialogOpenEntity {
  const { dialogId, title, subtitle, content, importanceValue = 0 } = raw;
  const style = styles[raw.style];
  if (!style) throw new RangeError(`No DialogStyle with systemId ${raw.style}`);
  return {
    openSequence,
    dialogId,
    style,
    title,
    subtitle,
    content,
    actions: parseActions(raw),
    importance: dialogImportances[importanceValue] ?? 'normal',
    ...parseRows(style, content),
  };
}

function parseRows(
  style: DialogStyle,
  content: string,
): Pick<DialogOpenEntity, 'rows' | 'headers'> {
  // Empty lines go before the rows are numbered, so with an empty line between A and B, B is row
  // 1. With headers, the first line left is taken out and row 0 is the one after it.
  const rows = content
    .split('\n')
    .filter((line) => line !== '')
    .map((line) => line.split('\t'));
  if (style === 'list') return { rows: rows.map((cells) => cells.slice(0, 1)) };
  if (style === 'tabList') return { rows };
  return style === 'tabListHeaders' ? { headers: rows[0] ?? [], rows: rows.slice(1) } : {};
}

function parseActions(raw: RawDialog): DialogActionEntity[] {
  const labels = v.parse(v.array(v.string()), raw.labels);
  const codes = v.parse(v.array(v.pipe(v.number(), v.integer())), raw.responses);
  // Labels and codes pair up by index, and a label whose code is missing or unknown is dropped: OK
  // and Help with codes 1 and 7 leave a single yes action.
  return labels.flatMap((label, index) => {
    const type = buttonTypes.find((type) => dialogResponseCodes[type] === codes[index]);
    return type ? { type, label } : [];
  });
}
