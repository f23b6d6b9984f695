import { Fragment } from 'react';
import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { GenericCard } from '#/components/cards/GenericCard';
import { Separator } from '#/components/labels/Separator';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useContactList } from '#/pages/Panel/Leads/useContactList';
import type { ApplicationRow } from '../Application';
import { ApplicationStageTag } from '../ApplicationStageTag';
import { NothingYet } from './NothingYet';

const between = { flexDirection: 'row', justifyContent: 'space-between', gap: 10 } as const;

/** What a lead contact has applied for, and how far that is. */
export function ApplicationsCard({ leadContactId }: { leadContactId: number }) {
  const reloadCount = useSelector(({ panel }: RootState) => panel.application.reloadCount);
  const { list, ...record } = useContactList<ApplicationRow>(
    'rentalApplications',
    leadContactId,
    reloadCount,
  );
  const texts = strings.inquiryDetail.information;
  return (
    <GenericCard title={texts.applicationStatus}>
      {!list && <NotLoaded {...record} />}
      {list?.length === 0 && (
        <NothingYet icon="file-document-outline" text={texts['no-applications-linked-to-inquiry']} />
      )}
      {list?.map((application, index) => (
        <Fragment key={application.rentalApplicationNumber}>
          {index > 0 && <Separator styles={{ marginVertical: 10 }} />}
          <View style={between}>
            <Text style={{ flex: 1, fontWeight: '600' }}>{application.rentalApplicationNumber}</Text>
            <Text style={{ fontWeight: '600' }}>{toDateDisplayFormat(application.createdDate, 'll')}</Text>
          </View>
          <View style={[between, { alignItems: 'center', marginTop: 4 }]}>
            <View style={{ flexShrink: 1 }}>
              <ApplicationStageTag {...application} />
            </View>
            <View style={{ flexDirection: 'row', alignItems: 'center', gap: 4 }}>
              <Icon source="account" size={16} color={Colors.label} />
              <Text style={{ color: Colors.label }}>{application.numberOfApplicants}</Text>
            </View>
          </View>
        </Fragment>
      ))}
    </GenericCard>
  );
}
