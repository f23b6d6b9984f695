import { partition } from 'es-toolkit';
import type { ComponentProps, ReactNode } from 'react';
import { Children, isValidElement } from 'react';
import { ScrollView } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { useAppTheme } from '#/components/theme/theme';
import { FormModalRow } from './FormModalRow';

type Props = { visible: boolean; onDismiss?: () => void; renderTitle: () => ReactNode; children?: ReactNode };

/**
 * A form in a dialog, made of the parts below: `<FormModal.Row type={RowType.Money} … />`. A long one scrolls
 * between its title and its actions.
 */
export function FormModal({ visible, onDismiss, renderTitle, children }: Props) {
  const [actions, content] = partition(
    Children.toArray(children),
    (part) => isValidElement(part) && part.type === FormModal.Actions,
  );
  return (
    <Portal>
      <Dialog
        visible={visible}
        onDismiss={onDismiss}
        style={{ maxHeight: '88%', marginBottom: 50, overflow: 'hidden' }}
      >
        {renderTitle()}
        {/* Its upper edge stands higher than the first field, whose name lies across that field's border. */}
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{ marginTop: -10 }}
          contentContainerStyle={{ paddingTop: 10 }}
        >
          {content}
        </ScrollView>
        {actions}
      </Dialog>
    </Portal>
  );
}

function Title(props: ComponentProps<typeof Dialog.Title>) {
  const { primary } = useAppTheme().colors;
  return <Dialog.Title style={{ color: primary }} {...props} />;
}

FormModal.Title = Title;
FormModal.Content = Dialog.Content;
FormModal.Actions = Dialog.Actions;
FormModal.Row = FormModalRow;
