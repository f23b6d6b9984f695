import { Card } from '#/components/cards/Card';
import { useTap } from '#/components/theme/useTap';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';

type Props = { text?: string | null; canEdit?: boolean; sourceId: number; sourceType: string };

/** The internal notes of a record, also when there are none yet. */
export function NotesCard({ text, canEdit, sourceId, sourceType }: Props) {
  const edit = useTap(() => NavigationManager.panel.push('EditNote', { sourceId, sourceType }));
  return (
    <Card
      showContent
      title={strings.common.internalNotes}
      text={text}
      onMoreClick={canEdit ? edit : undefined}
      moreIcon="pencil"
    />
  );
}
