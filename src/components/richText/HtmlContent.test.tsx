import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking, StyleSheet } from 'react-native';
import HtmlContent from './HtmlContent';
import { HtmlRenderer } from './HtmlRenderer';

test('text and formatting are drawn, and nothing that acts by itself', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  render(
    <HtmlContent
      html={`
        <p onclick="steal()">Hello <b>Ann</b></p>
        <script>script()</script><style>p { color: red }</style><iframe src="https://x.test">frame</iframe>
        <form><button>button</button></form><svg><text>drawing</text></svg>
        <a href="javascript:steal()">bad</a> <a href="mailto:ann@x.test">good</a>
        <img src="https://x.test/pixel.png" alt="">`}
    />,
  );
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('Ann');
  expect(drawn).not.toMatch(/steal|script|frame|button"|drawing|pixel|color: red/);

  fireEvent.press(screen.getByText('bad'));
  expect(open).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('good'));
  expect(open).toHaveBeenCalledWith('mailto:ann@x.test');
});

test('whoever takes the taps gets those on every link', () => {
  const onLinkPress = jest.fn();
  render(<HtmlContent onLinkPress={onLinkPress} html='<a href="#">What</a> <a>does it cover?</a>' />);
  fireEvent.press(screen.getByText('What'));
  fireEvent.press(screen.getByText('does it cover?'));
  expect(onLinkPress).toHaveBeenCalledTimes(2);
});

test('a text that can not be drawn is shown without its formatting', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  render(<HtmlRenderer html='<p style="constructor:1">Hello &amp; <b>welcome</b></p>' />);
  // The first one stands there until the drawing has loaded.
  await waitFor(() => expect(console.error).toHaveBeenCalled());
  screen.getByText('Hello & welcome');
});

test('a message that is made to stop the app is drawn at once', async () => {
  const endless = (text: string) => text.repeat(500_000 / text.length);
  // The parser drops the stray tags and joins the blanks.
  const blanks = endless(`${' '.repeat(90)}</i>`);
  const look = `color:${endless('x')}!${endless('font:')}`;
  render(<HtmlContent html={`<p style="${look}">Hello${blanks}Ann</p>`} />);
  screen.getByText('Hello Ann');
  // The time limit is for tests that wait.
  await new Promise((go) => setTimeout(go));
});

test.each([
  ['endless pictures', `Hello${'<img>'.repeat(10_000)}`],
  ['a thousand tags within each other', `${'<div>'.repeat(1000)}Hello${'</div>'.repeat(1000)}`],
])('a message of %s is shown without its formatting', async (_, html) => {
  render(<HtmlRenderer html={html} />);
  // The drawing.
  await act(async () => {});
  expect(screen.toJSON()).toMatchObject({ type: 'Text', children: ['Hello'] });
});

test('an address that is not encoded well opens as it is', () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  render(<HtmlContent html='<a href="mailto:100%@x.test">write</a>' />);
  fireEvent.press(screen.getByText('write'));
  expect(open).toHaveBeenCalledWith('mailto:100%25@x.test');
});

test('iPhones give the letters of a low line the room that the font asks for', () => {
  render(<HtmlContent html="<p>À venir</p>" baseFontStyle={{ lineHeight: 20 }} />);
  expect(StyleSheet.flatten(screen.getByText('À venir').props.style).lineHeight).toBeUndefined();
});

test('on a phone each word has the face of its weight and slant', () => {
  render(
    <HtmlContent html='<b>bold <i>both</i> <u style="font-weight: normal">plain</u></b> <p style="font-weight: 600">heavy</p>' />,
  );
  const faceOf = (word: string) => StyleSheet.flatten(screen.getByText(word).props.style).fontFamily;
  expect(['bold ', 'both', 'plain', 'heavy'].map(faceOf)).toEqual([
    'MuktaMahee-Bold',
    'system-ui',
    'MuktaMahee-Regular',
    'MuktaMahee-Bold',
  ]);
});
