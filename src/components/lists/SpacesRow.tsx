import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { strings } from '#/core/texts/strings';

type Names = string[] | null;
type Props = { buildings?: Names; units?: Names; parking?: Names; storages?: Names };

/** The names of a tenant's or a lease's spaces, in one sentence. */
export function SpacesRow({ buildings, units, parking, storages }: Props) {
  const texts = strings.tenants.row;
  const spaces = [
    { names: units, before: '', word: texts.units.plural },
    { names: parking, before: texts.with, word: texts.parkings.plural },
    { names: storages, before: texts.and, word: texts.storages.plural },
  ].filter(({ names }) => names?.length);
  const sentence = spaces.map(
    ({ names, before, word }, index) => `${index ? before : ''}${word} ${names!.join(', ')}`,
  );
  return (
    <KeyValueRow
      isPlain
      title={buildings ? texts.buildingsAndSpaces : texts.spaces}
      value={[buildings?.join(', '), sentence.join('')].filter(Boolean).join(', ')}
    />
  );
}
