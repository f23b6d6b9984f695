import { useState } from 'react';
import { useAnswer } from '#/frame/useAnswer';
import type { Errors } from '#/frame/useForm';
import { useForm } from '#/frame/useForm';
import type { TaxOptions } from '../BillService';
import { BillService } from '../BillService';
import type { BillForm, BillTicket, TaxChoice } from './billForm';
import { countedBill, newBill } from './billForm';
import { missingIn } from './billRules';

const toChoices = ({ availableTaxGroups, availableTaxes }: TaxOptions): TaxChoice[] => [
  ...(availableTaxGroups ?? []).map(({ id, name, taxInfoList }) => ({
    id: `G-${id}`,
    name,
    groupId: id,
    taxes: taxInfoList,
  })),
  ...(availableTaxes ?? []).map((tax) => ({ id: tax.id, name: tax.name, groupId: null, taxes: [tax] })),
];

/** A new bill with all that it can be made of. What depends on another choice is asked for anew. */
export function useBillForm(start: { linkedTicket?: BillTicket; vendorId?: number } = {}) {
  const form = useForm<BillForm>(() => newBill(start.linkedTicket ?? null, start.vendorId ?? null));
  const [isChecked, setIsChecked] = useState(false);
  const { payor } = form.values;

  const options = useAnswer(BillService.createOptions);
  const buildings = useAnswer(() => BillService.fetchBuildings(payor), { about: payor });
  const { buildingId, payee, vendorId } = countedBill(form.values, { buildings: buildings.answer });
  const place = useAnswer(() => BillService.fetchUnits(buildingId!), { about: buildingId });
  const hasTaxes = payee !== 'Vendor' || !!vendorId;
  const taxes = useAnswer(async () => toChoices(await BillService.fetchTaxes(payor, payee, vendorId)), {
    about: hasTaxes ? `${payor} ${payee} ${vendorId}` : null,
  });

  const bill = countedBill(form.values, {
    options: options.answer,
    buildings: buildings.answer,
    units: place.answer && (place.answer.availableUnits ?? []),
    taxes: hasTaxes ? taxes.answer : [],
  });
  const errors: Errors<BillForm> = isChecked ? missingIn(bill) : {};

  return {
    /** What counts of the form, which is all that the screen shows. */
    bill,
    errors,
    change: form.change,
    options,
    buildings,
    place,
    taxes,
    /** Nobody knows yet whether all choices still hold. */
    isLoading: [options, buildings, place, taxes].some(({ isLoading }) => isLoading),
    isValid() {
      setIsChecked(true);
      return !Object.keys(missingIn(bill)).length;
    },
  };
}

export type BillFormState = ReturnType<typeof useBillForm>;
