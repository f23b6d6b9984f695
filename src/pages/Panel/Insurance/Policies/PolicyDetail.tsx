import { useDispatch, useSelector } from 'react-redux';
import { useTap } from '#/components/buttons/useTap';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import type { CardRow } from '#/components/cards/CardData';
import { cardStyles } from '#/components/cards/cardStyles';
import { NotesCard } from '#/components/documents/NotesCard';
import { AlertLabel } from '#/components/labels/AlertLabel';
import { Tag } from '#/components/labels/Tag';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { DocumentItem } from '#/components/media/DocumentItem';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { dayOf } from '#/core/dates';
import { toCurrencyWithDollar, toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { documentsActions } from '#/frame/documents';
import { globalSelectors } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { hasPage } from '#/frame/navigationRef';
import { useRecord } from '#/frame/useRecord';
import { Tenant } from '#/pages/Panel/Lease/Tenant';
import { Unit } from '#/pages/Panel/Property/Unit';
import { InsuranceLogo } from '../InsuranceLogo';
import type { PolicyJson, PolicyPermissions } from '../InsurancePolicy';
import { EmployeeInsurancePolicyModel, policyTypeText } from '../InsurancePolicy';
import { InsuranceStatus } from './InsuranceStatus';
import { InsuranceSubStatusTag, VerificationTag, YesNoTag } from './PolicyTags';

/** One policy, as the company sees it. */
export default function PolicyDetail({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const loader = useLoader();
  const isConnected = useSelector(globalSelectors.isConnected);
  const record = useRecord<PolicyJson, PolicyPermissions>(new DataService(EmployeeInsurancePolicyModel), id);
  const edit = useTap(() => NavigationManager.panel.push('EditPolicy', { id }));
  const open = useTap((service: DataService, place: { id: number; name?: string | null }) =>
    service.navigateToDetails(place, isConnected),
  );
  const { data: policy, permissions } = record;
  if (!policy) return <NotLoaded {...record} />;

  const labels = strings.insurancePolicyList;
  const { unitId, unitName, tenantId, tenantName, endDate, document, documents = [] } = policy;
  const link = (text: string | null | undefined, page: string, onPress: () => void) => (
    <Text
      role="link"
      onPress={hasPage(page) ? onPress : undefined}
      style={[cardStyles.value, hasPage(page) && { color: Colors.ceruleanBlue }]}
    >
      {text}
    </Text>
  );
  const day = (date?: string | null) => toDateDisplayFormat(dayOf(date), 'LL');

  const rows: (CardRow | false | undefined)[] = [
    { key: labels.status, viewValue: <InsuranceStatus status={policy.status} /> },
    policy.subStatus !== 'None' && {
      key: labels.subStatus,
      viewValue: <InsuranceSubStatusTag subStatus={policy.subStatus} />,
    },
    { key: labels.policyType, viewValue: <Tag text={policyTypeText(policy.policyType)} tagColor="green" /> },
    { key: labels.policyNumber, value: policy.policyNumber },
    {
      key: labels.insuranceCompany,
      viewValue: (
        <InsuranceLogo
          logoName={policy.insuranceCarrierLogo}
          insuranceCarrierName={policy.insuranceCarrierName}
        />
      ),
    },
    { key: labels.buildingName, value: policy.buildingName },
    {
      key: labels.unitName,
      viewValue: link(unitName, 'UnitsDetails', () =>
        open(new DataService(Unit(), loader), { id: unitId!, name: unitName }),
      ),
    },
    {
      key: labels.tenantName,
      viewValue: link(tenantName, 'TenantsDetails', () =>
        open(new DataService(Tenant, loader), { id: tenantId!, name: tenantName }),
      ),
    },
    !!policy.coverageLiability && {
      key: labels.liabilityCoverage,
      value: toCurrencyWithDollar(policy.coverageLiability),
    },
    { key: labels.startDate, value: day(policy.startDate) },
    !!endDate && { key: labels.endDate, value: day(endDate) },
    !!document?.url && {
      key: strings.insurancePolicy.policyApplication,
      viewValue: (
        <Text
          role="link"
          onPress={() => dispatch(documentsActions.downloadPdf(document.url!))}
          style={[cardStyles.value, { color: Colors.ceruleanBlue, textDecorationLine: 'underline' }]}
        >
          {strings.card.download}
        </Text>
      ),
    },
    { key: labels.isVerified, viewValue: <YesNoTag isYes={policy.isVerified} /> },
    {
      key: labels.manualVerificationStatus,
      viewValue: <VerificationTag status={policy.manualVerificationStatus} />,
    },
    policy.isCreatedManually &&
      !policy.isVerified && {
        render: () =>
          documents?.length ? (
            documents.map((one, index) => (
              <DocumentItem
                key={one.id}
                isShort
                isTitleRegular
                isLast={index === documents.length - 1}
                document={one}
                enableDownload={isConnected}
                callBackHandler={() => dispatch(documentsActions.openFile(one, loader))}
              />
            ))
          ) : (
            <Text style={{ color: Colors.label }}>{labels.noDocUploaded}</Text>
          ),
      },
    !!policy.isConvertedFromVerifiedPolicy && {
      render: () => <AlertLabel text={labels['old-brokerLink-online-policy-message']} />,
    },
  ];

  return (
    <CardColumn>
      <Card
        title={strings.leadDetail.informations.generalInfo.cardTitle}
        moreIcon="pencil"
        onMoreClick={permissions?.canEditInsurancePolicyDetail ? edit : undefined}
        data={rows.filter((row) => !!row)}
      />
      <NotesCard canEdit sourceType="POLICY" sourceId={id} title={labels.interNotes} text={policy.notes} />
    </CardColumn>
  );
}
