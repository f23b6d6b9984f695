import type { ReactNode } from 'react';
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { Icon, IconButton } from 'react-native-paper';
import { DashedBlueButton } from '#/components/buttons/DashedBlueButton';
import { DialogButton } from '#/components/dialogs/DialogButton';
import { BillTypeTag } from '#/components/labels/BillTypeTag';
import { Separator } from '#/components/labels/Separator';
import { MultiSelectSectionListDialog } from '#/components/pickSeveral/MultiSelectSectionListDialog';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';

export interface SettingItem {
  id: number;
  name: string;
  note?: string | null;
  billableType?: string | null;
  /** Can't be taken out. */
  isFixed?: boolean;
  /** Opens its rates. */
  onOpen?: () => void;
}

type Props = {
  title: string;
  addTitle: string;
  seeAllTitle: string;
  items: SettingItem[];
  options: { id: number; name: string }[];
  onChoose: (ids: number[]) => void;
  children?: ReactNode;
};

const MANY = 5;

/** The buildings, tasks or people of a project, to add to and to take from. More than five wait behind a button. */
export function ItemsCard({ title, addTitle, seeAllTitle, items, options, onChoose }: Props) {
  const [isAdding, setIsAdding] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  const ids = items.map(({ id }) => id);
  const others = options.filter(({ id }) => !ids.includes(id));
  const choices = [...items.map(({ id, name }) => ({ id, name })), ...others];
  return (
    <>
      <DashedBlueButton title={addTitle} onPress={() => setIsAdding(true)} />
      <Text style={{ marginVertical: 6, fontWeight: '600' }}>{`${title} ${items.length}`}</Text>
      {items.length > MANY && !isOpen ? (
        <DialogButton onPress={() => setIsOpen(true)}>{seeAllTitle}</DialogButton>
      ) : (
        items.map(({ id, name, note, billableType, isFixed, onOpen }) => (
          <View key={id}>
            <Separator />
            <View style={{ flexDirection: 'row', alignItems: 'center' }}>
              {!isFixed && (
                <IconButton
                  icon="close"
                  size={22}
                  iconColor={Colors.MONO_2}
                  accessibilityLabel={`${strings.common.Remove}: ${name}`}
                  onPress={() => onChoose(ids.filter((one) => one !== id))}
                />
              )}
              <TouchableOpacity
                accessibilityRole={onOpen ? 'button' : undefined}
                disabled={!onOpen}
                onPress={onOpen}
                style={{ flex: 1, flexDirection: 'row', alignItems: 'center', minHeight: 44 }}
              >
                <View style={{ flex: 1, gap: 2, paddingVertical: 4 }}>
                  <Text>{name}</Text>
                  {!!note && <Text style={{ color: Colors.MONO_2 }}>{note}</Text>}
                  <BillTypeTag billType={billableType} />
                </View>
                {onOpen && <Icon source="chevron-right" size={28} color={Colors.MONO_2} />}
              </TouchableOpacity>
            </View>
          </View>
        ))
      )}
      <MultiSelectSectionListDialog
        visible={isAdding}
        title={addTitle}
        options={[{ title: '', data: choices }]}
        initialSelectedOptionsIds={ids}
        cannotRemoveIds={items.flatMap(({ id, isFixed }) => (isFixed ? id : []))}
        canSelectAll
        onSubmit={(chosen) => {
          setIsAdding(false);
          onChoose(chosen);
        }}
        onDismiss={() => setIsAdding(false)}
      />
    </>
  );
}
