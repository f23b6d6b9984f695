import { uniq } from 'es-toolkit';
import { useState } from 'react';
import { Field } from '#/components/forms/Field';
import { MultiSelectPicker } from '#/components/pickers/MultiSelectPicker';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { DocumentService } from './DocumentService';

type Props = {
  value?: string[] | null;
  onValueChange: (tags: string[]) => void;
  /** Those that stay chosen. */
  fixed?: string[] | null;
  disabled?: boolean;
};

/** The tags of a document, a bill, a lead …; nothing for who may not see them. */
export function TagsField({ value, onValueChange, fixed, disabled }: Props) {
  const { answer } = useAnswer(DocumentService.fetchTags);
  const [created, setCreated] = useState<string[]>([]);
  const chosen = value ?? [];
  if (!answer?.permissions?.canViewTags) return null;

  const tags = uniq([...(answer.list ?? []), ...created, ...chosen]);
  return (
    <Field title={strings.tags.tags}>
      <MultiSelectPicker
        placeholder={strings.tags.tags}
        options={tags.map((tag) => ({ id: tag, name: tag }))}
        selectedOptionIds={chosen}
        onSelectedOptionIdsChange={onValueChange}
        initialSelectedOptionsIds={fixed ?? []}
        canRemoveInitial={!fixed}
        disabled={disabled}
        canCreateTags={answer.permissions.canCreateTags}
        onCreateTag={(tag) => setCreated([...created, tag])}
      />
    </Field>
  );
}
