import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Props = {
  buildings?: string[] | null;
  units?: string[] | null;
  parking?: string[] | null;
  storages?: string[] | null;
};

type CountProps = { units?: number; parking?: number; storages?: number };

const word = { color: Colors.gunPowder };
const bold = { color: 'black', fontWeight: '600' } as const;

/** The spaces of a tenant or a lease in one sentence. */
export function SpacesRow({ buildings, units, parking, storages }: Props) {
  const texts = strings.tenants.row;
  const parts = [
    { names: units, before: '', label: texts.units.plural },
    { names: parking, before: texts.with, label: texts.parkings.plural },
    { names: storages, before: texts.and, label: texts.storages.plural },
  ].filter(({ names }) => names?.length);
  return (
    <KeyValueRow
      title={buildings ? texts.buildingsAndSpaces : texts.spaces}
      viewValue={
        <Text style={word}>
          {!!buildings?.length && <Text style={{ fontWeight: '700' }}>{buildings.join(', ')}</Text>}
          {!!buildings?.length && parts.length > 0 && ', '}
          {parts.map(({ names, before, label }, index) => (
            <Text key={label} style={word}>
              {index > 0 && ` ${before.trim()} `}
              {`${label} `}
              <Text style={bold}>{names!.join(', ')}</Text>
            </Text>
          ))}
        </Text>
      }
    />
  );
}

/** The same in numbers. */
export function SpaceCountsRow({ units = 0, parking = 0, storages = 0 }: CountProps) {
  const texts = strings.tenants.row;
  const count = (value: number, name: { singular: string; plural: string }) => (
    <Text style={word}>
      <Text style={bold}>{value}</Text>
      {` ${value > 1 ? name.plural : name.singular}`}
    </Text>
  );
  return (
    <KeyValueRow
      title={texts.spaces}
      viewValue={
        <Text style={word}>
          {count(units, texts.units)} {texts.with.trim()} {count(parking, texts.parkings)} {texts.and.trim()}{' '}
          {count(storages, texts.storages)}
        </Text>
      }
    />
  );
}
