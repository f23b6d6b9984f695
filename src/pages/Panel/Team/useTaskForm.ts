import { strings } from '#/core/texts/strings';
import { useForm } from '#/frame/useForm';
import type { NewTask } from './TimeTrackingService';

/** What an hour of the task costs whom. */
export type Rate = 'billPriceToOwnerPerHour' | 'billPriceToOccupantPerHour';

const newTask = {
  taskName: '',
  description: '',
  notes: '',
  billableType: '0' as NewTask['billableType'],
  isAllowBillableOverride: false,
  billPriceToOwnerPerHour: '',
  billPriceToOccupantPerHour: '',
};

/** The form of a new task, for `TaskFields`. It asks for these rates only. */
export function useTaskForm(rates: Rate[]) {
  const rate = (name: Rate) => (price: string) =>
    rates.includes(name) && !Number(price) && strings.errors.fieldRequired;
  const form = useForm(newTask, {
    taskName: (name) => !name.trim() && strings.errors.fieldRequired,
    billPriceToOwnerPerHour: rate('billPriceToOwnerPerHour'),
    billPriceToOccupantPerHour: rate('billPriceToOccupantPerHour'),
  });
  /** What is sent. */
  const task: NewTask = {
    ...form.values,
    billPriceToOwnerPerHour: Number(form.values.billPriceToOwnerPerHour),
    billPriceToOccupantPerHour: Number(form.values.billPriceToOccupantPerHour) || undefined,
  };
  return { ...form, rates, task };
}
