import { Fragment, useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, View } from 'react-native';
import { Portal } from 'react-native-paper';
import { Dialog } from '#/components/dialogs/Dialog';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { Separator } from '#/components/labels/Separator';
import type { CheckBoxOption } from '#/components/switches/CheckBoxItem';
import { CheckBoxItem } from '#/components/switches/CheckBoxItem';
import { constants } from '#/core/constants';
import type { IdNameOption } from '#/core/records/IdNameOption';
import { strings } from '#/core/texts/strings';
import { MultiSelectSectionPicker } from './MultiSelectSectionPicker';
import { toggleCheckBox } from './selectionRules';

type Props = {
  /** The value "SeparateLine" draws a line, "showTenantOnly" asks which tenants while it is ticked. */
  options: CheckBoxOption[];
  /** Draws the check boxes alone, as a part of a screen. */
  noDialog?: boolean;
  isVisible?: boolean;
  /** What is ticked each time `isVisible` turns true. */
  selectedOptions?: string[];
  title?: string;
  /** The names hold a title and a subtitle. */
  withSubTitle?: boolean;
  isLargeText?: boolean;
  /** The value that stands for all others. */
  selectAll?: string;
  /** `selectAll` stands for what a ticket is printed with. */
  isForTicketPrint?: boolean;
  issueTenantUser?: IdNameOption[] | null;
  /** These two come back with the answer, so that one dialog can ask several questions. */
  controllerId?: any;
  data?: any;
  onConfirm?: (controllerId: any, values: string[], data: any, tenantIds: any[]) => void;
  onCancel?: (controllerId: any, data: any) => void;
  onSelectedOptionsChange?: (values: string[]) => void;
};

/** Asks to tick any of some options. */
export function CheckBoxDialog({
  options,
  noDialog,
  isVisible = false,
  selectedOptions,
  title,
  withSubTitle,
  isLargeText,
  selectAll,
  isForTicketPrint,
  issueTenantUser,
  controllerId,
  data,
  onConfirm,
  onCancel,
  onSelectedOptionsChange,
}: Props) {
  const [selected, setSelected] = useState(() => (isVisible && selectedOptions) || []);
  const [tenantIds, setTenantIds] = useState<any[]>([]);

  const change = (values: string[]) => {
    setSelected(values);
    onSelectedOptionsChange?.(values);
  };

  const scroller = useRef<ScrollViewInstance>(null);
  const wasVisible = useRef(isVisible);
  useEffect(() => {
    if (isVisible && !wasVisible.current && selectedOptions) change(selectedOptions);
    wasVisible.current = isVisible;
  }, [isVisible]);

  const cancel = () => {
    onCancel?.(controllerId, data);
    change([]);
  };
  const confirm = () => {
    onConfirm?.(controllerId, selected, data, selected.includes('showTenantOnly') ? tenantIds : []);
    change([]);
  };

  const list = options.map((option) => {
    if (option.value === 'SeparateLine') return <Separator key={option.value} />;
    const isChecked = selected.includes(option.value);
    return (
      <Fragment key={option.value}>
        <CheckBoxItem
          option={option}
          isChecked={isChecked}
          withSubTitle={withSubTitle}
          isLargeText={isLargeText}
          callBackHandler={(type, { value }) => {
            if (type !== constants.callBackType.didItemChecked) return;
            const values = options.map((one) => one.value);
            change(toggleCheckBox(selected, value, { selectAll, values, isForTicketPrint }));
          }}
        />
        {isChecked && option.value === 'showTenantOnly' && (
          <View
            // What the tick asks for may lie below the part in sight.
            onLayout={({ nativeEvent }) => scroller.current?.scrollTo({ y: nativeEvent.layout.y - 50 })}
            style={{ marginHorizontal: 25, marginBottom: 15 }}
          >
            <MultiSelectSectionPicker
              title={strings.tenants.title}
              placeholder={strings.tenants.title}
              options={[{ data: issueTenantUser ?? [] }]}
              selectedOptionIds={tenantIds}
              onSelectedOptionIdsChange={setTenantIds}
              canSelectAll
            />
          </View>
        )}
      </Fragment>
    );
  });

  if (noDialog) return <View>{list}</View>;

  return (
    <Portal>
      <Dialog visible={isVisible} onDismiss={cancel}>
        <Dialog.Title>{title}</Dialog.Title>
        <Dialog.ScrollArea style={{ maxHeight: 250, paddingHorizontal: 0 }}>
          <ScrollView ref={scroller}>{list}</ScrollView>
        </Dialog.ScrollArea>
        <Dialog.Actions>
          <DialogButton onPress={cancel}>{strings.select.cancel}</DialogButton>
          <DialogButton onPress={confirm}>{strings.select.confirm}</DialogButton>
        </Dialog.Actions>
      </Dialog>
    </Portal>
  );
}
