import { useDispatch } from 'react-redux';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { LogIntercomEvent } from '#/frame/supportChat';
import { useAnswer } from '#/frame/useAnswer';
import type { Rules } from '#/frame/useForm';
import { useForm } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import type { LeaseJson } from '#/pages/Panel/Lease/Lease';
import { Lease } from '#/pages/Panel/Lease/Lease';
import type { LedgerEntriesService } from '../LedgerEntriesService';
import type { transactions } from '../transactionSlice';

type Setter = Extract<keyof typeof transactions.actions, `setLastAdded${string}`>;

interface Options<Values, Choices> {
  leaseId: number;
  empty: Values;
  rules: Rules<Values> | ((choices?: Choices) => Rules<Values>);
  /** What the server offers for this lease. */
  fetchChoices: (leaseId: number) => Promise<Choices>;
  send: (values: Values) => ReturnType<typeof LedgerEntriesService.addPayment>;
  success: string;
  /** Tells the lists about the new entry. */
  onAdded: (typeof transactions.actions)[Setter];
}

/** A form that enters a charge or a payment into the ledger of a lease. */
export function useLedgerForm<Values extends object, Choices>({
  leaseId,
  empty,
  rules,
  fetchChoices,
  send,
  success,
  onAdded,
}: Options<Values, Choices>) {
  const dispatch = useDispatch();
  const { submit, isBusy } = useSubmit();
  const lease = useRecord<LeaseJson>(new DataService(Lease), leaseId, { isPart: true });
  const choices = useAnswer(() => fetchChoices(leaseId), { about: leaseId });
  const form = useForm(empty, typeof rules === 'function' ? rules(choices.answer) : rules);

  const save = () =>
    form.isValid() &&
    submit(() => send(form.values), {
      success,
      closes: true,
      onDone({ ledgerEntryId }) {
        dispatch(onAdded(ledgerEntryId));
        LogIntercomEvent(constants.IntercomEvents.Payment_Receive);
      },
    });

  /** Of a row. Every change asks again for a lease that didn't load, and may empty other fields. */
  const field = <Name extends keyof Values>(name: Name, alsoChanges: Partial<Values> = {}) => ({
    ...form.field(name),
    onValueChange(value: Values[Name]) {
      if (lease.error && !lease.data && !lease.isLoading) lease.reload();
      form.change({ ...alsoChanges, [name]: value } as Partial<Values>);
    },
  });

  return {
    form,
    field,
    lease: lease.data,
    choices: choices.answer,
    isLoading: choices.isLoading,
    error: choices.error ?? (lease.data ? null : lease.error),
    /** For `FormPage`. */
    page: { saveTitle: strings.receivePayment.row.confirm, onSave: isBusy ? undefined : save },
  };
}
