import type { Draft, SettingOptions } from './projectSettings';
import { choose, employeesFor, taskIdOf, toBody, toDraft, toMember } from './projectSettings';

const settings = {
  id: 91,
  timeTrackingProjectType: 'TimeAndMaterial',
  timeTrackingProjectHourlyRateMode: 'TaskRate',
  defaultBuildingId: 1,
  timeTrackingProjectBuildings: [{ id: 1, name: 'Le Tilleul' }],
  timeTrackingProjectTasks: [{ timeTrackingTaskId: 4, name: 'Repairs', billPriceToOwnerPerHour: 62 }],
  timeTrackingProjectEmployees: [toMember({ id: 7, name: 'Tom' })],
} as Draft;

const options: SettingOptions = {
  buildingOptions: [
    { id: 1, name: 'Le Tilleul', employeeIds: [7, 8] },
    { id: 2, name: 'Maple Court', employeeIds: [9] },
  ],
  taskOptions: [
    { id: 4, name: 'Repairs', billPriceToOwnerPerHour: 55 },
    { id: 9, name: 'Cleaning', billPriceToOwnerPerHour: 55 },
  ],
  employeeOptions: [7, 8, 9].map((id) => ({ id, name: `Employee ${id}` })),
};

test('a task that stays keeps its rates, also when the choices never came', () => {
  const tasks = settings.timeTrackingProjectTasks;
  const rates = (ids: number[], from: SettingOptions['taskOptions']) =>
    choose(tasks, ids, taskIdOf, from).map((task) => [taskIdOf(task), task.billPriceToOwnerPerHour]);
  expect(rates([4, 9], options.taskOptions)).toEqual([
    [4, 62],
    [9, 55],
  ]);
  expect(rates([4], [])).toEqual([[4, 62]]);
  expect(rates([9], options.taskOptions)).toEqual([[9, 55]]);
});

test.each([
  ['TimeAndMaterial', [7, 8]],
  ['NonBillable', [8, 9]],
])('who can join a project of the type %s', (timeTrackingProjectType, ids) => {
  const found = employeesFor({ ...settings, timeTrackingProjectType }, options, 7);
  expect(found.map(({ id }) => id)).toEqual(ids);
});

test('the request names all ids, no rate mode, and a default building only when one is wanted', () => {
  const draft = toDraft(settings);
  const tasks = choose(draft.timeTrackingProjectTasks, [4, 9], taskIdOf, options.taskOptions);
  const body = toBody({ ...draft, timeTrackingProjectTasks: tasks });
  expect(body).toMatchObject({ defaultBuildingId: 1, buildingIds: [1], taskIds: [4, 9], employeeIds: [7] });
  expect(body.timeTrackingProjectTasks.map((task) => task.timeTrackingTaskId)).toEqual([4, 9]);
  expect(body).not.toHaveProperty('timeTrackingProjectHourlyRateMode');
  expect(toBody({ ...draft, isSetDefaultBuilding: false }).defaultBuildingId).toBeNull();
});
