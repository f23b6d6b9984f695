import { useState } from 'react';
import { View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { Table } from '#/components/cards/Table';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { AddSpaceButton } from './AddSpaceButton';
import type { SpaceKind } from './LeaseService';
import type { SpaceInfo } from './SelectSpaceModal';
import { SelectSpaceModal } from './SelectSpaceModal';

type Props = {
  title: string;
  hint?: string;
  spaces: SpaceInfo[];
  onChange: (spaces: SpaceInfo[]) => void;
  /** Asks for the price of each space. */
  showPrice?: boolean;
};

/** The units, parkings and storages of a form. */
export function SpacesCard({ title, hint, spaces, onChange, showPrice = false }: Props) {
  const [kind, setKind] = useState<SpaceKind | null>(null);
  const { AddUnit, AddParking, AddStorage, Building, SpaceType, Space, Price, Action, Remove } =
    strings.common;
  const without = (removed: SpaceInfo) => spaces.filter(({ key }) => key !== removed.key);
  return (
    <GenericCard title={title}>
      {!!hint && <Text>{hint}</Text>}
      <View style={{ flexDirection: 'row', gap: 10, marginVertical: 15 }}>
        <AddSpaceButton icon="door" text={AddUnit} onPress={() => setKind('Unit')} />
        <AddSpaceButton icon="parking" text={AddParking} onPress={() => setKind('Parking')} />
        <AddSpaceButton icon="archive-outline" text={AddStorage} onPress={() => setKind('Storage')} />
      </View>
      {spaces.length > 0 && (
        <Table
          headers={[
            { name: Building, width: showPrice ? '24%' : '30%' },
            { name: SpaceType, width: showPrice ? '18%' : '22%' },
            { name: Space, width: showPrice ? '17%' : '20%' },
            ...(showPrice ? [{ name: Price, width: '20%' as const }] : []),
            { name: Action, width: showPrice ? '21%' : '28%' },
          ]}
          data={spaces.map((space) => ({
            building: { value: space.buildingName },
            type: { value: strings.application.application.create.spaceType[space.spaceType] },
            space: { value: space.unitName },
            ...(showPrice && { price: { value: `$ ${space.price}` } }),
            action: {
              value: Remove,
              textColor: Colors.governorBay,
              onClick: () => onChange(without(space)),
            },
          }))}
        />
      )}
      {kind && (
        <SelectSpaceModal
          spaceType={kind}
          showPrice={showPrice}
          onSave={(space) => onChange([...without(space), space])}
          onDismiss={() => setKind(null)}
        />
      )}
    </GenericCard>
  );
}
