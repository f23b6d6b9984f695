import { cardStyles } from '#/components/cards/cardStyles';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

type Names = string[] | null;

type Props = { buildings?: Names } & (
  | { displayCount?: false; units?: Names; parking?: Names; storages?: Names }
  | { displayCount: true; units: number; parking: number; storages: number }
);

/** The spaces of a tenant or a lease in one sentence: their names, or how many there are. */
export function SpacesRow({ buildings, units, parking, storages, displayCount }: Props) {
  const texts = strings.tenants.row;
  const parts = [
    { value: units, before: '', words: texts.units },
    { value: parking, before: texts.with, words: texts.parkings },
    { value: storages, before: texts.and, words: texts.storages },
  ];
  return (
    <KeyValueRow
      title={buildings ? texts.buildingsAndSpaces : texts.spaces}
      viewValue={
        <Text style={cardStyles.value}>
          {!displayCount && buildings && (
            <>
              <Text style={{ fontWeight: '700' }}>{buildings.join(', ')}</Text>
              {', '}
            </>
          )}
          {parts.map(({ value, before, words }) => {
            if (typeof value === 'number')
              return (
                <Text key={words.plural} style={cardStyles.value}>
                  {before}
                  <Text style={{ fontWeight: '700' }}>{value}</Text>
                  {` ${value > 1 ? words.plural : words.singular}`}
                </Text>
              );
            if (!value?.length) return null;
            return (
              <Text key={words.plural} style={cardStyles.value}>
                {`${before}${words.plural} `}
                <Text style={{ fontWeight: '600', color: 'black' }}>{value.join(', ')}</Text>
              </Text>
            );
          })}
        </Text>
      }
    />
  );
}
