import type { ReactNode, Ref } from 'react';
import { lazy, Suspense, useImperativeHandle, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ScrollView, View } from 'react-native';
import { IconBtn } from '#/components/buttons/IconBtn';
import { noteEditor } from '#/components/dialogs/endTyping';
import { PickerAndroid } from '#/components/pickOne/PickerAndroid';
import { Colors } from '#/components/theme/Colors';
import { useAppTheme } from '#/components/theme/theme';
import { strings } from '#/core/texts/strings';
import type { RichTextCommands } from './RichTextArea';

/** Big, so it is no part of the app's start; it comes with the first page that may show it. */
const load = () => import('./RichTextArea');
load().catch(() => {});
const RichTextArea = lazy(load);

const icons = {
  bold: 'format-bold',
  italic: 'format-italic',
  underline: 'format-underline',
  strikethrough: 'format-strikethrough-variant',
  bulletedList: 'format-list-bulleted',
  numberedList: 'format-list-numbered',
  indent: 'format-indent-increase',
  outdent: 'format-indent-decrease',
  alignLeft: 'format-align-left',
  alignCenter: 'format-align-center',
  alignRight: 'format-align-right',
  justify: 'format-align-justify',
  subscript: 'format-subscript',
  link: 'link-variant',
};

export type RichTextAction = keyof typeof icons;

export interface RichTextHandle {
  /** The text as HTML: as it came, as long as nobody changed it. */
  getHtml: () => Promise<string>;
  focus: () => void;
  blur: () => void;
}

type Props = {
  ref?: Ref<RichTextHandle>;
  /** The text to begin with. Another one needs a new editor. */
  html?: string | null;
  /** The buttons of the toolbar, in their order. */
  actions: readonly RichTextAction[];
  placeholder?: string;
  /** What a screen reader says. */
  label?: string;
  onChange?: (html: string) => void;
  onFocus?: () => void;
  onReady?: () => void;
  isToolbarOnTop?: boolean;
  toolbarStyle?: StyleProp<ViewStyle>;
  iconColor?: string;
  activeIconColor?: string;
  /** Stands between the text and a toolbar below it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A web or mail address as people type it. */
const toHref = (typed: string) => {
  const address = typed.trim();
  if (/^[a-z]+:/i.test(address)) return address;
  return (address.includes('@') ? 'mailto:' : 'https://') + address;
};

/** A formatted text to write in, with its toolbar. It fills its place. */
export function RichTextEditor({
  ref,
  html,
  actions,
  placeholder = '',
  label = placeholder,
  onChange,
  onFocus,
  onReady,
  isToolbarOnTop,
  toolbarStyle,
  iconColor = Colors.MONO_1,
  activeIconColor,
  children,
  style,
}: Props) {
  const { reverse } = useAppTheme().colors;
  const area = useRef<RichTextCommands>(null);
  const text = useRef(html ?? '');
  /** Each makes a web view, which begins with this text. */
  const [start, setStart] = useState({ count: 0, html: html ?? '' });
  const [active, setActive] = useState<string[]>([]);
  const [isAskingLink, setIsAskingLink] = useState(false);
  const [toolbarWidth, setToolbarWidth] = useState(0);

  useImperativeHandle(
    ref,
    () => ({
      getHtml: async () => text.current,
      focus: () => area.current?.focus?.(),
      blur: () => area.current?.blur?.(),
    }),
    [],
  );

  /** A phone short of memory ends the web view of an app that is not on screen. A new one goes on with the text. */
  const startAnew = () => {
    area.current = null;
    setStart(({ count }) => ({ count: count + 1, html: text.current }));
  };

  const press = (action: RichTextAction) => {
    if (action === 'link' && !active.includes('link')) setIsAskingLink(true);
    else area.current?.run?.(action, '');
  };

  // Where not all buttons fit, the edge cuts one in two, which shows that more follow.
  const fitting = Math.floor(toolbarWidth / 44);
  const buttonWidth = fitting && fitting < actions.length ? toolbarWidth / (fitting - 0.5) : 44;

  const toolbar = (
    <View style={[{ height: 50, backgroundColor: Colors.warmererGrey }, toolbarStyle]}>
      <ScrollView
        horizontal
        role="toolbar"
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setToolbarWidth(nativeEvent.layout.width)}
        contentContainerStyle={{ alignItems: 'center' }}
      >
        {actions.map((action) => (
          <IconBtn
            key={action}
            icon={icons[action]}
            label={strings.richText[action]}
            size={22}
            color={active.includes(action) ? (activeIconColor ?? reverse) : iconColor}
            isSelected={active.includes(action)}
            style={{ width: buttonWidth }}
            onPress={() => press(action)}
          />
        ))}
      </ScrollView>
    </View>
  );

  return (
    <View style={[{ flex: 1, backgroundColor: 'white' }, style]}>
      {isToolbarOnTop && toolbar}
      <View style={{ flex: 1 }}>
        <Suspense>
          <RichTextArea
            key={start.count}
            ref={area}
            html={start.html}
            placeholder={placeholder}
            label={label}
            onChange={async (newest) => {
              text.current = newest;
              onChange?.(newest);
            }}
            onFormats={async (formats) => setActive(formats)}
            onFocus={async () => {
              noteEditor(() => area.current?.blur?.());
              onFocus?.();
            }}
            onReady={async () => onReady?.()}
            dom={{
              style: { flex: 1 },
              hideKeyboardAccessoryView: true,
              onContentProcessDidTerminate: startAnew,
              onRenderProcessGone: startAnew,
            }}
          />
        </Suspense>
      </View>
      {children}
      {!isToolbarOnTop && toolbar}
      <PickerAndroid
        mode="string"
        title={strings.richText.link}
        visible={isAskingLink}
        onValueChange={(typed) => area.current?.run?.('link', toHref(typed))}
        onDismiss={() => setIsAskingLink(false)}
      />
    </View>
  );
}
