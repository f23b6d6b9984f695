import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { numberFormatter } from '#/core/formats';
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
  const { AddUnit, AddParking, AddStorage, Remove } = strings.common;
  const { spaceType } = strings.application.application.create;
  const without = (removed: SpaceInfo) => spaces.filter(({ key }) => key !== removed.key);
  return (
    <GenericCard title={title}>
      {!!hint && <Text>{hint}</Text>}
      <View style={{ flexDirection: 'row', gap: 10, marginVertical: 15 }}>
        <AddSpaceButton icon="door" text={AddUnit} onPress={() => setKind('Unit')} />
        <AddSpaceButton icon="parking" text={AddParking} onPress={() => setKind('Parking')} />
        <AddSpaceButton icon="archive-outline" text={AddStorage} onPress={() => setKind('Storage')} />
      </View>
      {spaces.map((space) => (
        <View
          key={space.key}
          style={{
            flexDirection: 'row',
            alignItems: 'center',
            gap: 10,
            paddingVertical: 10,
            borderTopWidth: 1,
            borderColor: Colors.MONO_4,
          }}
        >
          <View style={{ flex: 1 }}>
            <Text style={{ fontWeight: '600' }}>{`${spaceType[space.spaceType]} ${space.unitName}`}</Text>
            <Text style={{ color: Colors.MONO_2 }}>{space.buildingName}</Text>
          </View>
          {showPrice && <Text>{`$ ${numberFormatter(space.price)}`}</Text>}
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${Remove} ${space.unitName}`}
            hitSlop={10}
            onPress={() => onChange(without(space))}
          >
            <Text style={{ color: Colors.governorBay }}>{Remove}</Text>
          </TouchableOpacity>
        </View>
      ))}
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
