import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { Separator } from '#/components/theme/Separator';
import { numberToHhMm } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { ProjectRow } from '../Project';
import { Figure } from './Figure';

type Props = { project: ProjectRow; isUnavailable?: boolean; onOpen?: () => void };

export function ProjectCard({ project, isUnavailable, onOpen }: Props) {
  const isManager = useSelector(({ global }: RootState) => global.setIsManagerInAtLeastOneProject);
  const texts = strings.teamTime.project.row;
  const { timeTrackingProjectType: type, timeTrackingProjectHourlyRateMode: mode } = project;
  return (
    <ListItem
      isCard
      title={project.projectName}
      isUnavailable={isUnavailable}
      callBackHandler={onOpen}
      rows={
        <>
          <KeyValueRow
            title={texts.timeTrackingProjectType}
            value={getText(`teamTime.project.projectTypes.${type}`)}
          />
          <KeyValueRow title={texts.rateType} value={getText(`teamTime.project.projectRateTypes.${mode}`)} />
        </>
      }
      bottomItem={
        <>
          <Separator />
          <View style={{ flexDirection: 'row' }}>
            <Figure
              title={texts.workedHours}
              value={numberToHhMm((project.totalWorkedTimeInHours ?? 0) * 60)}
            />
            {isManager && (
              <Figure
                title={texts.unbilledHours}
                value={numberToHhMm(project.totalUnBilledWorkedTimeInMinutes ?? 0)}
              />
            )}
          </View>
        </>
      }
    />
  );
}
