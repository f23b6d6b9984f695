import { View } from 'react-native';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ProgressLine } from '#/components/cards/ProgressLine';
import { StatusTag } from '#/components/labels/StatusTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import type { ApplicationRow } from '../Application';
import { ApplicationStageTag } from '../ApplicationStageTag';

export function ApplicationListItem({ item: application, isUnavailable }: ListRowProps<ApplicationRow>) {
  const { units, buildings, leaseStatus, digitalSigningDocumentStatus: documentStatus } = application;
  const texts = strings.application.application;
  const percent = Math.round(application.completeness * 100);
  const counts = [
    [texts.coApplicants, application.numberOfApplicants],
    [texts.occupants, application.numberOfOccupants],
    [texts.guarantors, application.numberOfGuarantors],
  ] as const;
  const status = (text?: string | null) => (text ? { viewValue: <StatusTag text={text} /> } : { value: '-' });
  return (
    <ListItem
      isCard
      isUnavailable={isUnavailable}
      title={application.primaryApplicantName}
      rightItem={<ApplicationStageTag {...application} />}
      rows={
        <>
          <FactLine>
            <KeyValueRow value={[...units, ...buildings].join(', ')} />
            <View style={{ width: 130, marginLeft: 'auto' }}>
              <ProgressLine percent={percent} text={`${percent}%`} />
            </View>
          </FactLine>
          {counts.map(([label, count]) => (
            <KeyValueRow key={label} title={label} value={count} />
          ))}
          <KeyValueRow
            title={texts.desiredMoveInDate}
            value={toDateDisplayFormat(application.desiredMoveInDate)}
          />
          <FactLine>
            <KeyValueRow title={texts.leaseStatus} {...status(leaseStatus)} />
            <KeyValueRow isPlain title={texts.createdBy} value={application.createdBy} />
            <KeyValueRow title={texts.documentStatus} {...status(documentStatus)} />
          </FactLine>
        </>
      }
    />
  );
}
