/**
 * The environment for the sample company: neither .env nor a setting of this shell counts in a trial or a test,
 * else it might write to a real server.
 */
export const sampleSettings = () => ({
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !name.startsWith('EXPO_PUBLIC_'))),
  EXPO_NO_TELEMETRY: '1',
  EXPO_NO_DOTENV: '1',
});
