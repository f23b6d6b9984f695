import { useIsFocused } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StatusBar, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { PageFrame } from '#/components/forms/PageFrame';
import { PhoneNumber } from '#/components/inputs/PhoneNumber';
import { Logo } from '#/components/theme/Logo';
import { PhoneRegex } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';
import { Captcha } from '#/platform/Captcha';
import type { LoginRoutes } from './AppNavigator';
import { AccountConfirmed } from './activation/AccountConfirmed';
import { ConfirmCode } from './activation/ConfirmCode';
import { NoAccountFound } from './activation/NoAccountFound';
import { RequestLoginSuccess } from './activation/RequestLoginSuccess';
import { RequestNewAccount } from './activation/RequestNewAccount';
import { SendCode } from './activation/SendCode';
import { SendConfirmation } from './activation/SendConfirmation';
import { StepTitle } from './activation/StepTitle';
import { activeAccountActions } from './activationSlice';

/** Gives a registered tenant a login, step by step. The server's answers choose the step. */
export function ActiveAccount({ navigation }: StackScreenProps<LoginRoutes, 'ActiveAccount'>) {
  const dispatch = useDispatch();
  const loader = useLoader();
  const info = useSelector(({ activeAccount }: RootState) => activeAccount.activeAccountInfo);
  const isConnected = useSelector(({ global }: RootState) => global.connectivity.isConnected);
  const [phoneNumber, setPhoneNumber] = useState('');
  const [error, setError] = useState('');
  const [activationCode, setActivationCode] = useState('');
  const [verificationToken, setVerificationToken] = useState('');
  /** Each check uses up its token; another key fetches the next one. */
  const [captchaRun, setCaptchaRun] = useState(0);
  const isFocused = useIsFocused();
  const { tenantUserId } = info;

  useEffect(() => {
    const reset = () => {
      dispatch(activeAccountActions.resetActiveAccountInfo());
    };
    // At the start too: an answer may have come after the page was closed.
    reset();
    return reset;
  }, []);

  const checkPhoneNumber = () => {
    Keyboard.dismiss();
    if (!PhoneRegex.test(phoneNumber)) return setError(strings.activeAccount.phoneNumberRequired);
    dispatch(activeAccountActions.checkPhoneNumber({ phoneNumber, verificationToken, loader }));
    setVerificationToken('');
    setCaptchaRun(captchaRun + 1);
  };
  const sendCode = (sendActivationCodeMethod: 'Sms' | 'VoiceCall') =>
    dispatch(
      activeAccountActions.sendCode({
        requestData: { isChangingCode: true, phoneNumber, sendActivationCodeMethod, tenantUserId },
        loader,
      }),
    );
  const sendText = () => sendCode('Sms');
  const call = () => sendCode('VoiceCall');

  return (
    <PageFrame style={{ backgroundColor: 'white' }}>
      {isFocused && <StatusBar barStyle="dark-content" />}
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ width: '100%', maxWidth: 480, alignSelf: 'center', padding: 20 }}
      >
        <View style={{ marginBottom: 30 }}>
          <Logo />
        </View>
        {isConnected && <Captcha key={captchaRun} onToken={setVerificationToken} />}
        {info.showMobileNumber && (
          <View>
            <StepTitle
              title={strings.activeAccount.letStart}
              text={strings.activeAccount['enter-phone-number-to-proceed-with-activation']}
            />
            <PhoneNumber
              placeholder={strings.leads.create.phoneNumber}
              value={phoneNumber}
              onChangeFormattedText={(phone) => {
                setPhoneNumber(phone);
                setError('');
              }}
              errorMessage={error}
              onSubmitEditing={checkPhoneNumber}
            />
            <PrimaryButton title={strings.common.Next} onPress={checkPhoneNumber} />
          </View>
        )}
        {info.showTextOrPhone && <SendCode textMessage={sendText} phoneCall={call} />}
        {info.showConfirmCode && (
          <ConfirmCode
            retryText={sendText}
            retryCall={call}
            onCodeConfirm={(code) => {
              setActivationCode(code);
              const confirmCodeInfo = { activationCode: code, phoneNumber, tenantUserId };
              dispatch(activeAccountActions.confirmCode({ confirmCodeInfo, loader }));
            }}
          />
        )}
        {info.showCompleteActivation && (
          <SendConfirmation
            email={info.email}
            onVerifyEmail={(email, language) => {
              const activationInfo = { activationCode, email, language, phoneNumber, tenantUserId };
              dispatch(activeAccountActions.sendActivation({ activationInfo, loader }));
            }}
          />
        )}
        {info.showVerifyDone && <AccountConfirmed onBack={navigation.goBack} />}
        {info.showNotFound && (
          <NoAccountFound
            tryAnotherNumber={() => dispatch(activeAccountActions.resetActiveAccountInfo())}
            requestNew={() =>
              dispatch(
                activeAccountActions.updateActiveAccountInfo({
                  showRequestNewAccount: true,
                  showNotFound: false,
                }),
              )
            }
          />
        )}
        {info.showRequestNewAccount && (
          <RequestNewAccount
            requestNewTenantLogin={(loginInfo) =>
              dispatch(activeAccountActions.requestNewTenantLogin({ loginInfo, loader }))
            }
          />
        )}
        {info.showRequestNewAccountDone && <RequestLoginSuccess onBack={navigation.goBack} />}
      </ScrollView>
    </PageFrame>
  );
}
