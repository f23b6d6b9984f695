import { useRef, useState } from 'react';
import { View } from 'react-native';
import { TouchableRipple } from 'react-native-paper';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { Place } from '#/platform/places';
import { getPlaceDetails, searchPlaces } from '#/platform/places';
import { BoxedInput } from './BoxedInput';
import { useDebounced } from './useDebounced';

type Props = {
  /** The chosen address. */
  value: string;
  /** Receives the address with the parts that the search service tells about it; both are empty once it was cleared. */
  onChoose: (address: string, details: any) => void;
  label?: string;
  error?: string | null;
};

/** A field for an address: it takes only what was chosen from the suggestions. */
export function GooglePlaceAutoComplete({ value, onChoose, label, error }: Props) {
  const [typed, setTyped] = useState<string | null>(null);
  const [places, setPlaces] = useState<Place[]>([]);
  const question = useRef(0);

  const search = useDebounced(async (text: string) => {
    const turn = ++question.current;
    const found = text.trim().length > 1 ? await searchPlaces(text).catch(() => []) : [];
    if (turn === question.current) setPlaces(found);
  }, 300);
  const close = () => {
    question.current += 1;
    setTyped(null);
    setPlaces([]);
  };
  const clear = () => {
    close();
    search('');
    onChoose('', null);
  };
  const choose = async ({ id, description }: Place) => {
    close();
    const details = await getPlaceDetails(id).catch(() => null);
    if (details) onChoose(description, details);
  };

  return (
    <View>
      <BoxedInput
        value={typed ?? value}
        onChangeText={(text) => {
          if (!text) return clear();
          setTyped(text);
          search(text);
        }}
        onClear={clear}
        // A tap on a suggestion comes after the field has lost the focus.
        onBlur={() => setTimeout(close, 300)}
        label={label}
        placeholder={strings.common.SearchPlaces}
        error={error}
      />
      {places.map((place) => (
        <TouchableRipple
          key={place.id}
          role="button"
          onPress={() => choose(place)}
          style={{ padding: 10, borderBottomWidth: 1, borderColor: Colors.MONO_4 }}
        >
          <Text>{place.description}</Text>
        </TouchableRipple>
      ))}
      {/* The mark that the service asks for; it has one language. */}
      {places.length > 0 && (
        <Text style={{ padding: 5, fontSize: 12, textAlign: 'right', color: Colors.label }}>
          Powered by Google
        </Text>
      )}
    </View>
  );
}
