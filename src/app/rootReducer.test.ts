import { globalActions } from '#/frame/globalSlice';
import { Menu, setMenu } from '#/frame/menu';
import { rootReducer } from './rootReducer';

const initial = rootReducer(undefined, { type: 'start' });
const inUse = [
  globalActions.setState('PANEL_MANAGER'),
  globalActions.setConnectivity(false),
  setMenu(Menu.fromJson([{ key: 'Leases' }])),
].reduce(rootReducer, initial);

test('a logout leaves nothing but the login screen', () => {
  const after = rootReducer(inUse, { type: 'auth/DISCONNECT' });
  expect(after).toEqual({ ...initial, global: { ...initial.global, state: 'LOGIN' } });
});

test('another user finds an empty panel, but the same app', () => {
  const after = rootReducer(inUse, { type: 'auth/RESET_APP' });
  expect(after).toEqual({ ...inUse, panel: initial.panel });
  expect(inUse.panel).not.toEqual(initial.panel);
});
