import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { globalReducer } from '#/frame/globalSlice';
import { useForm } from '#/frame/useForm';
import { TimeEntryService } from '../TimeEntryService';
import { timeEntries } from '../timeSlice';
import { EntryFields } from './EntryFields';
import type { EntryValues } from './entryForm';
import { newValues } from './entryForm';
import { useEntryChoices } from './useEntryChoices';

jest.mock('#/pages/Panel/Expenses/usePickTicket', () => ({
  usePickTicket:
    () =>
    ({ onPick }: { onPick: (ticket: object) => void }) =>
      onPick({ id: 401, locationBuildingId: 2 }),
}));

const store = configureStore({
  reducer: { global: globalReducer, panel: combineReducers({ timeEntry: timeEntries.reducer }) },
});
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('an only project is chosen where none was, and never in place of another', async () => {
  const projects = [{ timeTrackingProjectId: 5, projectName: 'Maintenance' }];
  jest.spyOn(TimeEntryService, 'fetchProjects').mockResolvedValue(projects);
  jest.spyOn(TimeEntryService, 'fetchTasks').mockResolvedValue({ list: [{ taskId: 7, taskName: 'Repair' }] });
  jest.spyOn(TimeEntryService, 'fetchBuildings').mockResolvedValue([]);
  const workOf = async (chosen: Partial<EntryValues>) => {
    const values = { ...newValues({}, 1), ...chosen };
    const { result } = renderHook(() => useEntryChoices(values, null, false), { wrapper });
    await act(() => new Promise((go) => setTimeout(go, 20)));
    return [result.current.values.projectId, result.current.values.taskId];
  };
  expect(await workOf({})).toEqual([5, 7]);
  expect(await workOf({ projectId: 4, taskId: 7 })).toEqual([null, null]);
});

function Fields() {
  const form = useForm(newValues({}, 1));
  const choices = useEntryChoices(form.values, null, false);
  return <EntryFields {...{ form, choices }} isOpen isSaved={false} isLocked={false} needsBuilding={false} />;
}

test('a ticket of another building takes the place of no project that chose itself', async () => {
  jest
    .spyOn(TimeEntryService, 'fetchProjects')
    .mockImplementation(async (_employeeId, buildingId) =>
      buildingId === 2
        ? [{ timeTrackingProjectId: 6, projectName: 'Roof' }]
        : [{ timeTrackingProjectId: 5, projectName: 'Maintenance' }],
    );
  jest.spyOn(TimeEntryService, 'fetchUnits').mockResolvedValue([]);
  render(<Fields />, { wrapper });
  await screen.findByText('Maintenance');
  fireEvent.press(screen.getByText('Link a ticket'));
  await act(() => new Promise((go) => setTimeout(go, 20)));
  expect(screen.queryByText('Roof')).toBeNull();
});
