import { useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { KeyValueRow } from '#/components/cards/KeyValueRow';
import { FormModalRow, RowType } from '#/components/forms/FormModalRow';
import { FormPage } from '#/components/forms/FormPage';
import { Select } from '#/components/pickOne/Select';
import { SegmentedControlTabWithIcon } from '#/components/switches/SegmentedControlTabWithIcon';
import { SwitchRow } from '#/components/switches/SwitchRow';
import { getText, strings } from '#/core/texts/strings';
import { useAnswer } from '#/frame/useAnswer';
import { useForm } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { Building } from '#/pages/Panel/Property/Building';
import { TimeTrackingService } from '../TimeTrackingService';
import { ItemsCard } from './ItemsCard';
import type { Draft, ProjectSettings, ProjectTask, SettingOptions, TeamMember } from './projectSettings';
import { choose, employeesFor, taskIdOf, toDraft, toMember } from './projectSettings';
import { RatesDialog } from './RatesDialog';
import { SettingsCard } from './SettingsCard';

type Props = { settings: ProjectSettings; reload: () => Promise<unknown> };

/** Changes wait for "Save"; those of a rate are saved at once, with all others. */
export function SettingsForm({ settings, reload }: Props) {
  const userId = useSelector(({ panel }: RootState) => panel.user.id)!;
  const { submit, isBusy } = useSubmit();
  const form = useForm<Draft>(toDraft(settings));
  const { answer } = useAnswer<Partial<SettingOptions>>(
    async () => (await TimeTrackingService.getProjectCreateOptions()).data,
  );
  const options: SettingOptions = {
    buildingOptions: answer?.buildingOptions ?? [],
    taskOptions: answer?.taskOptions ?? [],
    employeeOptions: answer?.employeeOptions ?? [],
  };
  const [edited, setEdited] = useState<ProjectTask | TeamMember>();
  const texts = strings.teamTime.project;
  const draft = form.values;
  const {
    timeTrackingProjectBuildings: buildings,
    timeTrackingProjectTasks: tasks,
    timeTrackingProjectEmployees: team,
    timeTrackingProjectType: type,
    timeTrackingProjectHourlyRateMode: mode,
  } = draft;
  const opens = (item: ProjectTask | TeamMember, by: string) =>
    type !== 'NonBillable' && mode === by ? () => setEdited(item) : undefined;

  const save = (changes: Partial<Draft> = {}) =>
    submit(() => TimeTrackingService.updateProjectSetting(toDraft(settings), { ...draft, ...changes }), {
      success: strings.common.updateSuccessful,
      async onDone() {
        await reload();
        form.reset();
      },
    });

  function saveRates(rates: Partial<TeamMember>) {
    const merge = <Item,>(item: Item) => (item === edited ? { ...item, ...rates } : item);
    const changes = {
      timeTrackingProjectTasks: tasks.map(merge),
      timeTrackingProjectEmployees: team.map(merge),
    };
    setEdited(undefined);
    form.change(changes);
    save(changes);
  }

  return (
    <FormPage onSave={form.isChanged && !isBusy ? () => save() : undefined}>
      <SettingsCard title={texts.summary.projectInfo}>
        <KeyValueRow title={texts.row.projectName} value={draft.projectName} />
        <KeyValueRow title={texts.row.projectCode} value={draft.projectCode} />
        <SwitchRow label={texts.summary.allowNewTimeEntries} {...form.field('isActive')} />
      </SettingsCard>
      <SettingsCard title={texts.summary.projectType}>
        <KeyValueRow
          title={texts.summary.projectType}
          value={getText(`teamTime.project.projectTypes.${type}`)}
        />
        <KeyValueRow
          title={texts.summary.hourlyRate}
          value={getText(`teamTime.project.projectRateTypes.${mode}`)}
        />
      </SettingsCard>
      <SettingsCard title={texts.summary.buildings}>
        <SwitchRow label={texts.summary.openToAllBuildings} {...form.field('isOpenToAllBuildings')} />
        {!draft.isOpenToAllBuildings && (
          <ItemsCard
            title={texts.summary.includedBuildings}
            addTitle={texts.summary.addBuildings}
            seeAllTitle={texts.summary.seeAllBuildings}
            items={buildings.map(({ id, name, ownerName, buildingOwnershipType }) => ({
              id,
              name,
              note: [ownerName, Building.getBuildingType(buildingOwnershipType)].filter(Boolean).join(' – '),
            }))}
            options={options.buildingOptions}
            onChoose={(ids) =>
              form.change({
                timeTrackingProjectBuildings: choose(buildings, ids, ({ id }) => id, options.buildingOptions),
              })
            }
          />
        )}
        <SwitchRow label={texts.summary.setDefaultBuilding} {...form.field('isSetDefaultBuilding')} />
        {draft.isSetDefaultBuilding && (
          <Select
            placeholder={strings.buildingDetail.buildingName}
            options={buildings.map(({ id, name }) => ({ value: id, name }))}
            {...form.field('defaultBuildingId')}
          />
        )}
      </SettingsCard>
      <SettingsCard title={strings.teamTime.task.title}>
        <ItemsCard
          title={strings.teamTime.task.title}
          addTitle={texts.summary.addTask}
          seeAllTitle={texts.summary.seeAllTasks}
          items={tasks.map((task) => ({
            id: taskIdOf(task),
            name: task.name,
            note: task.description,
            billableType: task.billableType,
            isFixed: tasks.length === 1,
            onOpen: opens(task, 'TaskRate'),
          }))}
          options={options.taskOptions}
          onChoose={(ids) =>
            form.change({ timeTrackingProjectTasks: choose(tasks, ids, taskIdOf, options.taskOptions) })
          }
        />
      </SettingsCard>
      <SettingsCard title={texts.summary.team}>
        <ItemsCard
          title={texts.summary.teamMembers}
          addTitle={texts.summary.addTeamMembers}
          seeAllTitle={texts.summary.seeAllTeamMembers}
          items={team.map((member) => ({
            id: member.employeeId,
            name: member.name,
            note: member.jobTitle,
            billableType: member.billableType,
            isFixed: member.employeeId === userId,
            onOpen: opens(member, 'EmployeeRate'),
          }))}
          options={employeesFor(draft, options, userId)}
          onChoose={(ids) =>
            form.change({
              timeTrackingProjectEmployees: choose(
                team,
                ids,
                ({ employeeId }) => employeeId,
                options.employeeOptions.map(toMember),
              ),
            })
          }
        />
      </SettingsCard>
      <SettingsCard title={texts.summary.visibleTo}>
        <SegmentedControlTabWithIcon
          values={[texts.summary.visibleToAdmins, texts.summary.visibleToAllTeam]}
          selectedIndex={Number(draft.isVisibleToAllProjectTeam)}
          onTabPress={(index) => form.change({ isVisibleToAllProjectTeam: index === 1 })}
        />
      </SettingsCard>
      <SettingsCard title={strings.employeeDetail.notes.title}>
        <FormModalRow type={RowType.Note} withoutTitle {...form.field('notes')} />
      </SettingsCard>
      {edited && <RatesDialog item={edited} onSave={saveRates} onDismiss={() => setEdited(undefined)} />}
    </FormPage>
  );
}
