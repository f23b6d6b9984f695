import { uniqBy } from 'es-toolkit';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import type { SelectOption } from '#/components/pickOne/SelectOption';
import { constants } from '#/core/constants';
import { strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import type { TimeEntryDetail } from '../TimeEntry';
import { TimeEntryService } from '../TimeEntryService';
import type { EntryValues } from './entryForm';

type Option = SelectOption<number>;

const option = (value?: number | null, name?: string | null): Option[] =>
  value ? [{ value, name: name ?? '' }] : [];
const merge = (...lists: (Option[] | undefined)[]) =>
  uniqBy(
    lists.flatMap((list) => list ?? []),
    ({ value }) => value,
  );

/** The choice, if it is on offer. Where nothing was chosen an only one is, once the list is there. */
function choose(options: Option[], value: number | null, isThere: boolean) {
  if (value) return options.some((one) => one.value === value) ? value : null;
  return isThere && options.length === 1 ? options[0]!.value : null;
}

/** The former answer stays until the next one is there, so that no choice disappears meanwhile. */
function useNewest<Answer>(answer: Answer | undefined) {
  const [newest, setNewest] = useState(answer);
  if (answer && answer !== newest) setNewest(answer);
  return answer ?? newest;
}

/**
 * What the form offers, each list on its own, and what of the user's choices holds: a project or task that the
 * chosen employee isn't offered, or not in the chosen building, falls away. What was saved keeps its name, whatever
 * the lists say.
 */
export function useEntryChoices(chosen: EntryValues, entry: TimeEntryDetail | null, withEmployees: boolean) {
  const { employeeId, buildingId, ticket } = chosen;
  const saved = entry?.employeeId === employeeId ? entry : null;

  const employees = useAnswer(TimeEntryService.fetchEmployees, { about: withEmployees ? '' : null });
  const projects = useAnswer(() => TimeEntryService.fetchProjects(employeeId!, buildingId), {
    about: employeeId && `${employeeId} ${buildingId}`,
  });
  const projectOptions = merge(
    useNewest(projects.answer)?.map((one) => ({ value: one.timeTrackingProjectId, name: one.projectName })),
    (saved?.buildingId ?? null) === buildingId
      ? option(saved?.timeTrackingProjectId, saved?.projectName)
      : [],
  );
  const projectId = choose(projectOptions, chosen.projectId, !!projects.answer);

  const tasks = useAnswer(() => TimeEntryService.fetchTasks(employeeId!, projectId!), {
    about: employeeId && projectId && `${employeeId} ${projectId}`,
    reloadOn: useSelector(({ panel }: RootState) => panel.timeEntry.reloadCount),
  });
  const taskList = useNewest(tasks.answer)?.list;
  const hasSavedTask = saved?.timeTrackingProjectId === projectId;
  const taskOptions = merge(
    taskList?.map((one) => ({ value: one.taskId, name: one.taskName })),
    hasSavedTask ? option(saved?.timeTrackingTaskId, saved?.taskName) : [],
  );
  const taskId = projectId && choose(taskOptions, chosen.taskId, !!tasks.answer);
  const task = taskList?.find((one) => one.taskId === taskId);

  const buildings = useAnswer(() => TimeEntryService.fetchBuildings(employeeId!, projectId), {
    about: employeeId && `${employeeId} ${projectId}`,
  });
  const units = useAnswer(() => TimeEntryService.fetchUnits(buildingId!), { about: buildingId });

  // What shows is what is sent. New work on a task without a type is billed to the owner.
  const defaultType = entry ? null : constants.BillableTypes.OWNER;
  const billableType = taskId && (chosen.billableType || task?.billableType || defaultType);
  return {
    values: { ...chosen, projectId, taskId, billableType: billableType || null },
    /** Why there is nothing to choose from. */
    error: !projects.answer ? projects.error : projectOptions.length ? null : strings.errors.noDataAvailable,
    task,
    canCreateTask: !!tasks.answer?.permissions?.canCreateTimeTrackingTask,
    reloadTasks: tasks.reload,
    hasOtherTimer: !!employees.answer?.find((one) => one.employeeId === employeeId)?.hasOngoingTimer,
    options: {
      employees: merge(
        employees.answer?.map((one) => ({
          value: one.employeeId,
          name: one.employeeName,
          hasSuffix: one.hasOngoingTimer,
        })),
        option(entry?.employeeId, entry?.employeeName),
      ),
      projects: projectOptions,
      tasks: taskOptions,
      buildings: merge(
        buildings.answer?.map((one) => ({ value: one.buildingId, name: one.buildingName })),
        option(entry?.buildingId, entry?.buildingName),
        option(ticket?.locationBuildingId, ticket?.locationBuilding),
      ),
      units: merge(
        units.answer?.map((one) => ({ value: one.unitId, name: one.unitName })),
        buildingId === entry?.buildingId ? option(entry?.unitId, entry?.unitName) : [],
        buildingId === ticket?.locationBuildingId ? option(ticket?.locationUnitId, ticket?.locationUnit) : [],
      ),
    },
  };
}
