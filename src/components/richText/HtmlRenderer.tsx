import type { ReactNode } from 'react';
import { Component, Suspense } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '#/components/theme/Text';
import { decodeHTMLEntities, stripHtml } from '#/core/text';
import { lazyScreen } from '#/frame/lazy';
import type { HtmlProps } from './HtmlContent';

// A tenth of the app's code, and no first page needs it.
const HtmlContent = lazyScreen(() => import('./HtmlContent'));

/** Keeps a text that can't be drawn as it is written from taking its page along. */
class OrPlain extends Component<{ plain: ReactNode; children: ReactNode }, { failed: boolean }> {
  state = { failed: false };
  static getDerivedStateFromError = () => ({ failed: true });
  render = () => (this.state.failed ? this.props.plain : this.props.children);
}

/** Draws HTML from people or the server: its text and formatting, and nothing that acts by itself. */
export function HtmlRenderer(props: HtmlProps) {
  const { html, baseFontStyle } = props;
  const plain = <Text style={baseFontStyle as TextStyle}>{decodeHTMLEntities(stripHtml(html ?? ''))}</Text>;
  // Phones would take minutes to draw so many pieces.
  if (html && html.split('<').length > 10_000) return plain;
  return (
    <OrPlain key={html} plain={plain}>
      <Suspense fallback={plain}>
        <HtmlContent {...props} />
      </Suspense>
    </OrPlain>
  );
}
