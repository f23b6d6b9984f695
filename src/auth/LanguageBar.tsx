import { TouchableOpacity, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { pressed } from '#/components/buttons/pressed';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dateLocale } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { globalActions } from '#/frame/globalSlice';

const languages = [
  ['fr', strings.languages.french],
  ['en', strings.languages.english],
];

/** Switches the language of the whole app before anybody is logged in. */
export function LanguageBar({ language }: { language: string }) {
  const dispatch = useDispatch();
  const choose = (code: string) => {
    strings.setLanguage(code);
    dateLocale.setLanguage(code);
    dispatch(globalActions.switchLanguage());
  };
  return (
    <View style={{ flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: 20 }}>
      {languages.map(([code, name]) => (
        <TouchableOpacity
          key={code}
          accessibilityRole="button"
          {...pressed(code === language)}
          onPress={() => choose(code)}
          style={{ paddingVertical: 16, paddingLeft: 16 }}
        >
          <Text style={{ color: code === language ? Colors.governorBay : Colors.darkGrey }}>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}
