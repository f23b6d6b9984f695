import { Card } from '#/components/cards/Card';
import { NotesCard } from '#/components/documents/NotesCard';
import { ListFooter } from '#/components/lists/ListFooter';
import { strings } from '#/core/texts/strings';
import type { BuildingJson, BuildingPermissions } from '../Building';
import { Building } from '../Building';

type Props = { building: BuildingJson; permissions?: BuildingPermissions };

export function BuildingProfile({ building, permissions }: Props) {
  const labels = strings.buildingDetail;
  return (
    <>
      <Card data={Building.getGeneralProfileCard(building)} />
      <Card title={labels.landlords} data={Building.getLandlordCard(building)} />
      <Card title={labels.ownership} data={Building.getOwnershipTypeData(building)} />
      <NotesCard
        text={building.comments}
        canEdit={permissions?.canUpdateBuilding}
        sourceId={building.id}
        sourceType="BUILDING"
      />
      <ListFooter />
    </>
  );
}
