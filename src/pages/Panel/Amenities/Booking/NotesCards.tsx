import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import type { TagOptions } from '#/components/documents/TagsField';
import { TagsField } from '#/components/documents/TagsField';
import { MultilineInput } from '#/components/inputs/MultilineInput';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { CreateOptions } from '../AmenityService';

interface Field<Value> {
  value: Value;
  onValueChange: (value: Value) => void;
}

type Props = {
  publicTitle: string;
  /** Who reads the first note. */
  publicHint: string;
  publicNote: Field<string>;
  internalNotes: Field<string>;
  tags: Field<string[]>;
  tagOptions: TagOptions;
};

/** A new reservation or closure takes any tag, also one that nobody has used yet. */
export const newTagOptions = ({ availableTags }: CreateOptions): TagOptions => ({
  list: availableTags,
  permissions: { canViewTags: true, canCreateTags: true },
});

/** What a manager writes beside a reservation or a closure. */
export function NotesCards({ publicTitle, publicHint, publicNote, internalNotes, tags, tagOptions }: Props) {
  const { create, placeholder } = strings.amenities.reservation;
  const note = (title: string, hint: string, field: Field<string>) => (
    <>
      <Text style={{ color: Colors.label }}>{hint}</Text>
      <MultilineInput label={title} placeholder={placeholder.addText} {...field} />
    </>
  );
  return (
    <>
      <GenericCard title={publicTitle}>{note(publicTitle, publicHint, publicNote)}</GenericCard>
      <GenericCard title={create.internalNote}>
        {note(create.internalNote, create.onlyVisibleToEmployees, internalNotes)}
        <View style={{ marginTop: 10 }}>
          <TagsField {...tags} options={tagOptions} />
        </View>
      </GenericCard>
    </>
  );
}
