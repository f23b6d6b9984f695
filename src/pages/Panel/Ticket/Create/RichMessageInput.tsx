import type { Ref } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { useFieldFrame } from '#/components/forms/useFieldFrame';
import { MyHelperText } from '#/components/labels/MyHelperText';
import type { RichTextAction, RichTextHandle } from '#/components/richText/RichTextEditor';
import { RichTextEditor } from '#/components/richText/RichTextEditor';
import { Colors } from '#/components/theme/Colors';
import { constants } from '#/core/constants';

type Props = {
  ref?: Ref<RichTextHandle>;
  /** HTML. A value that did not come from this editor needs a new one. */
  value: string;
  label?: string;
  placeholder?: string;
  error?: string;
  onValueChange: (html: string) => void;
};

/** A formatted text as a field of a form. It scrolls inside its box. */
export function RichMessageInput({ ref, value, label, placeholder, error, onValueChange }: Props) {
  const [start] = useState(value);
  const { color } = useFieldFrame(false, !!error);
  return (
    <>
      <View
        style={{
          height: 200,
          borderWidth: 1,
          borderRadius: 5,
          borderColor: color,
          overflow: 'hidden',
        }}
      >
        <RichTextEditor
          ref={ref}
          html={start}
          label={label}
          placeholder={placeholder}
          actions={constants.RichInputActions as RichTextAction[]}
          isToolbarOnTop
          toolbarStyle={{ height: 40, backgroundColor: 'white' }}
          iconColor={Colors.MONO_2}
          activeIconColor={Colors.governorBay}
          onChange={onValueChange}
        />
      </View>
      {!!error && <MyHelperText type="error">{error}</MyHelperText>}
    </>
  );
}
