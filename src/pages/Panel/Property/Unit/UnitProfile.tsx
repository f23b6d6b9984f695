import { Card } from '#/components/cards/Card';
import { GroupCard } from '#/components/cards/GroupCard';
import { NotesCard } from '#/components/documents/NotesCard';
import { ListFooter } from '#/components/lists/ListFooter';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import type { UnitJson, UnitPermissions } from '../Unit';
import { Unit } from '../Unit';
import { MediaCard } from './MediaCard';
import { PriceSection } from './PriceSection';

type Props = { unit: UnitJson; permissions?: UnitPermissions };

/** All that is known of a space itself. */
export function UnitProfile({ unit, permissions }: Props) {
  const labels = strings.unitDetail;
  const spaceType = unit.spaceType ?? 'Apartment';
  const titles = { Apartment: labels.unitInfo, Parking: labels.parkingInfo, StorageUnit: labels.storageInfo };
  return (
    <>
      <Card title={titles[spaceType] ?? labels.unitInfo} data={Unit.unitInfoCard(unit, permissions)} />
      <Card
        showContent
        title={labels.pricing}
        data={[{ render: () => <PriceSection data={Unit.priceEntries(unit, permissions)} /> }]}
      />
      {spaceType === 'Apartment' && (
        <>
          <GroupCard
            title={labels.amnetiesAndUtilities}
            data={Unit.amnetiesAndUtilitiesCard(unit)}
            groupedHeaderColor={Colors.governorBay}
          />
          <Card
            title={labels.row.amenitiesAndUtilities.furnishings.title}
            data={Unit.furnishingsCard(unit)}
          />
        </>
      )}
      <MediaCard unit={unit} />
      <Card title={labels.listingModeTitle} data={Unit.listingModeCard(unit)} />
      <NotesCard
        text={unit.comments}
        canEdit={permissions?.canEditSpace}
        sourceId={unit.id}
        sourceType="UNIT"
      />
      <ListFooter />
    </>
  );
}
