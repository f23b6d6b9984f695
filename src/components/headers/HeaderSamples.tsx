import { Header } from '@react-navigation/elements';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import { BaseNavBtn } from './BaseNavBtn';
import { Layout } from './Layout';
import { RightBtn } from './RightBtn';
import { SaveBtn } from './SaveBtn';

const Tabs = createMaterialTopTabNavigator();
const Empty = () => null;

export default function HeaderSamples() {
  const { primary, disabled } = useAppTheme().colors;
  const { Details, Files, Images, notes, Summary } = strings.common;
  const press = () => {};
  return (
    <>
      <Sample
        name="Layout.header, BaseNavBtn, RightBtn, SaveBtn"
        when="The head of every page, with at most two buttons at the right."
      >
        <Header
          {...Layout.header(primary)}
          title={Summary}
          headerLeft={() => <BaseNavBtn icon="menu" label="Menu" onPress={press} />}
          headerRight={() => (
            <>
              <RightBtn compact icon="magnify" label="Search" didPress={press} />
              <SaveBtn onSave={press} />
            </>
          )}
        />
      </Sample>
      <Sample name="Layout.tabBar" when="The tabs of a record; TopTabs draws a whole page of them.">
        <View style={{ height: 60 }}>
          <Tabs.Navigator screenOptions={Layout.tabBar(primary, disabled)}>
            {[Summary, Details, Files, Images, notes].map((name) => (
              <Tabs.Screen key={name} name={name} component={Empty} />
            ))}
          </Tabs.Navigator>
        </View>
      </Sample>
    </>
  );
}
