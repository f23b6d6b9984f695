import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { PageFrame } from '#/components/forms/PageFrame';
import { Colors } from '#/components/theme/Colors';
import { Logo } from '#/components/theme/Logo';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';
import type { LoginRoutes } from './AppNavigator';
import { authActions, authSelectors } from './authSlice';
import { CODE_LENGTH, CodeBoxes } from './CodeBoxes';
import { LanguageBar } from './LanguageBar';
import { openPrivacyPage } from './openPrivacyPage';
import { useKeyboardScroll } from './useKeyboardScroll';
import { useLanguage } from './useLanguage';

const MAX_TRIES = 10;
const OFFER_RESEND_AFTER = 30_000;
const EXPIRES_AFTER = 300_000;

/** Asks for the code that was e-mailed after the password. */
export function SecondFactorAuth({ navigation, route }: StackScreenProps<LoginRoutes, 'SecondFactorAuth'>) {
  'use no memo';
  const { username, token } = route.params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const language = useLanguage();
  const isLocked = useSelector(authSelectors.getWrongCodeCounter) >= MAX_TRIES;
  const [boxes, setBoxes] = useState<string[]>(() => Array(CODE_LENGTH).fill(''));
  const [isExpired, setIsExpired] = useState(false);
  const [canResend, setCanResend] = useState(false);
  const scroller = useRef<ScrollViewInstance>(null);
  const boxesTop = useRef(0);
  // What stands above the boxes makes room for the button below them.
  const onLayout = useKeyboardScroll(() => scroller.current?.scrollTo({ y: boxesTop.current - 10 }));
  const texts = strings.secondFactorAuth;
  const code = boxes.join('');
  const needsNewCode = isLocked || isExpired;

  useEffect(() => {
    const reset = () => dispatch(authActions.setWrongCodeCounter(0));
    const timers = [
      setTimeout(setCanResend, OFFER_RESEND_AFTER, true),
      setTimeout(setIsExpired, EXPIRES_AFTER, true),
    ];
    reset();
    return () => {
      timers.forEach(clearTimeout);
      reset();
    };
  }, []);

  const submit = () => {
    if (code.length === CODE_LENGTH && !needsNewCode)
      dispatch(authActions.loginMulti({ username, code, token, loader }));
  };
  // A new password login sends a new code.
  const getNewCode = () => navigation.goBack();
  const line = { textAlign: 'center' as const, color: Colors.MONO_2, marginTop: 15 };

  return (
    <PageFrame style={{ backgroundColor: 'white' }}>
      <ScrollView
        ref={scroller}
        onLayout={onLayout}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ width: '100%', maxWidth: 480, alignSelf: 'center', padding: 20 }}
      >
        <LanguageBar language={language} />
        <View style={{ marginVertical: 30 }}>
          <Logo />
        </View>
        <Text style={{ textAlign: 'center', fontSize: 20, fontWeight: '600' }}>
          {texts.checkEmailForCode}
        </Text>
        <Text style={[line, { marginBottom: 25 }]}>
          {texts.sendCodeTo}
          <Text style={{ fontWeight: '600' }}>{username}</Text>
          {texts.codeExpiresIn}
        </Text>
        <View
          onLayout={({ nativeEvent }) => {
            boxesTop.current = nativeEvent.layout.y;
          }}
        >
          <CodeBoxes code={boxes} onChange={setBoxes} onSubmit={submit} label={texts.checkEmailForCode} />
        </View>
        <Text style={[line, isLocked && { color: Colors.red_2 }]}>
          {isLocked ? texts.enterWrongToManyTimes : texts.canNotFindCode}
        </Text>
        {isExpired && !isLocked && <Text style={[line, { color: Colors.red_2 }]}>{texts.codeExpired}</Text>}
        <View style={{ marginTop: 15 }}>
          <PrimaryButton
            title={needsNewCode ? strings.common.GenerateNewCode : strings.common.Continue}
            color={Colors.governorBay}
            disabled={!needsNewCode && code.length < CODE_LENGTH}
            onPress={needsNewCode ? getNewCode : submit}
          />
        </View>
        {canResend && (
          <Text style={line}>
            {texts.didNotGetCode}
            <Text role="link" onPress={getNewCode} style={{ color: Colors.governorBay }}>
              {texts.resendCode}
            </Text>
          </Text>
        )}
        <TouchableOpacity accessibilityRole="link" onPress={() => openPrivacyPage(language)}>
          <Text style={[line, { color: Colors.indigo }]}>{texts.TermsAndPrivacy}</Text>
        </TouchableOpacity>
      </ScrollView>
    </PageFrame>
  );
}
