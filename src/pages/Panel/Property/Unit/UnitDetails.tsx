import type { RouteProp } from '@react-navigation/native';
import { useNavigation, useRoute } from '@react-navigation/native';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { addedTabs } from '#/frame/navigationRef';
import { useRecord } from '#/frame/useRecord';
import { documentsOf } from '../documentsOf';
import { CollapsingPage } from '../Place/CollapsingPage';
import { TopPicture } from '../Place/TopPicture';
import type { UnitJson, UnitPermissions } from '../Unit';
import { Unit } from '../Unit';
import { PictureActions } from './PictureActions';
import { PictureStrip } from './PictureStrip';
import { UnitFacts } from './UnitFacts';
import { UnitLeases } from './UnitLeases';
import { UnitProfile } from './UnitProfile';
import { usePictures } from './usePictures';

const service = new DataService(Unit());

/** One unit, parking or storage: its pictures over what is known of it, its leases and its documents. */
export default function UnitDetails() {
  const navigation = useNavigation();
  const route = useRoute<RouteProp<Record<string, { id: number; name?: string; screen?: string }>>>();
  const { id, name = '' } = route.params;
  const unit = useRecord<UnitJson, UnitPermissions>(service, id);
  const { data, permissions } = unit;
  const pictures = usePictures(id, unit);
  const isApartment = (data?.spaceType ?? 'Apartment') === 'Apartment';

  return (
    <CollapsingPage
      route={route}
      title={`# ${data?.name ?? name}`}
      subTitle={data?.addressLocation}
      top={
        <TopPicture
          urls={data && pictures.all.map(({ url }) => url)}
          index={pictures.index}
          label={strings.unitDetail.pictures.show}
        >
          <PictureStrip {...pictures} canAdd={!!data} />
        </TopPicture>
      }
      facts={data && isApartment && <UnitFacts unit={data} />}
      actions={<PictureActions {...pictures} />}
      notLoaded={!data && <NotLoaded {...unit} />}
      tabs={[
        {
          name: 'general',
          title: strings.common.General,
          content: data && <UnitProfile unit={data} permissions={permissions} />,
        },
        { name: 'tenants', title: strings.sideMenu.tenants, content: data && <UnitLeases unit={data} /> },
        ...(isApartment ? addedTabs('UnitsDetails') : []).map(
          ({ tabName, tabTitle, tabComponent: Content }) => ({
            name: tabName,
            title: tabTitle(),
            content: <Content navigation={navigation} route={route} />,
          }),
        ),
        ...(isApartment ? documentsOf('UnitDocument', id, permissions) : []),
      ]}
    />
  );
}
