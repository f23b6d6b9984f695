import { isEqual, pick, pickBy } from 'es-toolkit';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Edit } from '#/core/edit';
import { editOf, layOver } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import { showAlert } from '#/platform/dialogs';
import { closeWithoutQuestion, isClosing, isOpen, waitForAnswer } from './navigationRef';
import { usePage } from './page';

/** Gives the text that says what is wrong with a value, or nothing. */
export type Rule<Value, Values> = (value: Value, values: Values) => string | false | null | undefined;
export type Rules<Values> = { [Field in keyof Values]?: Rule<Values[Field], Values> };
export type Errors<Values> = { [Field in keyof Values]?: string };

/** What the rules say of these values; nothing when all is well. */
export const findErrors = <Values extends object>(rules: Rules<Values>, values: Values) =>
  Object.fromEntries(
    Object.entries(rules).flatMap(([field, rule]) => {
      const text = (rule as Rule<any, Values>)(values[field as keyof Values], values);
      return text ? [[field, text]] : [];
    }),
  ) as Errors<Values>;

let isOwnChoice = false;

/** For what a form chooses by itself, the only option of a field for example: nobody is asked before losing that. */
export function byItself(choose: () => void) {
  isOwnChoice = true;
  try {
    choose();
  } finally {
    isOwnChoice = false;
  }
}

/**
 * What the user types into a form. It holds only what was changed and lays it over `start`: a record that loads
 * again while its form is open brings its news, also within a list, and takes nothing away. A function is called
 * once, for a new record.
 *
 *     const form = useForm({ name: '', email: '' }, { name: required, email: optionalEmail });
 *     <FormModalRow type={RowType.String} title={…} {...form.field('name')} />
 *     <PrimaryButton onPress={() => form.isValid() && submit(…)} />
 */
export function useForm<Values extends object>(start: Values | (() => Values), rules: Rules<Values> = {}) {
  const [first] = useState(start);
  const base = typeof start === 'function' ? first : start;
  const [edit, setEdit] = useState<Edit>({ before: {}, after: {} });
  const [ownChoices, setOwnChoices] = useState<Partial<Values>>({});
  const [errors, setErrors] = useState<Errors<Values>>({});
  const values = layOver(base, edit);
  const { after: changed } = editOf(base, pick(values as any, Object.keys(edit.after)));
  const isChanged = Object.keys(changed).some(
    (field) => !isEqual(changed[field], ownChoices[field as keyof Values]),
  );
  useLeaveQuestion(isChanged);

  /** Several fields at once; what was said about them goes. */
  const change = (fields: Partial<Values> | ((values: Values) => Partial<Values>)) => {
    if (isOwnChoice) {
      const chosen = typeof fields === 'function' ? fields(values) : fields;
      setOwnChoices((current) => ({ ...current, ...chosen }));
    }
    setEdit((current) => {
      const next = typeof fields === 'function' ? fields(layOver(base, current)) : fields;
      setErrors((shown) => pickBy(shown as any, (_, field) => !(field in next)) as typeof shown);
      // The first change of a text saw what showed; what others write there later, it hides.
      const before = pickBy(
        pick(base as any, Object.keys(next)),
        (value, field) => Array.isArray(value) || !(field in current.before),
      );
      return { before: { ...current.before, ...before }, after: { ...current.after, ...next } };
    });
  };

  return {
    values,
    errors,
    /** What differs from the start. */
    changes: changed as Partial<Values>,
    isChanged,
    /** The start, but each changed text as it was then: others may have written there since. */
    shown: { ...base, ...pickBy(edit.before, (value) => !Array.isArray(value)) } as Values,
    change,
    /** For a row of the kit: `value`, `onValueChange` and `error`. */
    field: <Field extends keyof Values>(name: Field) => ({
      value: values[name],
      onValueChange: (value: Values[Field]) => change({ [name]: value } as unknown as Partial<Values>),
      error: errors[name],
    }),
    /** Checks all rules and lets the fields say what is wrong. */
    isValid() {
      const found = findErrors(rules, values);
      setErrors(found);
      return !Object.keys(found).length;
    },
    /** Back to the start: after a save, or when the user takes all back. */
    reset() {
      setEdit({ before: {}, after: {} });
      setErrors({});
    },
  };
}

/** A form that parts of its page share: `form.field('name')` for a row. */
export type Form<Values extends object> = ReturnType<typeof useForm<Values>>;

const unsent = new Set<object>();
/** Whether something typed would be lost if all pages were drawn anew. */
export const hasUnsent = () => unsent.size > 0;

/** Asks before a page closes with what was typed. What the app itself closes, a saved form for example, goes. */
export function useLeaveQuestion(isChanged: boolean) {
  const page = usePage();
  useEffect(() => {
    const typed = {};
    if (isChanged) unsent.add(typed);
    return () => void unsent.delete(typed);
  }, [isChanged]);
  const ask = useEffectEvent((event: any) => {
    // The steps of a page have a form each, and one question is enough.
    if (!isChanged || event.defaultPrevented || isClosing(page!.key)) return;
    event.preventDefault();
    // The page may have closed under the question; the one below stays.
    const leave = () =>
      isOpen(page!.key) &&
      closeWithoutQuestion(page!.key, () => page!.navigation.dispatch(event.data.action));
    const ask = (answer: (isLeaving: boolean | Promise<boolean>) => void) =>
      showAlert(strings.teamTime.timeEntryCreate.cancelSave, '', [
        { text: strings.common.cancel, style: 'cancel', onPress: () => answer(false) },
        { text: strings.common.ok, style: 'destructive', onPress: () => answer(leave()) },
      ]);
    waitForAnswer(new Promise(ask));
  });
  useEffect(() => page?.navigation.addListener('beforeRemove', (event) => ask(event)), [page?.key]);
}
