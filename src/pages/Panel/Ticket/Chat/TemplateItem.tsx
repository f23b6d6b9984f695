import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Button, Icon } from 'react-native-paper';
import { Separator } from '#/components/labels/Separator';
import { HtmlText } from '#/components/richText/HtmlText';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import type { MessageTemplate } from '../MessageTemplate';

type Props = { message: MessageTemplate; onPick: (html: string) => void };

/** A template to read and to insert. */
export function TemplateItem({ message: { title, originalResponse }, onPick }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View>
      <View style={{ flexDirection: 'row', alignItems: 'center', minHeight: 50 }}>
        <TouchableOpacity
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setIsOpen(!isOpen)}
          style={{ flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5, paddingLeft: 8 }}
        >
          <Icon source={isOpen ? 'chevron-up' : 'chevron-down'} size={30} color={Colors.MONO_2} />
          <Text style={{ flex: 1, color: Colors.MONO_1 }}>{title}</Text>
        </TouchableOpacity>
        <Button
          uppercase={false}
          accessibilityLabel={`${strings.tickets.create.insert} ${title}`}
          onPress={() => onPick(originalResponse)}
          labelStyle={{ fontSize: 15, letterSpacing: 0 }}
        >
          {strings.tickets.create.insert}
        </Button>
      </View>
      {isOpen && (
        <>
          <Separator />
          <View style={{ paddingHorizontal: 15, paddingVertical: 10 }}>
            <HtmlText>{originalResponse}</HtmlText>
          </View>
        </>
      )}
    </View>
  );
}
