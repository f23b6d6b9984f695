import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { globalReducer } from '#/frame/globalSlice';
import { TimeEntryService } from '../TimeEntryService';
import { timeEntries } from '../timeSlice';
import type { EntryValues } from './entryForm';
import { newValues } from './entryForm';
import { useEntryChoices } from './useEntryChoices';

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
