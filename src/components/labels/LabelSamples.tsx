import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { strings } from '#/core/texts/strings';
import { AlertLabel } from './AlertLabel';
import { BadgeItem } from './BadgeItem';
import { BillTypeTag } from './BillTypeTag';
import { MyHelperText } from './MyHelperText';
import { Separator } from './Separator';
import { StatusTag } from './StatusTag';
import { Tag } from './Tag';
import { TagOutline } from './TagOutline';
import { TextLabel } from './TextLabel';
import { TipsRow } from './TipsRow';

export default function LabelSamples() {
  const { dateOfBirth, locationTrackingInformation, profileLocationTrackingTips } = strings.common;

  return (
    <>
      <Sample name="TextLabel, MyHelperText" when="Above and below a field that brings none of its own.">
        <TextLabel title={dateOfBirth} isRequired />
        <TextLabel title={dateOfBirth} />
        <MyHelperText type="error" visible>
          {strings.errors.fieldRequired}
        </MyHelperText>
      </Sample>
      <Sample name="AlertLabel" when="Warns before something is sent.">
        <AlertLabel text={profileLocationTrackingTips} />
      </Sample>
      <Sample
        name="TipsRow"
        when="Explains what follows; in another colour when that means something on its page."
      >
        <TipsRow title={locationTrackingInformation} />
        <TipsRow
          title={locationTrackingInformation}
          color={Colors.orange_6}
          tintColor={Colors.orange_1}
          textIsBold
        />
      </Sample>
      <Sample name="Separator" when="A line between parts.">
        <Separator />
      </Sample>
      <Sample name="Tag" when="The status of a record.">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {['red', 'green', 'blue', 'orange', 'grey', 'purple'].map((color) => (
            <Tag key={color} text={color} tagColor={color} />
          ))}
        </View>
      </Sample>
      <Sample name="BillTypeTag" when="Who pays for working time or for a bill.">
        <View style={{ gap: 8 }}>
          {['NonBillable', 'BillableToOwner', 'BillableToOccupant'].map((type) => (
            <BillTypeTag key={type} billType={type} />
          ))}
        </View>
      </Sample>
      <Sample name="TagOutline" when="A status whose record names one of these colours.">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {['cyan', 'gold', 'lime', 'pink', 'volcano'].map((color) => (
            <TagOutline key={color} text={color} color={color} />
          ))}
        </View>
      </Sample>
      <Sample
        name="StatusTag"
        when="The status of a call, an application or a lease, as the server names it."
      >
        <View style={{ flexDirection: 'row', gap: 8 }}>
          {['Open', 'Closed', 'Completed', 'Cancelled'].map((status) => (
            <StatusTag key={status} text={status} />
          ))}
        </View>
      </Sample>
      <Sample name="BadgeItem" when="A flag beside a name.">
        <BadgeItem text="BadgeItem" color={Colors.governorBay} />
      </Sample>
    </>
  );
}
