import { useState } from 'react';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import { OptionsDialog } from '#/components/pickSeveral/OptionsDialog';
import type { OptionSection } from '#/core/records/IdNameOption';

type Props = {
  visible: boolean;
  title?: string;
  options?: OptionSection[] | null;
  initialSelectedOptionsId?: unknown;
  onDismiss: () => void;
  onSubmit: (id: any) => void;
  createTitle?: string | null | false;
  createFunction?: () => void;
  /** A tap on an option submits it. */
  autoClose?: boolean;
};

/** Asks for one option out of several groups. */
export function MultGroupSingleSelectDialog({
  options,
  initialSelectedOptionsId,
  onSubmit,
  autoClose,
  ...dialog
}: Props) {
  const [selectedOptionId, setSelectedOptionId] = useState<unknown>(null);
  useFreshStart(dialog.visible, options, () => setSelectedOptionId(initialSelectedOptionsId ?? null));
  return (
    <OptionsDialog
      {...dialog}
      sections={(options ?? []).filter(({ data }) => data.length)}
      isSingle
      selected={[selectedOptionId]}
      onPress={({ id }) => {
        setSelectedOptionId(id);
        if (autoClose) onSubmit(id);
      }}
      onConfirm={() => onSubmit(selectedOptionId)}
    />
  );
}
