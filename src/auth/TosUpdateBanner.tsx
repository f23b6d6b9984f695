import { useEffect, useRef } from 'react';
import { Banner } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import type { ConsentDocument } from '#/auth/consents';
import { toConsentRecord } from '#/auth/consents';
import { openPrivacyPage } from '#/auth/openPrivacyPage';
import { UserService } from '#/auth/UserService';
import { userActions, userSelectors } from '#/auth/userSlice';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { useLoader } from '#/frame/loader';

const kinds = ['TermsOfService', 'RefundPolicy', 'PrivacyPolicy'];

/** Tells of new terms, as long as the user has agreed to older ones only. */
export function TosUpdateBanner() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { profile } = useSelector(userSelectors.getCurrent);
  const documents = useRef(new Map<string, ConsentDocument>());
  const language = profile?.language ?? 'en';
  const expired: any[] = (profile?.userConsents ?? []).filter(
    ({ eventType, expirationTime }) =>
      kinds.includes(eventType) && expirationTime && Date.parse(expirationTime) < Date.now(),
  );

  useEffect(() => {
    for (const consent of expired) {
      if (documents.current.has(consent.eventType)) continue;
      UserService.queryGenericTOS(consent.eventType)
        .then((document) => {
          if (!document) return;
          documents.current.set(consent.eventType, document);
          if (consent.consentType !== 2)
            return UserService.addCustomConsent(
              toConsentRecord(document, language, 2, 'show on mobile', consent),
            );
        })
        .catch(() => {});
    }
  }, [expired.map(({ eventType }) => eventType).join()]);

  const agree = () => {
    const records = expired.flatMap((consent) => {
      // The fetched document is the newer one; the consent itself names the one agreed to before.
      const document =
        documents.current.get(consent.eventType) ??
        (consent.documentType === consent.eventType ? consent : undefined);
      return document ? [toConsentRecord(document, language, 0, 'Accept from mobile', consent)] : [];
    });
    if (records.length) dispatch(userActions.addCustomConsent({ needUpdateConsents: records, loader }));
  };

  return (
    <Banner
      visible={expired.length > 0}
      actions={[{ label: strings.tos['i-agree'], onPress: agree }]}
      style={{ margin: 10 }}
    >
      <Text>
        {`${strings.tos['tos-have-been-updated']}  `}
        <Text role="link" onPress={() => openPrivacyPage(language)} style={{ color: Colors.governorBay }}>
          {strings.tos['view-updated']}
        </Text>
      </Text>
    </Banner>
  );
}
