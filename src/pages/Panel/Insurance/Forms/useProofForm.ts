import { useUploads } from '#/components/media/useUploads';
import type { Rules } from '#/frame/useForm';
import { useForm } from '#/frame/useForm';
import type { Proof } from './proof';

/** The form of a policy, with its documents as one of the fields. */
export function useProofForm<Values extends Proof>(
  start: Values | (() => Values),
  rules: Rules<Values>,
  send?: NonNullable<Parameters<typeof useUploads>[0]>['send'],
) {
  const form = useForm(start, rules);
  const uploads = useUploads({
    send,
    state: [
      form.values.files,
      (edit) => form.change(({ files }) => ({ files: edit(files) }) as Partial<Values>),
    ],
  });
  return { form, uploads };
}
