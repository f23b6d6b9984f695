import type { SelectValue } from '#/core/records/SelectValue';

/** One choice of a single-choice control. */
export interface SelectOption<Value = any> extends SelectValue<Value> {
  /** Stands after the name, in grey. */
  suffix?: string;
  /** The picker draws its own suffix view on this row. */
  hasSuffix?: boolean;
  secondName?: string;
  /** The record behind an option that a picker draws as a row of its own. */
  item?: any;
}

/** Choices under a heading. */
export interface SelectSection {
  title: string;
  data: SelectOption[];
}
