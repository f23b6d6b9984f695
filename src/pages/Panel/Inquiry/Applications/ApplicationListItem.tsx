import { View } from 'react-native';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ProgressLine } from '#/components/cards/ProgressLine';
import { StatusTag } from '#/components/cards/StatusTag';
import { ListItem } from '#/components/lists/ListItem';
import type { ListRowProps } from '#/components/lists/SearchList';
import { Colors } from '#/components/theme/Colors';
import { Separator } from '#/components/theme/Separator';
import { Text } from '#/components/theme/Text';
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
      rows={
        <>
          <Text style={{ marginBottom: 6 }}>{[...units, ...buildings].join(', ')}</Text>
          <ApplicationStageTag {...application} />
          <ProgressLine percent={percent} text={`${percent}%`} />
          <Separator />
          <View style={{ flexDirection: 'row', gap: 10, paddingVertical: 8 }}>
            {counts.map(([label, count]) => (
              <View key={label} style={{ flex: 1 }}>
                <Text numberOfLines={1} style={{ color: Colors.label }}>
                  {label}
                </Text>
                <Text style={{ color: Colors.gunPowder }}>{count}</Text>
              </View>
            ))}
          </View>
          <KeyValueRow
            title={texts.desiredMoveInDate}
            value={toDateDisplayFormat(application.desiredMoveInDate)}
          />
          <KeyValueRow title={texts.leaseStatus} {...status(leaseStatus)} />
          <KeyValueRow title={texts.createdBy} value={application.createdBy} />
          <KeyValueRow title={texts.documentStatus} {...status(documentStatus)} />
        </>
      }
    />
  );
}
