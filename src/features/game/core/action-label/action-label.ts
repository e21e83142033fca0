import type { StyledPattern } from '#shared/widgets/text/styled-pattern.ts';

const styleCodes = {
  warning: 0,
  addMoney: 1,
  subMoney: 2,
  notification: 3,
  action: 4,
  enter: 5,
  offer: 6,
  info: 7,
  strip: 100,
} as const;

export type ActionLabelStyle = keyof typeof styleCodes;

export const ActionLabelStyle = {
  fromSystemId(code: number): ActionLabelStyle {
    const styles = Object.keys(styleCodes) as ActionLabelStyle[];
    const style = styles.find((style) => styleCodes[style] === code);
    if (!style) throw new RangeError(`No ActionLabelStyle with systemId ${code}`);
    return style;
  },
};

/** The first and the second button, with the codes that the client is told. */
export const actionLabelButtonCodes = { left: 1, right: 0 } as const;

export type ActionLabelButtonClickType = keyof typeof actionLabelButtonCodes;

export interface ActionLabelOpenEntity {
  readonly style: ActionLabelStyle;
  readonly caption?: string;
  readonly text: string;
  /** In seconds. */
  readonly time: number;
  /** Only the client's labels have one. */
  readonly actionId?: number;
  /** Without it there are no buttons at all. */
  readonly button1?: string;
  readonly button2?: string;
  /** Only the application's labels have one. */
  readonly onButton1Pressed?: () => void;
  /** In place of colour tags. */
  readonly styledPatterns?: readonly StyledPattern[];
}
