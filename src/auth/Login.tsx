import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance, TextInputInstance } from 'react-native';
import { Keyboard, KeyboardAvoidingView, ScrollView, StatusBar, TouchableOpacity, View } from 'react-native';
import { Icon, TextInput, TouchableRipple } from 'react-native-paper';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { Colors } from '#/components/theme/Colors';
import { Logo } from '#/components/theme/Logo';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { globalSelectors, STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { AsyncStorageService } from '#/network/AsyncStorageService';
import { errorMessage } from '#/network/errors';
import { isAppleSignInOffered, signInWithApple } from '#/platform/appleSignIn';
import { showAlert } from '#/platform/dialogs';
import { isGoogleSignInOffered, signInWithGoogle } from '#/platform/googleSignIn';
import { openURL } from '#/platform/links';
import type { LoginRoutes } from './AppNavigator';
import { AuthService } from './AuthService';
import { authActions } from './authSlice';
import { FormItem } from './FormItem';
import { LanguageBar } from './LanguageBar';
import { LargeButton } from './LargeButton';
import { openPrivacyPage } from './openPrivacyPage';
import { useKeyboardScroll } from './useKeyboardScroll';
import { useLanguage } from './useLanguage';

/** The first screen: a login with a password, Google or Apple. */
export function Login({ navigation }: StackScreenProps<LoginRoutes, 'Home'>) {
  'use no memo';
  const dispatch = useDispatch();
  const loader = useLoader();
  const language = useLanguage();
  const isFocused = useIsFocused();
  // Offline a dark banner stands there.
  const isAtTop = useSelector(globalSelectors.isConnected);
  const insets = useSafeAreaInsets();
  const lastUsername = useSelector(({ auth }: RootState) => auth.lastUsername);
  const [username, setUsername] = useState(lastUsername);
  const [password, setPassword] = useState('');
  const [isPasswordShown, setIsPasswordShown] = useState(false);
  const passwordField = useRef<TextInputInstance>(null);
  const scroller = useRef<ScrollViewInstance>(null);
  // The logo makes room for the button.
  const onLayout = useKeyboardScroll(() => scroller.current?.scrollTo({ y: 120 }));

  // It may be restored a moment after the screen shows, but never replaces what was typed.
  useEffect(() => {
    if (lastUsername) setUsername((typed) => typed || lastUsername);
  }, [lastUsername]);

  const submit = async () => {
    Keyboard.dismiss();
    // Keyboards put a blank behind an address that they suggest.
    const name = username.trim();
    if (!config.isProductionServer)
      return dispatch(authActions.loginMultiWithoutCode({ username: name, password, loader }));
    loader.start();
    try {
      const { accessToken } = await AuthService.preLogin(name, password);
      setPassword('');
      loader.stop();
      navigation.push('SecondFactorAuth', { username: name, token: accessToken });
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

  const googleSign = async () => {
    const account = await signInWithGoogle();
    if (!account) return;
    const { email, idToken } = account;
    dispatch(authActions.loginMulti({ username: email, token: idToken, isGoogleLogin: true, loader }));
  };

  const appleSign = async () => {
    const account = await signInWithApple();
    if (!account) return;
    // Apple tells the address at the first sign-in only.
    const key = `APPLE_ID${account.user}`;
    if (account.email) AsyncStorageService.setItem(key, account.email).catch(() => {});
    const email = account.email ?? (await AsyncStorageService.getItem<string>(key))?.data;
    if (!email) return showAlert(strings.login.emailEmptyWarning, '', [{ text: strings.modal.ok }]);
    dispatch(
      authActions.loginMulti({ username: email, token: account.identityToken, isAppleLogin: true, loader }),
    );
  };

  const link = { color: Colors.indigo, fontSize: 13 };

  return (
    <KeyboardAvoidingView
      behavior="padding"
      style={{ flex: 1, backgroundColor: 'white', paddingTop: isAtTop ? insets.top : 0 }}
    >
      {isFocused && isAtTop && <StatusBar barStyle="dark-content" />}
      <LanguageBar language={language} />
      <ScrollView
        ref={scroller}
        onLayout={onLayout}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{
          width: '100%',
          maxWidth: 480,
          alignSelf: 'center',
          paddingHorizontal: 30,
          paddingBottom: 30,
        }}
      >
        <View style={{ marginTop: 40, marginBottom: 50 }}>
          <Logo height={52} />
        </View>
        <FormItem
          label={strings.login.username.label}
          value={username}
          onChangeText={setUsername}
          onSubmitEditing={() => passwordField.current?.focus()}
          keyboardType="email-address"
          autoComplete="username"
        />
        <FormItem
          ref={passwordField}
          label={strings.login.password.label}
          value={password}
          onChangeText={setPassword}
          onSubmitEditing={submit}
          autoComplete="current-password"
          returnKeyType="go"
          secureTextEntry={!isPasswordShown}
          right={
            <TextInput.Icon
              icon={isPasswordShown ? 'eye-off-outline' : 'eye-outline'}
              color={Colors.MONO_2}
              accessibilityLabel={strings.login.showPassword}
              onPress={() => setIsPasswordShown(!isPasswordShown)}
            />
          }
        />
        <View
          style={{
            flexDirection: 'row',
            flexWrap: 'wrap',
            justifyContent: 'space-between',
            columnGap: 15,
            marginBottom: 25,
          }}
        >
          <TouchableOpacity accessibilityRole="link" onPress={() => openPrivacyPage(language)}>
            <Text style={link}>{strings.common.TermsAndPrivacy}</Text>
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityRole="link"
            onPress={() => openURL(constants.url.resetPassword(language))}
          >
            <Text style={link}>{strings.login.forgotPassword}</Text>
          </TouchableOpacity>
        </View>
        <LargeButton title={strings.login.submit} disabled={!username || !password} onPress={submit} />

        {(isGoogleSignInOffered || isAppleSignInOffered) && (
          <>
            <Text style={{ textAlign: 'center', color: Colors.MONO_2, marginTop: 30, marginBottom: 12 }}>
              {strings.login.orConnectWith}
            </Text>
            <View style={{ flexDirection: 'row', justifyContent: 'center', gap: 20 }}>
              {isGoogleSignInOffered && <SocialButton icon="google" name="Google" onPress={googleSign} />}
              {isAppleSignInOffered && <SocialButton icon="apple" name="Apple" onPress={appleSign} />}
            </View>
          </>
        )}

        <View style={{ alignItems: 'center', marginTop: 40 }}>
          <Text style={{ color: Colors.MONO_2 }}>{strings.login.notHaveAccount}</Text>
          <TouchableOpacity
            accessibilityRole="link"
            onPress={() => navigation.push('ActiveAccount')}
            style={{ padding: 8 }}
          >
            <Text style={{ color: Colors.mountainMeadowOne, textDecorationLine: 'underline' }}>
              {strings.login.activateAccount}
            </Text>
          </TouchableOpacity>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

function SocialButton({ icon, name, onPress }: { icon: string; name: string; onPress: () => void }) {
  return (
    <TouchableRipple
      role="button"
      accessibilityLabel={name}
      onPress={onPress}
      style={{
        width: 50,
        height: 50,
        alignItems: 'center',
        justifyContent: 'center',
        borderWidth: 1,
        borderRadius: 5,
        borderColor: Colors.warmererGrey,
      }}
    >
      <Icon source={icon} size={26} color={Colors.MONO_1} />
    </TouchableRipple>
  );
}
