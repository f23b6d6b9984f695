import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { NotesCard } from '#/components/documents/NotesCard';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { CorporateOwnerJson } from '../owners';
import { CorporateOwner } from '../owners';
import { TitledItems } from '../TitledItems';
import { shareText } from './shareText';
import type { OwnerTabProps } from './useOwner';
import { useOwner } from './useOwner';

export default function CorporateOwnerInformation(props: OwnerTabProps) {
  const owner = useOwner<CorporateOwnerJson>(CorporateOwner, props);
  if (!owner.data) return <NotLoaded {...owner} />;
  const labels = strings.corporateOwnerDetails.information;
  const { stakeholderId, internalNotes, isDefaultCompany, shareHoldersList } = owner.data;
  return (
    <CardColumn>
      <Card
        title={labels.fullTitle}
        badge={isDefaultCompany ? strings.owners.row.propertyManager : null}
        data={CorporateOwner.getInformationCard(owner.data)}
      />
      <NotesCard
        sourceType="CorporateOwner"
        sourceId={stakeholderId}
        text={internalNotes}
        canEdit={owner.permissions?.canEdit}
      />
      <Card title={labels.taxInfo} data={CorporateOwner.getTaxInfoCard(owner.data)} />
      <Card title={labels.invoiceMemo} data={CorporateOwner.getInvoiceMemoCard(owner.data)} />
      <TitledItems
        title={labels.share}
        items={shareHoldersList}
        titleOf={({ stakeholderName }) => stakeholderName}
        rightOf={({ sharePercentage }) => <Text>{shareText(sharePercentage)}</Text>}
      />
    </CardColumn>
  );
}
