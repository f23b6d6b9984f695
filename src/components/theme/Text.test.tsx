import { render, screen } from '@testing-library/react-native';
import type { TextStyle } from 'react-native';
import { PixelRatio, Platform, StyleSheet } from 'react-native';
import { Text } from './Text';

const drawn = (system: string, style: TextStyle, allowFontScaling?: boolean): TextStyle => {
  jest.replaceProperty(Platform, 'OS', system as 'ios');
  render(
    <Text style={style} allowFontScaling={allowFontScaling}>
      É
    </Text>,
  );
  return StyleSheet.flatten(screen.getByText('É').props.style);
};

test.each([
  ['ios', 'system-ui'],
  ['android', 'system-ui'],
  ['web', 'MuktaMahee-Bold'],
])('%s: a weight has its own face, and slanted letters one that can be slanted', (system, slanted) => {
  expect(drawn(system, { fontWeight: '700' })).toMatchObject({
    fontFamily: 'MuktaMahee-Bold',
    fontWeight: 'normal',
  });
  expect(drawn(system, { fontWeight: '700', fontStyle: 'italic' })).toMatchObject({ fontFamily: slanted });
});

test('iPhones draw a text lower when its line is lower than the font, and move nothing around it', () => {
  const style = { fontSize: 20, lineHeight: 23.24, padding: 4, marginVertical: 10 };
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(1.2);
  expect(drawn('ios', style)).toMatchObject({
    paddingTop: expect.closeTo(4 + 6),
    marginBottom: expect.closeTo(10 - 6),
  });
  expect(drawn('ios', style, false)).toMatchObject({ paddingTop: expect.closeTo(4 + 5) });
  expect(drawn('ios', { fontSize: 10, lineHeight: 20 })).not.toHaveProperty('paddingTop');
  expect(drawn('android', style)).not.toHaveProperty('paddingTop');
});
