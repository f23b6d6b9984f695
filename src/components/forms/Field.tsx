import type { ComponentProps, ReactNode } from 'react';
import { createContext, use } from 'react';
import { View } from 'react-native';
import { TextLabel } from '#/components/labels/TextLabel';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';

/** The title that stands above a field. */
const FieldTitle = createContext<string | undefined>(undefined);

type TitledProps = ComponentProps<typeof TextLabel> & { children: ReactNode };

/** A title over a field, which a screen reader says with it. */
export const Titled = ({ children, ...label }: TitledProps) => (
  <FieldTitle value={label.title}>
    <TextLabel {...label} />
    {children}
  </FieldTitle>
);

/** A title over a picker or anything else that has none, with the room that `FormModalRow` leaves below its fields. */
export const Field = (props: TitledProps) => (
  <View style={{ marginBottom: 10 }}>
    <Titled {...props} />
  </View>
);

/**
 * What a field is called, also once it is filled. Without a title above the field that is its placeholder, which
 * `caption` then shows on the border.
 */
export function useFieldName(
  label: string | undefined,
  placeholder: string | undefined,
  isFilled: boolean,
  /** Where the text of the field begins. */
  start = 0,
) {
  const title = use(FieldTitle);
  const caption = isFilled && !title && placeholder;
  return {
    // What one reads comes first: who speaks to the phone says that.
    name: caption || label || title,
    caption: !!caption && (
      <Text
        aria-hidden
        numberOfLines={1}
        // A larger one would hide what stands in the field.
        allowFontScaling={false}
        style={{
          position: 'absolute',
          top: -9,
          left: start + 6,
          maxWidth: start ? '75%' : '95%',
          paddingHorizontal: 4,
          fontSize: 12,
          lineHeight: 16,
          borderRadius: 4,
          color: Colors.label,
          backgroundColor: 'white',
        }}
      >
        {caption}
      </Text>
    ),
  };
}
