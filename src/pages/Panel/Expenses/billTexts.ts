import { getText } from '#/core/texts/strings';

type Value = string | null | undefined;

/** A value that no text is known for shows as it is. */
export const textForBillStatus = (status: Value) =>
  getText(`bills.status.billStatus-${status}`) ?? getText(`enums.status.${status}`) ?? status;
export const textForSubStatus = (status: Value) => getText(`bills.status.billSubStatus-${status}`) ?? status;
export const textForFrequency = (value: Value) => getText(`frequency.${value}`) ?? value;
export const textForPaymentStatus = (status: Value) => getText(`billPayments.status.${status}`) ?? status;
export const textForPaymentMethod = (method: Value) => getText(`receivePayment.${method}`) ?? method;
