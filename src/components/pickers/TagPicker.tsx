import { union } from 'es-toolkit';
import { useState } from 'react';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { endpoints } from '#/network/apiEndpoints';
import { NetworkService } from '#/network/NetworkService';
import { MultiSelectPicker } from './MultiSelectPicker';

interface AccountTags {
  list?: string[] | null;
  permissions?: { canViewTags?: boolean; canCreateTags?: boolean };
}

/** The company's tags. They are kept, so that there are some without a connection too. */
const fetchTags = () =>
  NetworkService.getResource({
    endpoint: endpoints.documents.tagsCreateOptions,
    save: true,
    storageKey: 'TAG_CREATE_OPTIONS',
    toState: (reply: AccountTags | null) => reply ?? {},
  });

type Props = {
  value?: string[] | null;
  onValueChange: (tags: string[]) => void;
  label?: string;
  disabled?: boolean;
};

/** The tags of a record: those of the company to choose from, and new ones. Whoever may not see them sees nothing. */
export function TagPicker({ value, onValueChange, label, disabled }: Props) {
  const { answer, isLoading } = useAnswer(fetchTags);
  const [created, setCreated] = useState<string[]>([]);
  const { canViewTags, canCreateTags } = answer?.permissions ?? {};
  if (canViewTags === false) return null;

  const chosen = value ?? [];
  const tags = union([...(answer?.list ?? []), ...created], chosen);
  return (
    <MultiSelectPicker
      label={label}
      placeholder={strings.tags.tags}
      options={isLoading ? null : tags.map((name) => ({ id: name, name }))}
      selectedOptionIds={chosen}
      onSelectedOptionIdsChange={onValueChange}
      canCreateTags={!!answer && canCreateTags !== false}
      onCreateTag={(text) => setCreated([...created, text])}
      disabled={disabled}
    />
  );
}
