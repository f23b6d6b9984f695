import { useState } from 'react';
import { View } from 'react-native';
import { SecondaryButton } from '#/components/buttons/SecondaryButton';
import { Sample } from '#/components/Sample';
import { Text } from '#/components/theme/Text';
import { strings } from '#/core/texts/strings';
import { CheckBoxDialog } from './CheckBoxDialog';
import { MultiSelectPicker } from './MultiSelectPicker';
import { MultiSelectSectionPicker } from './MultiSelectSectionPicker';

const toTag = (name: string) => ({ id: name, name });
const team = [
  {
    title: 'Office',
    data: [
      { id: 1, name: 'Zoé Tremblay' },
      { id: 2, name: 'Ann Smith' },
    ],
  },
  {
    title: 'Maintenance',
    data: [
      { id: 3, name: 'Marc Gagnon' },
      { id: 4, name: 'Lee Wong' },
    ],
  },
];

export default function MultiPickerSamples() {
  const [tags, setTags] = useState(['Urgent', 'Winter', 'Roof'].map(toTag));
  const [chosen, setChosen] = useState<string[]>(['Urgent']);
  const [people, setPeople] = useState<number[]>([1]);
  const [isAsking, setIsAsking] = useState(false);
  const [answer, setAnswer] = useState('');
  const { email, sms, voice } = strings.ticketChat.notificationDialog.options;
  const { ticketPrintOptions } = strings.selectValues;
  const flat = {
    options: tags,
    selectedOptionIds: chosen,
    onSelectedOptionIdsChange: setChosen,
    placeholder: strings.tags.tags,
  };
  const sections = {
    title: strings.tenants.title,
    placeholder: strings.tenants.title,
    options: team,
    selectedOptionIds: people,
    onSelectedOptionIdsChange: setPeople,
    canSelectAll: true,
  };

  return (
    <>
      <Sample
        name="MultiSelectPicker"
        when="Tags, and others of a plain list; here with new ones, with locked ones, disabled, loading and wrong."
      >
        <View style={{ gap: 10 }}>
          <MultiSelectPicker
            {...flat}
            label={strings.tags.tags}
            canCreateTags
            onCreateTag={(tag) => setTags([...tags, toTag(tag)])}
          />
          <MultiSelectPicker {...flat} canRemoveInitial={false} initialSelectedOptionsIds={['Urgent']} />
          <MultiSelectPicker {...flat} disabled />
          <MultiSelectPicker {...flat} options={null} error={strings.errors.fieldRequired} />
        </View>
      </Sample>
      <Sample
        name="MultiSelectSectionPicker"
        when="Several people or records, in groups; here free, with a locked one, for more only."
      >
        <View style={{ gap: 10 }}>
          <MultiSelectSectionPicker {...sections} createTitle={strings.common.create} />
          <MultiSelectSectionPicker {...sections} cannotRemoveIds={[1]} />
          <MultiSelectSectionPicker {...sections} canRemoveInitial={false} />
        </View>
      </Sample>
      <Sample name="CheckBoxDialog" when="Asks what to include; noDialog puts the same boxes on a page.">
        <SecondaryButton
          title={strings.ticketDetail.export.defaultPrint.btn}
          onPress={() => setIsAsking(true)}
        />
        <Text>{answer}</Text>
        <CheckBoxDialog
          noDialog
          withSubTitle
          options={Object.entries({ email, sms, voice }).map(([value, name]) => ({ value, name }))}
        />
      </Sample>
      <CheckBoxDialog
        isVisible={isAsking}
        title={strings.ticketDetail.export.defaultPrint.title}
        isLargeText
        selectAll="printAllInformation"
        isForTicketPrint
        options={[
          ...Object.entries(ticketPrintOptions).map(([value, name]) => ({ value, name })),
          { value: 'SeparateLine' },
          { value: 'showTenantOnly', name: strings.tenants.title },
        ]}
        issueTenantUser={team.flatMap(({ data }) => data)}
        onCancel={() => setIsAsking(false)}
        onConfirm={(_id, values, _data, tenantIds) => {
          setIsAsking(false);
          setAnswer([...values, ...tenantIds].join(', '));
        }}
      />
    </>
  );
}
