import { names } from '../names';
import { getText } from '../texts/strings';

/** One choice of a selection field. */
export interface SelectValue<Value = any> {
  /** The label. */
  name: string;
  value: Value;
  /** A ticket of this category needs a picture. */
  isImageUploadRequired?: boolean;
  /** Whether it is on at first. */
  defaultValue?: boolean;
}

interface DataType {
  /** The texts that hold the labels. */
  stringPath: string;
}
type Missing = null | undefined;

const STATE_TYPE = names('STRING_ID', 'STRING', 'BOOL');
type StateType = keyof typeof STATE_TYPE;

/**
 * STRING takes a list of values, STRING_ID the server's list of records with id and name, BOOL a record whose
 * fields are the values, each on or off.
 */
function stateFromJson(
  values: any,
  dataType: DataType | Missing,
  stateType: StateType,
  excluded: string[] = [],
  hasImageFlag = false,
): SelectValue[] {
  const label = (value: string) => getText(`${dataType?.stringPath}.${value}`) ?? value;
  if (stateType === 'STRING')
    return values
      .filter((value: string) => !excluded.includes(value))
      .map((value: string) => ({ name: label(value), value }));
  if (stateType === 'STRING_ID')
    return values.map(({ id, name, isImageUploadRequired = false }: any) => ({
      name,
      value: id,
      ...(hasImageFlag && { isImageUploadRequired }),
    }));
  return Object.keys(values)
    .filter((value) => !excluded.includes(value))
    .map((value) => ({ name: label(value), value, defaultValue: values[value] }));
}

export const SelectValue = {
  STATE_TYPE,
  DATA_TYPE: {
    ticketCategory: { stringPath: 'selectValues.ticketCategories' },
    ticketPriority: { stringPath: 'selectValues.ticketPriorities' },
    ticketSubState: { stringPath: 'filterValues.subStatus' },
    ticketPrintOptions: { stringPath: 'selectValues.ticketPrintOptions' },
    ticketMemoOptions: { stringPath: 'ticketDetail.export.memoPrint.options' },
  },

  stateFromJson,

  fromJsonArray: (values: string[] | Missing, dataType: DataType | Missing) =>
    values && dataType ? stateFromJson(values, dataType, 'STRING') : [],

  fromJsonBoolObject: (record: Record<string, boolean>, dataType: DataType, excluded?: string[]) =>
    stateFromJson(record, dataType, 'BOOL', excluded),

  /** The values that the server lists under a key. */
  fromJsonArrayByKey(
    list: { key: string; value: any }[] | Missing,
    key: string,
    dataType: DataType,
    stateType: StateType = 'STRING',
    excluded?: string[],
  ) {
    const found = list?.find((entry) => entry.key === key);
    return found ? stateFromJson(found.value, dataType, stateType, excluded) : [];
  },

  fromJsonArrayGroupByName: (
    list: any[] | Missing,
    dataType: DataType | Missing,
    stateType: StateType,
    hasImageFlag?: boolean,
  ) => (list ? stateFromJson(list, dataType, stateType, [], hasImageFlag) : []),
};
