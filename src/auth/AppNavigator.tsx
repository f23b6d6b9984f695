import { createStackNavigator } from '@react-navigation/stack';
import { Fragment } from 'react';
import { Colors } from '#/components/theme/Colors';
import { OfflineBanner } from '#/frame/OfflineBanner';
import { ActiveAccount } from './ActiveAccount';
import { Login } from './Login';
import { MultiUserSelection } from './MultiUserSelection';
import { SecondFactorAuth } from './SecondFactorAuth';
import { TosModal } from './TosModal';
import { useLanguage } from './useLanguage';

export type LoginRoutes = {
  Home: undefined;
  ActiveAccount: undefined;
  SecondFactorAuth: { username: string; token: string };
};

const Stack = createStackNavigator<LoginRoutes>();

/** All that shows while nobody is logged in. */
export default function AppNavigator() {
  'use no memo';
  const language = useLanguage();
  return (
    <>
      <Stack.Navigator
        screenOptions={{ title: '', cardStyle: { flex: 1 }, headerShadowVisible: false }}
        screenLayout={({ options, children }) => (
          <>
            <OfflineBanner key={language} isAtTop={options.headerShown === false} />
            {children}
          </>
        )}
      >
        <Stack.Screen name="Home" component={Login} options={{ headerShown: false }} />
        <Stack.Screen
          name="ActiveAccount"
          component={ActiveAccount}
          options={{ headerTintColor: Colors.governorBay }}
        />
        <Stack.Screen
          name="SecondFactorAuth"
          component={SecondFactorAuth}
          options={{ headerTintColor: 'white', headerStyle: { backgroundColor: Colors.governorBay } }}
        />
      </Stack.Navigator>
      {/* The key draws both in the language chosen meanwhile. */}
      <Fragment key={language}>
        <MultiUserSelection />
        <TosModal />
      </Fragment>
    </>
  );
}
