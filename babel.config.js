/** Jest knows no `import()`: there, code that is fetched later is required later. */
const requireLater = ({ template }) => ({
  visitor: {
    Import({ parentPath }) {
      const [path] = parentPath.node.arguments;
      parentPath.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${path}))`);
    },
  },
});

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  if (api.env('test'))
    return {
      presets: ['babel-preset-expo'],
      plugins: [requireLater],
      // Phones run the app's own code as the React Compiler leaves it.
      overrides: [{ test: './src', plugins: ['babel-plugin-react-compiler'] }],
    };
  if (!isWeb) return { presets: ['babel-preset-expo'] };
  // Animations in a browser need no copy of their code as text: a tenth of the whole bundle.
  return {
    presets: [['babel-preset-expo', { reanimated: false, worklets: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  };
};
