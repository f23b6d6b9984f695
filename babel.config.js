module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (!isWeb) return { presets: ['babel-preset-expo'] };
  // Animations in a browser need no copy of their code as text: a tenth of the whole bundle.
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
