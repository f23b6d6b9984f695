import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Icon, Portal } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { Dialog } from '#/components/dialogs/Dialog';
import { CustomCheckbox } from '#/components/switches/CustomCheckbox';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { removeTmpAccessToken } from '#/network/credentials';
import { errorMessage } from '#/network/errors';
import { AuthService } from './AuthService';
import { authActions } from './authSlice';
import type { ConsentDocument } from './consents';
import { languageNumber } from './consents';
import { openPrivacyPage } from './openPrivacyPage';

/** Holds a login until its user accepts the terms of service, then repeats it. */
export function TosModal() {
  const isAccepted = useSelector(({ auth }: RootState) => auth.hasAcceptedTos);
  return <Portal>{!isAccepted && <Terms />}</Portal>;
}

function Terms() {
  const dispatch = useDispatch();
  const [documents, setDocuments] = useState<ConsentDocument[]>([]);
  const [isAccepted, setIsAccepted] = useState(false);
  const [wantsNews, setWantsNews] = useState(false);
  const [wantsOffers, setWantsOffers] = useState(false);
  const [error, setError] = useState('');
  const [isReminded, setIsReminded] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const texts = strings.tos;
  const language = strings.getLanguage();

  const load = async () => {
    const found = await AuthService.fetchAllTOS();
    setDocuments(found);
    return found;
  };

  useEffect(() => {
    load().catch((failure) => setError(errorMessage(failure)));
  }, []);

  useEffect(() => {
    if (!isReminded) return;
    const timer = setTimeout(setIsReminded, 2000, false);
    return () => clearTimeout(timer);
  }, [isReminded]);

  const close = () => {
    dispatch(authActions.setHasAcceptedTos(true));
    removeTmpAccessToken();
  };

  const submit = async () => {
    if (!isAccepted) return setIsReminded(true);
    const customText = `${texts['by-clicking']} ${texts['terms-of-service']} & ${texts['privacy-policy']}`;
    const optional = (text: string) => ({
      customText: text,
      customTextLanguage: languageNumber(language),
      documentType: 'IdentityNotificationOptionsNewsLetters',
      documentVersion: '',
      documentLanguage: languageNumber(language),
      documentUserType: 0,
    });
    setIsBusy(true);
    setError('');
    try {
      // Nobody accepts terms that didn't load.
      const terms = documents.length ? documents : await load();
      await AuthService.acceptTermsOfServiceWithConsent({
        acceptedDocuments: [
          ...terms.map((document) => ({ ...document, customText })),
          ...(wantsNews ? [optional(texts['accept-product-newsletter'])] : []),
          ...(wantsOffers ? [optional(texts['accept-product-offers'])] : []),
        ],
        isAcceptTermsAndConditions: true,
        isReceiveOffers: wantsOffers,
        isReceiveProductNewsLetters: wantsNews,
        uuid: '',
        uuidType: '',
      });
    } catch (failure) {
      setIsBusy(false);
      return setError(errorMessage(failure));
    }
    close();
    dispatch(authActions.repeatLogin());
  };

  const link = (text: string) => (
    <Text role="link" onPress={() => openPrivacyPage(language)} style={{ color: Colors.governorBay }}>
      {text}
    </Text>
  );
  const shownError = isReminded && !isAccepted ? texts['tos-required'] : error;
  const rows = [
    { text: texts['accept-tos-text'], value: isAccepted, change: setIsAccepted },
    { text: texts['accept-product-newsletter'], value: wantsNews, change: setWantsNews },
    { text: texts['accept-product-offers'], value: wantsOffers, change: setWantsOffers },
  ];

  return (
    <Dialog visible onDismiss={close} style={{ maxHeight: '88%' }}>
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <View style={{ alignItems: 'center', marginBottom: 10 }}>
          <Icon source="file-sign" size={64} color={Colors.governorBay} />
        </View>
        <Text style={{ fontSize: 18, fontWeight: '700', textAlign: 'center', marginBottom: 10 }}>
          {texts.welcome}
        </Text>
        <Text style={{ textAlign: 'center', marginBottom: 15 }}>
          {texts['by-clicking']}
          {link(texts['terms-of-service'])} & {link(texts['privacy-policy'])}
        </Text>
        {rows.map(({ text, value, change }) => (
          <View key={text} style={{ flexDirection: 'row', alignItems: 'center' }}>
            <CustomCheckbox value={value} label={text} onPress={() => change(!value)} />
            <Text aria-hidden onPress={() => change(!value)} style={{ flex: 1, fontSize: 14 }}>
              {text}
            </Text>
          </View>
        ))}
        <PrimaryButton title="Continue" color={Colors.governorBay} isLoading={isBusy} onPress={submit} />
      </ScrollView>
      {/* In view wherever the terms have been scrolled to. */}
      {!!shownError && (
        <Text
          accessibilityLiveRegion="assertive"
          style={{
            marginHorizontal: 20,
            marginBottom: 20,
            padding: 10,
            borderRadius: 5,
            color: 'white',
            backgroundColor: Colors.error,
          }}
        >
          {shownError}
        </Text>
      )}
    </Dialog>
  );
}
