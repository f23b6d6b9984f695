import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { BottomSaveButton } from '#/components/buttons/BottomSaveButton';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { PageFrame } from './PageFrame';

type Props = {
  /** Without it the bar is grey: something is still missing, or a save is under way. */
  onSave?: () => void;
  saveTitle?: string;
  /** Another bar, before the one that saves. */
  otherBar?: ReactNode;
  /** What is about to be saved. Stands above the bars and doesn't scroll. */
  summary?: ReactNode;
  children: ReactNode;
};

/** A page that is a form: its cards, and below them the bar that saves. */
export function FormPage({ onSave, saveTitle = strings.common.save, otherBar, summary, children }: Props) {
  return (
    <PageFrame
      foot={
        <>
          {otherBar}
          <BottomSaveButton
            saveTitle={saveTitle}
            color={onSave ? Colors.mountainMeadow : Colors.grey}
            onSave={onSave}
          />
        </>
      }
    >
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={{ backgroundColor: Colors.warmerGrey }}
        contentContainerStyle={{ paddingBottom: 15 }}
      >
        {children}
      </ScrollView>
      {summary}
    </PageFrame>
  );
}
