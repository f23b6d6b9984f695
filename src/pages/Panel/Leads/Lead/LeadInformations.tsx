import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { Card } from '#/components/cards/Card';
import { CardColumn } from '#/components/cards/CardColumn';
import { cardStyles } from '#/components/cards/cardStyles';
import { GroupCard } from '#/components/cards/GroupCard';
import { editNote } from '#/components/documents/noteSources';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PickerAndroid } from '#/components/pickOne/PickerAndroid';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { Unit } from '#/pages/Panel/Property/Unit';
import type { LeadJson, LeadPermissions } from '../Lead';
import { Lead } from '../Lead';
import { LeadService } from '../LeadService';
import { leadContacts, leads } from '../leadSlices';

/** One older lead: who asked what about which unit, and how far the team is with it. */
export default function LeadInformations({ route }: { route: { params: { id: number } } }) {
  const { id } = route.params;
  const dispatch = useDispatch();
  const service = new DataService(Lead);
  const record = useRecord<LeadJson, LeadPermissions>(service, id);
  const { submit } = useSubmit();
  const [isChoosing, setIsChoosing] = useState(false);
  const lead = record.data;
  if (!lead) return <NotLoaded {...record} />;

  function changeStatus(chosen: string) {
    const status = chosen === 'New' ? 'Open' : chosen;
    const follow = () => {
      dispatch(leads.actions.reload());
      dispatch(leadContacts.actions.reload());
    };
    submit(() => LeadService.updateStatus(lead!, status), {
      success: strings.leads.row.statusUpdated,
      onDone: follow,
      onQueued: follow,
    });
  }

  const { generalInfo, messageCard, statusCard, notesCard } = strings.leadDetail.informations;
  const { spaceDetails } = strings.leadDetail;
  const canEdit = !!record.permissions?.canUpdateLead;
  const submitted = toDateDisplayFormat(lead.dateSubmitted);
  return (
    <>
      <CardColumn>
        <Card title={generalInfo.cardTitle} data={Lead.generalInfoCard(lead)} />
        {!!lead.notes && (
          <Card
            title={messageCard.title}
            data={[
              ...(submitted ? [KeyValueCard.state(submitted, null)] : []),
              // Whole, however long: it stands nowhere else.
              { render: () => <Text style={cardStyles.value}>{lead.notes}</Text> },
            ]}
          />
        )}
        <Card
          showContent
          title={statusCard.title}
          moreIcon="pencil"
          onMoreClick={canEdit ? () => setIsChoosing(true) : undefined}
          data={lead.status ? [KeyValueCard.state('', Lead.statusText(lead.status))] : []}
        />
        <Card
          title={notesCard.title}
          moreIcon="pencil"
          onMoreClick={canEdit ? () => editNote('LEAD', id) : undefined}
          data={[KeyValueCard.state(notesCard.hidden, null)]}
          text={lead.comments}
        />
        <Card title={spaceDetails.title} data={Lead.spaceDetailsCard(lead)} />
        <GroupCard
          title={spaceDetails.amenitiesCardTitle}
          data={Unit.amnetiesAndUtilitiesCard(lead.unitAmenities)}
        />
      </CardColumn>
      <PickerAndroid
        mode="options"
        visible={isChoosing}
        title={strings.leads.row.status}
        options={Lead.statusOptions(lead)}
        selectedValue={lead.status === 'Open' ? 'New' : lead.status}
        onValueChange={changeStatus}
        onDismiss={() => setIsChoosing(false)}
      />
    </>
  );
}
