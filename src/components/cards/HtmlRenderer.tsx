import { Suspense } from 'react';
import type { TextStyle } from 'react-native';
import { Text } from '#/components/theme/Text';
import { decodeHTMLEntities, stripHtml } from '#/core/text';
import { lazyScreen } from '#/frame/lazy';
import type { HtmlProps } from './HtmlContent';

// A tenth of the app's code, and no first page needs it.
const HtmlContent = lazyScreen(() => import('./HtmlContent'));

/** Draws HTML from people or the server: its text and formatting, and nothing that acts by itself. */
export const HtmlRenderer = (props: HtmlProps) => (
  <Suspense
    fallback={
      <Text style={props.baseFontStyle as TextStyle}>{decodeHTMLEntities(stripHtml(props.html ?? ''))}</Text>
    }
  >
    <HtmlContent {...props} />
  </Suspense>
);
