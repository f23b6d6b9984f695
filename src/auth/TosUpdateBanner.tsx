import { useEffect, useRef } from 'react';
import { Banner } from 'react-native-paper';
import { useDispatch, useSelector } from 'react-redux';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs } from '#/core/dates';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { useNow } from '#/frame/useNow';
import { userSelectors } from '#/frame/user';
import { errorMessage } from '#/network/errors';
import type { ConsentDocument } from './consents';
import { toConsentRecord } from './consents';
import { openPrivacyPage } from './openPrivacyPage';
import { UserService } from './UserService';
import { userActions } from './userActions';

const kinds = ['TermsOfService', 'RefundPolicy', 'PrivacyPolicy'];

/** Tells of new terms, as long as the user has agreed to older ones only. */
export function TosUpdateBanner() {
  const dispatch = useDispatch();
  const loader = useLoader();
  const { profile } = useSelector(userSelectors.getCurrent);
  const minute = useNow(() => dayjs().startOf('minute').valueOf());
  /** What the server answered for each kind; a failed request is made again when the user agrees. */
  const documents = useRef(new Map<string, ConsentDocument>());
  const language = profile?.language ?? 'en';
  const expired: any[] = (profile?.userConsents ?? []).filter(
    ({ eventType, expirationTime }) =>
      kinds.includes(eventType) && expirationTime && Date.parse(expirationTime) < minute,
  );

  const findDocument = async (eventType: string) => {
    const document = documents.current.get(eventType) ?? (await UserService.queryGenericTOS(eventType));
    if (document) documents.current.set(eventType, document);
    return document;
  };

  useEffect(() => {
    for (const consent of expired) {
      findDocument(consent.eventType)
        .then((document) => {
          if (document && consent.consentType !== 2)
            return UserService.addCustomConsent(
              toConsentRecord(document, language, 2, 'show on mobile', consent),
            );
        })
        .catch(() => {});
    }
  }, [expired.map(({ eventType }) => eventType).join()]);

  const agree = async () => {
    loader.start(250);
    try {
      const records = await Promise.all(
        expired.map(async (consent) => {
          const own = consent.documentType === consent.eventType && consent;
          const document = (await findDocument(consent.eventType)) ?? own;
          return document && toConsentRecord(document, language, 0, 'Accept from mobile', consent);
        }),
      );
      const needUpdateConsents = records.filter((record) => !!record);
      dispatch(userActions.addCustomConsent({ needUpdateConsents, loader }));
    } catch (error) {
      loader.setStatus(STATUS.ERROR, 0, errorMessage(error));
    }
  };

  if (!expired.length) return null;
  return (
    <Banner visible actions={[{ label: strings.tos['i-agree'], onPress: agree }]} style={{ margin: 10 }}>
      <Text>
        {`${strings.tos['tos-have-been-updated']}  `}
        <Text role="link" onPress={() => openPrivacyPage(language)} style={{ color: Colors.governorBay }}>
          {strings.tos['view-updated']}
        </Text>
      </Text>
    </Banner>
  );
}
