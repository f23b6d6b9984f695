import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { AuthFastImage } from '#/components/media/AuthFastImage';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { formatPhoneNumber } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { LeadContactSummary } from '../LeadContact';
import { SummaryCard } from '../SummaryCard';

type Props = {
  detailSummary: LeadContactSummary;
  navigateToDetails: () => void;
  /** Of a call or text that is linked to this lead contact. */
  unlinkLead?: () => void;
};

/** Who a lead contact is and how to reach it. */
export function LeadContactInfoCard({ detailSummary: lead, navigateToDetails, unlinkLead }: Props) {
  const { Unknown, Name, email, Work, viewDetails } = strings.common;
  const [mobile, home, work] = [lead.mobilePhoneNumber, lead.homePhoneNumber, lead.workPhoneNumber].map(
    (phone) => formatPhoneNumber(phone || Unknown),
  );
  const portrait = lead.portraitStorageItem?.previewUrl;
  return (
    <SummaryCard
      title={strings.inquiryDetail.leadContact.leadContactInfo}
      picture={
        portrait ? (
          <AuthFastImage source={{ uri: portrait }} style={{ width: 60, height: 60, borderRadius: 30 }} />
        ) : (
          <Icon source="account-circle" size={60} color={Colors.MONO_3} />
        )
      }
      action={viewDetails}
      onAction={navigateToDetails}
    >
      <KeyValueRow title={Name} value={[lead.firstName, lead.lastName].filter(Boolean).join(' ')} />
      <KeyValueRow title={email} value={lead.primaryEmail || Unknown} isEmail={!!lead.primaryEmail} />
      <KeyValueRow title={strings.common['Mobile/Home']} value={`${mobile} / ${home}`} />
      <KeyValueRow title={Work} value={work} />
      {unlinkLead && (
        <View style={{ alignItems: 'center', marginTop: 5 }}>
          <DialogButton onPress={unlinkLead}>
            <Text style={{ color: Colors.error }}>{strings.callsAndTextsLogs.linkLead.unLink}</Text>
          </DialogButton>
        </View>
      )}
    </SummaryCard>
  );
}
