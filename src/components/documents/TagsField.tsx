import { uniq } from 'es-toolkit';
import { useState } from 'react';
import { Field } from '#/components/forms/Field';
import { MultiSelectPicker } from '#/components/pickSeveral/MultiSelectPicker';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { DocumentService } from './DocumentService';

/** Which tags there are, and what the user may do with them. */
export type TagOptions = Awaited<ReturnType<typeof DocumentService.fetchTags>>;

type Props = {
  value?: string[] | null;
  onValueChange: (tags: string[]) => void;
  /** Those that stay chosen. */
  fixed?: string[] | null;
  /** Of a record with tags of its own; else those of documents are offered. */
  options?: TagOptions;
  /** Only an explicit refusal hides the field, not a list of tags that can't be loaded. */
  showsByDefault?: boolean;
  disabled?: boolean;
};

/** The tags of a document, a bill, a lead …; nothing for who may not see them. */
export function TagsField({ value, onValueChange, fixed, options, showsByDefault, disabled }: Props) {
  const documentTags = useAnswer(DocumentService.fetchTags, { about: options ? null : '' });
  const { list, permissions } = options ?? documentTags.answer ?? {};
  const [created, setCreated] = useState<string[]>([]);
  const chosen = value ?? [];
  if (!(permissions?.canViewTags ?? showsByDefault)) return null;

  const tags = uniq([...(list ?? []), ...created, ...chosen]);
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
        canCreateTags={permissions?.canCreateTags}
        onCreateTag={(tag) => setCreated([...created, tag])}
      />
    </Field>
  );
}
