import type { ReactNode } from 'react';
import { useRef, useState } from 'react';
import { Keyboard, TextInput, View } from 'react-native';
import { IconButton } from 'react-native-paper';
import { growingText } from '#/components/inputs/growingText';
import type { UploadedFile } from '#/components/media/useUploads';
import { forMessage, useUploads } from '#/components/media/useUploads';
import { LineTabs } from '#/components/switches/LineTabs';
import { Colors } from '#/components/theme/Colors';
import { Fonts } from '#/components/theme/Fonts';
import { constants } from '#/core/constants';
import { htmlToLines } from '#/core/text';
import { strings } from '#/core/texts/strings';
import { STATUS } from '#/frame/globalSlice';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import { useLeaveQuestion } from '#/frame/useForm';
import { useSubmit } from '#/frame/useSubmit';
import { PendingFiles } from './PendingFiles';
import { TextPlusModal } from './TextPlusModal';
import { useReturned } from './useReturned';

export interface Draft {
  text: string;
  employeesOnly: boolean;
  files: UploadedFile[];
}

interface Reader {
  /** Of its tab. */
  name: string;
  placeholder: string;
}

type Props = {
  /** Where what could not be sent waits, such as "Issues/410". */
  conversation: string;
  /** By which its user knows the conversation. */
  name?: string;
  /** Without it, employees have nobody else to write to. */
  everybody?: Reader;
  /** Missing for those who aren't employees: they have no choice. */
  employees?: Reader;
  send: (draft: Draft) => Promise<unknown>;
  canWrite?: boolean;
  canUploadImage?: boolean;
  canUseTemplate?: boolean;
  /** Files alone are no message. */
  isTextRequired?: boolean;
  /** Stands below while somebody writes. */
  children?: ReactNode;
};

const empty: Draft = { text: '', employeesOnly: true, files: [] };

// A browser takes the focus from the field when a button is pressed; what stands below would vanish before the click.
const keepFocus = {
  onMouseDown(event: MouseEvent) {
    if (!(event.target instanceof HTMLTextAreaElement)) event.preventDefault();
  },
} as object;

/**
 * Where a message is written. It leaves the field at once; one that is refused comes back, if need be when the
 * conversation opens again.
 */
export function MessageComposer({
  conversation,
  name,
  everybody,
  employees,
  send,
  canWrite,
  canUploadImage,
  canUseTemplate,
  isTextRequired,
  children,
}: Props) {
  const loader = useLoader();
  const { submit, isBusy } = useSubmit();
  const [draft, setDraft] = useState(empty);
  const { text, employeesOnly, files } = draft;
  const change = (changes: Partial<Draft>) => setDraft((current) => ({ ...current, ...changes }));
  const { isUploading, remove, pickImages, pickDocument } = useUploads({
    send: forMessage,
    state: [files, (edit) => setDraft((current) => ({ ...current, files: edit(current.files) }))],
  });
  const [isPlusOpen, setIsPlusOpen] = useState(false);
  const [isWriting, setIsWriting] = useState(false);
  /**
   * Each message has a field of its own: an iPhone corrects the last word as the keyboard goes, and would bring the
   * sent text back with it.
   */
  const [fieldCount, setFieldCount] = useState(0);

  const giveBack = useReturned(conversation, (old) =>
    setDraft((newer) => {
      if (!newer.text && !newer.files.length) return old;
      // What was written meanwhile follows. Only employees see both, unless that is chosen anew.
      const text = [old.text, newer.text].filter(Boolean).join('\n');
      return { text, employeesOnly: true, files: [...old.files, ...newer.files] };
    }),
  );

  const isGreen = !employees || !employeesOnly;
  const hasText = !!text.trim();
  useLeaveQuestion(hasText || !!files.length);
  const isBlocked = !canWrite || isBusy || isUploading;

  const sentAt = useRef(0);
  const press = () => {
    Keyboard.dismiss();
    if (!hasText && !(employeesOnly && files.length)) {
      // The second tap of a double one finds the field empty.
      if (Date.now() - sentAt.current > constants.waitingTime)
        loader.setStatus(STATUS.ERROR, 0, strings.errors.messageRequired);
      return;
    }
    sentAt.current = Date.now();
    setDraft(empty);
    setIsWriting(false);
    setFieldCount(fieldCount + 1);
    const about = [name, text, ...files.map(({ local }) => local.fileName)];
    submit(() => send(draft), {
      inBackground: true,
      about: about.filter(Boolean).join('\n'),
      onFailed: () => giveBack(draft),
    });
  };

  const insertTemplate = () =>
    NavigationManager.panel.push('TicketMessageTemplate', {
      updateMessage: (html: string) =>
        setDraft((current) => ({
          ...current,
          text: (current.text && `${current.text}\n`) + htmlToLines(html),
        })),
    });

  return (
    <View {...keepFocus}>
      {employees && (
        <LineTabs
          tabs={[
            { value: true, name: employees.name },
            ...(everybody ? [{ value: false, name: everybody.name, color: Colors.mountainMeadow }] : []),
          ]}
          selected={employeesOnly}
          onSelect={(choice) => change({ employeesOnly: choice })}
        />
      )}
      <View
        style={{
          flexDirection: 'row',
          alignItems: 'flex-end',
          paddingVertical: 6,
          borderTopWidth: 1,
          borderColor: Colors.MONO_4,
        }}
      >
        <IconButton
          icon="plus-circle-outline"
          iconColor={Colors.MONO_2}
          accessibilityLabel={strings.filePicker.title}
          disabled={!canWrite}
          onPress={() => setIsPlusOpen(true)}
          style={{ margin: 2 }}
        />
        <TextInput
          key={fieldCount}
          multiline
          value={text}
          onChangeText={(typed) => change({ text: typed })}
          onFocus={() => setIsWriting(true)}
          onBlur={() => setIsWriting(false)}
          editable={!!canWrite}
          placeholder={(isGreen ? everybody : employees)?.placeholder}
          placeholderTextColor={isGreen ? Colors.green_2 : Colors.blue_2}
          style={[
            {
              flex: 1,
              minHeight: 40,
              maxHeight: 130,
              paddingHorizontal: 14,
              paddingVertical: 9,
              borderRadius: 20,
              backgroundColor: !canWrite ? Colors.warmGrey : isGreen ? Colors.green_6 : Colors.blue_6,
              color: Colors.MONO_1,
              fontFamily: Fonts.MuktaMahee.Regular,
              fontSize: 16,
              // Browsers ignore the width of their own outline, "auto".
              outlineStyle: 'solid',
              outlineWidth: 0,
            },
            growingText,
          ]}
        />
        <IconButton
          icon="send"
          iconColor={isGreen ? Colors.mountainMeadow : Colors.governorBay}
          accessibilityLabel={strings.common.Send}
          loading={isBusy || isUploading}
          disabled={isBlocked || (isTextRequired && !hasText)}
          onPress={press}
          style={{ margin: 2 }}
        />
      </View>
      <PendingFiles files={files} onRemove={remove} />
      {isWriting && children}
      <TextPlusModal
        isVisible={isPlusOpen}
        onCancel={() => setIsPlusOpen(false)}
        canUploadImage={canUploadImage}
        canUploadDocument={canWrite}
        canUseTemplate={canUseTemplate}
        onSelectImage={pickImages}
        onSelectAttachment={pickDocument}
        onInsertTemplate={insertTemplate}
      />
    </View>
  );
}
