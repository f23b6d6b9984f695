import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { FactLine } from '#/components/cards/Fact';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { ListItem } from '#/components/lists/ListItem';
import { numberToHhMm } from '#/core/formats';
import { getText, strings } from '#/core/texts/strings';
import type { ProjectRow } from '../Project';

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
            isPlain
            title={texts.timeTrackingProjectType}
            value={getText(`teamTime.project.projectTypes.${type}`)}
          />
          <KeyValueRow
            isPlain={mode !== 'None'}
            title={texts.rateType}
            value={getText(`teamTime.project.projectRateTypes.${mode}`)}
          />
          <FactLine wraps>
            <KeyValueRow
              title={texts.workedHours}
              value={numberToHhMm((project.totalWorkedTimeInHours ?? 0) * 60)}
            />
            {isManager && (
              <KeyValueRow
                isAmount
                title={texts.unbilledHours}
                value={numberToHhMm(project.totalUnBilledWorkedTimeInMinutes ?? 0)}
              />
            )}
          </FactLine>
        </>
      }
    />
  );
}
