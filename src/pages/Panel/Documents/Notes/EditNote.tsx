import { useEffectEvent, useLayoutEffect, useState } from 'react';
import type { NoteSourceType } from '#/components/documents/noteSources';
import { noteSources } from '#/components/documents/noteSources';
import { PageFrame } from '#/components/forms/PageFrame';
import { SaveBtn } from '#/components/headers/SaveBtn';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { NewerText } from '#/components/richText/NewerText';
import { RichTextEditor } from '#/components/richText/RichTextEditor';
import { useAppTheme } from '#/components/theme/theme';
import { isSameNote } from '#/core/edit';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLeaveQuestion } from '#/frame/useForm';
import { useRecord } from '#/frame/useRecord';
import { useSubmit } from '#/frame/useSubmit';
import { saveNote } from '../noteService';

type Props = {
  navigation: { setOptions: (options: object) => void };
  route: {
    params: {
      sourceType: NoteSourceType;
      sourceId: number | string;
      /** What was written elsewhere and couldn't be saved there. */
      unsaved?: string;
    };
  };
};

/** The page on which the note of any record is written. */
export default function EditNote({ navigation, route }: Props) {
  const { sourceType, sourceId, unsaved } = route.params;
  const { primary } = useAppTheme().colors;
  const source = noteSources[sourceType];
  const record = useRecord(new DataService(source.record), sourceId);
  const { submit, isBusy } = useSubmit();
  const [typed, setTyped] = useState(unsaved);
  const [start, setStart] = useState<string>();

  // A newer note may still arrive, as long as nothing is typed.
  const note: string | undefined = record.data && (record.data[source.field] ?? '');
  if (typed === undefined && start !== note) setStart(note);
  useLeaveQuestion(typed !== undefined && typed !== start);

  const save = useEffectEvent(() => {
    if (!record.data) return;
    const shown = { ...record.data, [source.field]: start };
    submit(() => saveNote(sourceType, sourceId, typed ?? start ?? '', shown), {
      success: strings.editNote.noteUpdated,
      closes: true,
    });
  });
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <SaveBtn onSave={() => save()} /> });
  }, [navigation]);

  if (!record.data) return <NotLoaded {...record} />;
  return (
    <PageFrame hasToolbar>
      {!isBusy && !!note && !isSameNote(note, start) && <NewerText>{note}</NewerText>}
      <RichTextEditor
        // The editor reads its text once.
        key={start}
        html={start ?? unsaved}
        label={strings.editNote.title}
        actions={['bold', 'italic', 'bulletedList', 'numberedList', 'link']}
        toolbarStyle={{ backgroundColor: primary }}
        iconColor="white"
        onChange={setTyped}
      />
    </PageFrame>
  );
}
