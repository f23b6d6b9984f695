import type { ComponentProps } from 'react';
import { useState } from 'react';
import { Icon } from 'react-native-paper';
import { Field } from '#/components/forms/Field';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { BottomModalSelect } from './BottomModalSelect';
import { MultiGroupSingleSelectPicker } from './MultiGroupSingleSelectPicker';
import { SelectDropdownComponent } from './SelectDropdownComponent';
import { SingleSelectPicker } from './SingleSelectPicker';

const tasks = ['Painting', 'Plumbing', 'Snow removal', 'Lock change', 'Inspection before moving out'].map(
  (name, value) => ({ name, value, suffix: value === 1 ? '(2 h)' : undefined, hasSuffix: value === 2 }),
);
const units = [
  {
    title: 'Vacant',
    data: [101, 102].map((unit) => ({ value: unit, name: `${unit}`, secondName: '12 Elm St.' })),
  },
  { title: 'Occupied', data: [{ value: 201, name: '201', secondName: '3400 Sherbrooke St. West' }] },
];
const conversations = [
  {
    value: 1,
    name: 'conversation',
    item: {
      messageContent: '<p>Hello, is the unit free?</p>',
      unitName: '101',
      messageDate: '2026-03-05',
      buildingName: 'Elm',
    },
  },
  { value: 2, name: 'New conversation' },
];
const buildings = Array.from({ length: 200 }, (_, index) => ({
  id: index + 1,
  name: `${100 + index} Elm Street`,
}));
const vendors = [
  { title: 'Plumbers', data: [{ id: 1, name: 'Blue Pipe' }] },
  {
    title: 'Painters',
    data: [
      { id: 2, name: 'Fresh Coat' },
      { id: 3, name: 'Côté et filles' },
    ],
  },
];

export default function SinglePickerSamples() {
  const [task, setTask] = useState<unknown>(1);
  const [other, setOther] = useState<{ key?: unknown; name?: string }>({});
  const [id, setId] = useState<unknown>();
  const { Unit, Building, create } = strings.common;
  const { fieldRequired } = strings.errors;
  const select: ComponentProps<typeof BottomModalSelect> = {
    options: tasks,
    value: task,
    onValueChange: setTask,
    placeholder: strings.common.Details,
  };
  const sections = {
    ...select,
    isAutoClose: true,
    value: other.key,
    onValueChange: (key: unknown, name: string) => setOther({ key, name }),
  };

  return (
    <>
      <Sample
        name="BottomModalSelect"
        when="One of many options, in a sheet that searches them. A second tap takes the choice back, or closes the sheet of a required field."
      >
        <BottomModalSelect
          {...select}
          title={strings.common.Details}
          isRequired
          optionSuffixView={<Icon source="snowflake" size={20} color={Colors.ceruleanBlue} />}
        />
        <BottomModalSelect
          {...select}
          isAutoClose
          isUseCloseIcon
          modalLeftTitle={strings.common.Details}
          onChangeConfirmText={strings.common.cancel}
        />
      </Sample>
      <Sample name="BottomModalSelect that is disabled, loading, wrong">
        <BottomModalSelect {...select} disabled />
        <BottomModalSelect {...select} loading />
        <BottomModalSelect
          {...select}
          value={null}
          submitted
          requirements={{ isValid: (value) => value != null, errorMessage: fieldRequired }}
        />
      </Sample>
      <Sample name="BottomModalSelect with sections, and with rows of their own">
        <BottomModalSelect
          {...sections}
          options={units}
          isSectionList
          itemName="LeadUnit"
          title={Unit}
          onCreateOption={() => {}}
          createOptionButtonTitle={create}
        />
        <BottomModalSelect {...sections} options={conversations} itemName="InquiryConversation" />
      </Sample>
      <Sample
        name="SingleSelectPicker in a Field"
        when="The same in a dialog, beside other fields that open dialogs. Field titles what has no title."
      >
        <Field title={Building}>
          <SingleSelectPicker
            title={Building}
            placeholder={Building}
            options={buildings}
            selectedOptionId={id}
            onSelectedOptionIdChange={setId}
          />
        </Field>
      </Sample>
      <Sample name="MultiGroupSingleSelectPicker" when="One option out of several groups, or a new one.">
        <MultiGroupSingleSelectPicker
          title={strings.vendors.title}
          placeholder={strings.vendors.title}
          options={vendors}
          selectedOptionId={id}
          onSelectedOptionIdChange={setId}
          createTitle={create}
          error={fieldRequired}
        />
      </Sample>
      <Sample name="SelectDropdownComponent" when="Narrows a list to one kind, in a corner of its head.">
        <SelectDropdownComponent data={['All', 'Internal', 'External']} onSelect={() => {}} />
      </Sample>
    </>
  );
}
