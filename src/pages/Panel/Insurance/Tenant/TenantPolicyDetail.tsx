import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { IconBtn } from '#/components/buttons/IconBtn';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { CardColumn } from '#/components/cards/CardColumn';
import { CardData } from '#/components/cards/CardData';
import { cardStyles } from '#/components/cards/cardStyles';
import { GenericCard } from '#/components/cards/GenericCard';
import { Separator } from '#/components/labels/Separator';
import { Tag } from '#/components/labels/Tag';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { CoverageInformationModal } from '#/components/richText/CoverageInformationModal';
import { HtmlRenderer } from '#/components/richText/HtmlRenderer';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayjs, dayOf } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useNow } from '#/frame/useNow';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { openInBrowser, openWhenKnown } from '#/platform/links';
import { InsuranceLogo } from '../InsuranceLogo';
import { InsurancePicture } from '../InsurancePicture';
import { policyTypeText } from '../InsurancePolicy';
import { InsuranceService } from '../InsuranceService';
import { PolicySummaryCard } from '../PolicySummaryCard';
import type { TenantPolicyJson } from '../TenantInsurance';
import { LinkedPolicyModel, TenantInsuranceModel } from '../TenantInsurance';
import { purchaseOf } from './policyAge';

type Props = { route: { params: { id: number | string; isFromDeepLink?: boolean } } };
type Explanation = { title: string; content?: string };

const grey = { color: Colors.label };

/** One policy of the tenant. */
export default function TenantPolicyDetail({ route: { params } }: Props) {
  const service = new DataService(params.isFromDeepLink ? LinkedPolicyModel : TenantInsuranceModel);
  const record = useRecord<TenantPolicyJson>(service, params.id);
  const { submit } = useSubmit();
  const [explanation, setExplanation] = useState<Explanation | null>(null);
  const minute = useNow(() => dayjs().startOf('minute').valueOf());
  const { data: policy } = record;
  if (!policy) return <NotLoaded {...record} />;

  const texts = strings.insurancePolicy;
  const purchase = purchaseOf(policy, minute);
  const explain = (title: string, ask: typeof InsuranceService.getCoverageInformation) =>
    submit(ask, { onDone: (reply) => setExplanation({ title, content: reply?.data?.content }) });
  const openDocument = () =>
    submit(() => openWhenKnown(async () => (await InsuranceService.getDocumentLink(policy.id)).redirectUrl));
  const logo = (logoName?: string | null): ReactNode => (
    <InsuranceLogo logoName={logoName} insuranceCarrierName={policy.insuranceCarrierName} />
  );
  const names = policy.additionalInsuredNames ?? [];

  return (
    <>
      <CoverageInformationModal
        visible={!!explanation}
        modalTitle={explanation?.title}
        modalContent={explanation?.content}
        close={() => setExplanation(null)}
      />
      <CardColumn>
        {purchase?.isNew && (
          <View
            style={[
              cardStyles.container,
              { alignItems: 'center', gap: 8, padding: 20, backgroundColor: Colors.mountainMeadowOne },
            ]}
          >
            <Text style={{ fontSize: 20, fontWeight: '700', textAlign: 'center', color: 'white' }}>
              {texts.yourPolicyPurchased}
            </Text>
            <Icon source="shield-check-outline" size={64} color="white" />
            <Text style={{ fontSize: 20, color: 'white' }}>{texts.thankYou}</Text>
          </View>
        )}
        <View style={cardStyles.container}>
          <PolicySummaryCard policy={policy} />
        </View>
        <GenericCard title={texts.policyDetails}>
          <CardData
            data={[
              { key: texts.nameOfInsured, value: policy.policyHolderName },
              {
                key: texts.policyType,
                viewValue: <Tag text={policyTypeText(policy.policyType)} tagColor="green" />,
              },
              { key: texts.policyId, value: policy.policyNumber },
              ...(purchase
                ? [
                    {
                      key: policy.isVerified ? texts.declarationOfInsurance : texts.policyDocument,
                      viewValue: purchase.hasDocuments ? (
                        <Text
                          role="link"
                          onPress={openDocument}
                          style={{
                            ...cardStyles.value,
                            color: Colors.ceruleanBlue,
                            textDecorationLine: 'underline',
                          }}
                        >
                          {strings.common.view}
                        </Text>
                      ) : (
                        <Text style={{ ...cardStyles.value, color: Colors.ceruleanBlue }}>
                          {texts.generatingDocuments}
                        </Text>
                      ),
                    },
                  ]
                : []),
              {
                key: texts.policyStartDate,
                value: toDateDisplayFormat(dayOf(policy.startDate), 'LL') || 'N/A',
              },
              ...(policy.numberOfDocuments
                ? [{ key: texts.numberOfDocuments, value: policy.numberOfDocuments }]
                : []),
            ]}
          />
        </GenericCard>
        <GenericCard title={texts.coveredWith}>
          {logo(policy.insuranceCarrierLogo)}
          {!!policy.insurancePolicyQuestion && (
            <>
              <HtmlRenderer
                html={policy.insurancePolicyQuestion}
                baseFontStyle={grey}
                onLinkPress={() =>
                  explain(strings.insurance.coverageInfo, InsuranceService.getCoverageInformation)
                }
              />
              <Separator styles={{ marginVertical: 10 }} />
              {logo(policy.insuranceBrokerLogo)}
              <HtmlRenderer html={policy.insuranceCompanyContactInfo} baseFontStyle={grey} />
            </>
          )}
        </GenericCard>
        {names.length > 0 && (
          <GenericCard title={texts.additionalInsured}>
            {names.map((name) => (
              <Text key={name}>{name}</Text>
            ))}
            <Text style={{ ...grey, marginTop: 8 }}>{texts.additionalInsuredChange}</Text>
          </GenericCard>
        )}
        {!!policy.interestedPartyName && (
          <GenericCard
            title={texts.interestedParty}
            rightBtn={
              <IconBtn
                icon="information-outline"
                label={texts.interestedParty}
                onPress={() => explain(texts.interestedParty, InsuranceService.getInterestedPartyDescription)}
              />
            }
          >
            <Text style={grey}>{policy.interestedPartyName}</Text>
            <Text style={grey}>{policy.interestedPartyDetailAddress}</Text>
          </GenericCard>
        )}
        {policy.isCommercialUnit === false && policy.needToShowOnlineInsuranceContents && (
          <View
            style={[cardStyles.container, { gap: 10, padding: 20, backgroundColor: Colors.patternsBlue }]}
          >
            <InsurancePicture />
            <Text style={{ fontSize: 18, fontWeight: '700' }}>{strings.insurance['looking-to-saving']}</Text>
            <HtmlRenderer html={policy.insuranceCompanyDescription} baseFontStyle={grey} />
            <PrimaryButton
              title={strings.insurance['get-a-free-quote']}
              onPress={() => openInBrowser(policy.insuranceDirectQuoteUrl)}
            />
          </View>
        )}
      </CardColumn>
    </>
  );
}
