import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import type { CondoAssociationJson } from '../owners';
import { CondoAssociation } from '../owners';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

export default function CondoAssociationDetails(props: OwnerTabProps) {
  const association = useOwner<CondoAssociationJson>(CondoAssociation, props);
  const { data, permissions } = association;
  if (!data) return <NotLoaded {...association} />;
  return (
    <CardColumn>
      <Card
        title={strings.condoAssociationDetails.details.fullTitle}
        data={CondoAssociation.getDetailsCard(data)}
      />
      <NotesCard
        sourceType="CondoAssociation"
        sourceId={data.stakeholderId}
        text={data.internalNotes}
        canEdit={permissions?.canEdit}
      />
    </CardColumn>
  );
}
