import { useTap } from '#/components/buttons/useTap';
import { Card } from '#/components/cards/Card';
import { strings } from '#/core/texts/strings';
import type { NoteSourceType } from './noteSources';
import { editNote } from './noteSources';

type Props = {
  sourceType: NoteSourceType;
  sourceId: number | string;
  /** The note as the record holds it. */
  text?: string | null;
  canEdit?: boolean;
  title?: string;
};

/** The note of a record, also when there is none yet, with the way to its editor. */
export function NotesCard({
  sourceType,
  sourceId,
  text,
  canEdit,
  title = strings.common.internalNotes,
}: Props) {
  const edit = useTap(() => editNote(sourceType, sourceId));
  return (
    <Card showContent title={title} text={text} moreIcon="pencil" onMoreClick={canEdit ? edit : undefined} />
  );
}
