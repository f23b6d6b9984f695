import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { getText, strings } from '#/core/texts/strings';
import type { IndividualOwnerJson } from '../owners';
import { IndividualOwner } from '../owners';
import { TitledItems } from '../TitledItems';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

export default function IndividualOwnerInformation(props: OwnerTabProps) {
  const owner = useOwner<IndividualOwnerJson>(IndividualOwner, props);
  if (!owner.data) return <NotLoaded {...owner} />;
  const labels = strings.individualOwnerDetails.informations;
  const { stakeholderId, internalNotes, coOwners } = owner.data;
  return (
    <CardColumn>
      <Card title={labels.fullTitle} data={IndividualOwner.getInformationCard(owner.data)} />
      <NotesCard
        sourceType="IndividualOwner"
        sourceId={stakeholderId}
        text={internalNotes}
        canEdit={owner.permissions?.canEdit}
      />
      <TitledItems
        title={labels.coOwners}
        items={coOwners}
        titleOf={({ name }) => name}
        rowsOf={({ mobileNumber, email, language }) => (
          <>
            <KeyValueRow title={labels.mobileNumber} value={mobileNumber} isPhone={!!mobileNumber} />
            <KeyValueRow title={labels.email} value={email} isEmail={!!email} />
            <KeyValueRow title={labels.language} value={getText(`common.${language}`) ?? language} />
          </>
        )}
      />
    </CardColumn>
  );
}
