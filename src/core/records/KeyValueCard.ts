type Text = string | number | null | undefined;

/** One labelled row of a detail card. */
export interface KeyValueCard {
  /** The label. */
  key: string;
  value: Text;
  /** A dot of this colour stands before the row. */
  keyDotColor: string | null;
  /** The label stands above the value instead of beside it. */
  isDouble: boolean | null;
  isHtml: boolean | null;
  keyColor: string | null;
  /** A tap writes an e-mail. */
  isEmail: boolean | null;
  /** A tap dials the number. */
  isPhone: boolean | null;
  /** An element that is drawn in place of the value. */
  viewValue?: unknown;
}

type Row = [label: string, value: Text | false, tap?: 'phone' | 'email'];

export const KeyValueCard = {
  state: (
    key: string,
    value: Text,
    keyDotColor: string | null = null,
    isDouble: boolean | null = false,
    isHtml: boolean | null = false,
    keyColor: string | null = null,
    isEmail: boolean | null = false,
    isPhone: boolean | null = false,
    viewValue?: unknown,
  ): KeyValueCard => ({ key, value, keyDotColor, isDouble, isHtml, keyColor, isEmail, isPhone, viewValue }),

  /** The rows of a card: what is empty, or zero, has none. */
  rows: (rows: Row[], isDouble = false): KeyValueCard[] =>
    rows.flatMap(([label, value, kind]) =>
      value
        ? KeyValueCard.state(label, value, null, isDouble, false, null, kind === 'email', kind === 'phone')
        : [],
    ),
};
