import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { lazy, Suspense, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { List, PaperProvider, Portal } from 'react-native-paper';
import { BaseNavBtn } from '#/components/headers/BaseNavBtn';
import { Layout } from '#/components/headers/Layout';
import { Spinner } from '#/components/loading/Spinner';
import { paperSettings } from '#/components/theme/paperSettings';
import { Themes } from '#/components/theme/theme';
import { dateLocale } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { navigationRef } from '#/frame/navigationRef';

/** A page of samples each. A family adds its own here and keeps the page in its folder. */
const sections = [
  { title: 'Colours and text', Page: lazy(() => import('#/components/theme/ColorSamples')) },
  { title: 'Headers and top tabs', Page: lazy(() => import('#/components/headers/HeaderSamples')) },
  { title: 'Buttons', Page: lazy(() => import('#/components/buttons/ButtonSamples')) },
  { title: 'Labels and tags', Page: lazy(() => import('#/components/labels/LabelSamples')) },
  { title: 'Switches and tabs', Page: lazy(() => import('#/components/switches/SwitchSamples')) },
  { title: 'Dialogs and sheets', Page: lazy(() => import('#/components/dialogs/SheetSamples')) },
  { title: 'Pick one of a few', Page: lazy(() => import('#/components/pickOne/SelectSamples')) },
  { title: 'Pick one of many', Page: lazy(() => import('#/components/pickOne/SinglePickerSamples')) },
  { title: 'Pick several', Page: lazy(() => import('#/components/pickSeveral/MultiPickerSamples')) },
  { title: 'Inputs and numbers', Page: lazy(() => import('#/components/inputs/InputSamples')) },
  { title: 'Dates', Page: lazy(() => import('#/components/dates/DateSamples')) },
  { title: 'Form dialog', Page: lazy(() => import('#/components/forms/FormSamples')) },
  { title: 'Filters', Page: lazy(() => import('#/components/filters/FilterSamples')) },
  { title: 'Cards and tables', Page: lazy(() => import('#/components/cards/CardSamples')) },
  { title: 'Pictures and files', Page: lazy(() => import('#/components/media/MediaSamples')) },
  { title: 'Conversation', Page: lazy(() => import('#/components/chat/ChatSamples')) },
  { title: 'Whole pages', Page: lazy(() => import('./PageSamples')) },
  { title: 'Searchable list (log in first)', Page: lazy(() => import('#/components/lists/ListSamples')) },
  { title: 'Rich text', Page: lazy(() => import('#/components/richText/RichTextSamples')) },
];

const MessageModal = lazy(() => import('#/components/richText/MessageModal'));

const Stack = createStackNavigator();

/** Every piece of the kit in its states, for development. */
export default function Gallery() {
  const [theme, setTheme] = useState<keyof typeof Themes>('BlueTheme');
  const [language, setLanguage] = useState(strings.getLanguage());

  const switchTheme = () => setTheme(theme === 'BlueTheme' ? 'GreenTheme' : 'BlueTheme');
  const switchLanguage = () => {
    const other = language === 'en' ? 'fr' : 'en';
    strings.setLanguage(other);
    dateLocale.setLanguage(other);
    setLanguage(other);
  };

  return (
    <PaperProvider settings={paperSettings} theme={Themes[theme]}>
      <Portal.Host>
        <NavigationContainer ref={navigationRef}>
          <Portal.Host>
            <Stack.Navigator
              screenOptions={{
                ...Layout.header(Themes[theme].colors.primary),
                cardStyle: { flex: 1, backgroundColor: 'white' },
                headerRight: () => (
                  <>
                    <BaseNavBtn compact icon="palette" label="Theme" onPress={switchTheme} />
                    <BaseNavBtn right icon="translate" label="Language" onPress={switchLanguage} />
                  </>
                ),
              }}
              // The key draws texts anew in the other language.
              screenLayout={({ children, route }) => (
                <Suspense key={language} fallback={<Spinner style={{ flex: 1 }} />}>
                  {route.name === 'MessageModal' ? (
                    children
                  ) : (
                    <ScrollView contentContainerStyle={{ padding: 20 }}>{children}</ScrollView>
                  )}
                </Suspense>
              )}
            >
              <Stack.Screen name="Gallery" component={Contents} />
              {sections.map(({ title, Page }) => (
                <Stack.Screen key={title} name={title} component={Page} />
              ))}
              <Stack.Screen name="MessageModal" component={MessageModal} />
            </Stack.Navigator>
          </Portal.Host>
        </NavigationContainer>
      </Portal.Host>
    </PaperProvider>
  );
}

function Contents() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return (
    <View>
      {sections.map(({ title }) => (
        <List.Item key={title} title={title} onPress={() => navigation.navigate(title)} />
      ))}
    </View>
  );
}
