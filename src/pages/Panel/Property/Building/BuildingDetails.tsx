import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import type { BuildingJson, BuildingPermissions } from '../Building';
import { Building } from '../Building';
import { documentsOf } from '../documentsOf';
import { CollapsingPage } from '../Place/CollapsingPage';
import { TopPicture } from '../Place/TopPicture';
import { BuildingContacts } from './BuildingContacts';
import { BuildingProfile } from './BuildingProfile';

const service = new DataService(Building);

/** One building: its picture and address over its profile, its contacts and its documents. */
export default function BuildingDetails() {
  const route = useRoute<RouteProp<Record<string, { id: number; name?: string; screen?: string }>>>();
  const { id, name = '' } = route.params;
  const building = useRecord<BuildingJson, BuildingPermissions>(service, id);
  const { data, permissions } = building;
  const labels = strings.buildingDetail;

  return (
    <CollapsingPage
      route={route}
      title={`# ${data?.name ?? name}`}
      subTitle={data?.addressLocation}
      top={<TopPicture urls={data && (data.imageUrl ? [data.imageUrl] : [])} label={data?.name ?? name} />}
      notLoaded={!data && <NotLoaded {...building} />}
      tabs={[
        {
          name: 'BuildingProfile',
          title: labels.profile,
          content: data && <BuildingProfile building={data} permissions={permissions} />,
        },
        { name: 'BuildingContacts', title: labels.contacts, content: <BuildingContacts id={id} /> },
        ...documentsOf('BuildingDocument', id, permissions),
      ]}
    />
  );
}
