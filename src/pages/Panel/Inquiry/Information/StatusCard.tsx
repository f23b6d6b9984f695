import { TouchableOpacity } from 'react-native';
import { GenericCard } from '#/components/cards/GenericCard';
import { Separator } from '#/components/labels/Separator';
import { TextLabel } from '#/components/labels/TextLabel';
import { Select } from '#/components/pickOne/Select';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { NavigationManager } from '#/frame/NavigationManager';
import type { Form } from '#/frame/useForm';
import { TeamMembersField } from '#/pages/Panel/Leads/TeamMembersField';
import type { InquiryJson } from '../Inquiry';
import { findSubStatus, getInquirySubStatus, tellingName } from '../Inquiry';
import { InquirySource } from './InquirySource';

const statuses = ['Open', 'Closed'];

type Props = { inquiry: InquiryJson; form: Form<Partial<InquiryJson>>; canEditStatus: boolean };

/** Where an inquiry stands, where it came from and who of the team looks after it. */
export function StatusCard({ inquiry, form, canEditStatus }: Props) {
  const { inquiryStatus = '', inquirySubStatus } = form.values;
  const texts = strings.inquiryDetail;
  const optionsOf = (status: string) => getInquirySubStatus(inquiry.inquirySubStatusOptions, status);
  const options = optionsOf(inquiryStatus);

  function chooseStatus(status: string) {
    if (status === inquiryStatus) return;
    form.change({ inquiryStatus: status, inquirySubStatus: optionsOf(status)?.[0]?.name ?? null });
  }

  return (
    <GenericCard
      title={texts.information.statusCard.title}
      rightBtn={
        !!inquiry.histories?.length && (
          <TouchableOpacity
            accessibilityRole="link"
            hitSlop={12}
            onPress={() => NavigationManager.panel.push('InquiryHistory', { histories: inquiry.histories })}
          >
            <Text style={{ color: Colors.governorBay }}>{texts.viewHistory}</Text>
          </TouchableOpacity>
        )
      }
    >
      <TextLabel title={texts.status} />
      <SegmentedControlTabWithIcon
        useTranslation
        values={statuses}
        selectedIndex={statuses.indexOf(inquiryStatus)}
        onTabPress={(index) => chooseStatus(statuses[index])}
        disabled={!canEditStatus}
        containerStyle={{ marginBottom: 10 }}
      />
      {!!options && (
        <>
          <TextLabel title={texts.subStatus} />
          <Select
            title={texts.subStatus}
            autoSelect={false}
            marginTop={0}
            options={options}
            value={findSubStatus(options, inquirySubStatus)?.value}
            onValueChange={(chosen) => {
              const option = options.find(({ value }) => value === chosen);
              form.change({ inquirySubStatus: option && tellingName(options, option) });
            }}
          />
        </>
      )}
      <Separator />
      <InquirySource inquiry={inquiry} />
      <Separator />
      <TeamMembersField
        title={texts.information.teamMembersInvolved}
        leadContactId={inquiry.leadContactId}
        others={inquiry.leadContactAssignedTeamMembers}
        canSelectAll
        {...form.field('leadContactAssignedTeamMembers')}
      />
    </GenericCard>
  );
}
