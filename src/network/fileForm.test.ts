test('a file is sent under its own name, which says nothing else to the server', async () => {
  // biome-ignore lint/suspicious/noReactNativeDeepImports: Phones have this one, Jest has Node's.
  globalThis.FormData = require('react-native/Libraries/Network/FormData').default;
  const { fileForm } = require('./fileForm') as typeof import('./fileForm');
  const fileName = 'Bail signé "2026"\r\nX: 1.pdf';
  const form = await fileForm('File', { uri: 'file:///a', fileName, type: 'application/pdf' });
  form.append('visibleToTenants', 'true');
  expect((form as any).getParts().map(({ headers }: any) => headers)).toEqual([
    {
      'content-disposition': 'form-data; name="File"; filename="Bail signé _2026___X: 1.pdf"',
      'content-type': 'application/pdf',
    },
    { 'content-disposition': 'form-data; name="visibleToTenants"' },
  ]);
});
