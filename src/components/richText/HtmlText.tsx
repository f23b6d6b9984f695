import type { ComponentProps } from 'react';
import { useState } from 'react';
import { TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { cutHtml, toHtml } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { HtmlRenderer } from './HtmlRenderer';

type Props = {
  children?: string | null;
  color?: string;
  tagsStyles?: ComponentProps<typeof HtmlRenderer>['tagsStyles'];
  /** A text longer than `textLimit` starts short and opens at a tap. */
  canCollapse?: boolean;
  textLimit?: number;
};

/** Rich text from people or the server. */
export function HtmlText({ children, color = 'black', tagsStyles, canCollapse, textLimit = 500 }: Props) {
  const { width } = useWindowDimensions();
  const [isOpen, setIsOpen] = useState(false);
  if (!children) return null;
  const html = toHtml(children);
  const short = canCollapse ? cutHtml(html, textLimit) : html;

  return (
    <View style={{ maxWidth: width * 0.8 }}>
      <HtmlRenderer
        html={isOpen ? html : short}
        baseFontStyle={{ color }}
        tagsStyles={tagsStyles}
        textSelectable
      />
      {short !== html && (
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
        >
          <Text style={{ color: Colors.governorBay, textDecorationLine: 'underline' }}>
            {isOpen ? strings.common.Collapse : strings.common.readMore}
          </Text>
        </TouchableOpacity>
      )}
    </View>
  );
}
