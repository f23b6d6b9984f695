import { MyHelperText } from '#/components/labels/MyHelperText';
import { TextLabel } from '#/components/labels/TextLabel';
import { TipsRow } from '#/components/labels/TipsRow';
import { MixedFilesList } from '#/components/media/MixedFilesList';
import type { useUploads } from '#/components/media/useUploads';
import { strings } from '#/core/texts/strings';

type Props = ReturnType<typeof useUploads>['list'] & {
  isPictureRequired: boolean;
  error?: string;
  /** What the company says about documents. */
  note?: string | null;
};

/** The pictures and documents of the new ticket. */
export function FilesUpload({ isPictureRequired, error, note, ...list }: Props) {
  const { documents, documentsRequired } = strings.tickets.create;
  return (
    <>
      <TextLabel title={isPictureRequired ? documentsRequired : documents} isRequired={isPictureRequired} />
      <MixedFilesList {...list} withAddButton canUploadDocument />
      {!!note && <TipsRow title={note} />}
      {!!error && <MyHelperText type="error">{error}</MyHelperText>}
    </>
  );
}
