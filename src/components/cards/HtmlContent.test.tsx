import { fireEvent, render, screen } from '@testing-library/react-native';
import HtmlContent from './HtmlContent';

test('text and formatting are drawn, and nothing that acts by itself', () => {
  const onLinkPress = jest.fn();
  render(
    <HtmlContent
      onLinkPress={onLinkPress}
      html={`
        <p onclick="steal()">Hello <b>Ann</b></p>
        <script>script()</script><style>p { color: red }</style><iframe src="https://x.test">frame</iframe>
        <form><button>button</button></form><svg><text>drawing</text></svg>
        <a href="javascript:steal()">bad</a> <a href="https://x.test/">good</a>
        <img src="https://x.test/pixel.png" alt="">`}
    />,
  );
  const drawn = JSON.stringify(screen.toJSON());
  expect(drawn).toContain('Ann');
  expect(drawn).not.toMatch(/steal|script|frame|button"|drawing|pixel|color: red/);

  fireEvent.press(screen.getByText('bad'));
  expect(onLinkPress).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('good'));
  expect(onLinkPress.mock.calls[0][1]).toBe('https://x.test/');
});
