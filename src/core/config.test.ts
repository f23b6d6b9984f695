import type * as Config from './config';

test('paths stay on the site of a setting that lacks its last "/"', () => {
  process.env.EXPO_PUBLIC_WEB_URL = 'https://app.example.ca';
  jest.isolateModules(() => {
    const { config } = require('./config') as typeof Config;
    for (const site of [config.REACT_APP_WEB_URL, config.productionWebUrl])
      expect(new URL(`${site}t/leases`).host).toBe('app.example.ca');
  });
  delete process.env.EXPO_PUBLIC_WEB_URL;
});
