import type { ConfigPlugin } from 'expo/config-plugins';
import { CodeGenerator, withAppDelegate } from 'expo/config-plugins';

const root = `  override func createRootViewController() -> UIViewController {
    class Root: ExpoRootViewController {
      override var childForStatusBarStyle: UIViewController? { nil }
    }
    return Root()
  }
`;

/**
 * An iPhone asks the page on top for the colour of its clock, and the library that draws the pages answers "black", on
 * our dark headers too. With this the phone asks React Native, which knows the colour that the page has set.
 */
const withReadableClock: ConfigPlugin = (config) =>
  withAppDelegate(config, ({ modResults: code, ...rest }) => {
    const options = {
      tag: 'clock',
      newSrc: root,
      anchor: /override func sourceURL\(/,
      offset: 0,
      comment: '//',
    };
    Object.assign(code, CodeGenerator.mergeContents({ src: code.contents, ...options }));
    return { modResults: code, ...rest };
  });

export default withReadableClock;
