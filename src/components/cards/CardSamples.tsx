import { View } from 'react-native';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { BadgeItem } from './BadgeItem';
import { Card } from './Card';
import { GenericCard } from './GenericCard';
import { GroupCard } from './GroupCard';
import { HeaderTitle } from './HeaderTitle';
import { HtmlText } from './HtmlText';
import { KeyValueRow } from './KeyValueRow';
import { PieChartCard } from './PieChartCard';
import { SmallBadgeItem } from './SmallBadgeItem';
import { SummaryBoard } from './SummaryBoard';
import { Table } from './Table';
import { Tag } from './Tag';
import { TagOutline } from './TagOutline';
import { Timeline } from './Timeline';

const rows = [
  KeyValueCard.state('Tenant', 'Élise Tremblay'),
  KeyValueCard.state('E-mail', 'elise@sample.test', null, false, false, null, true),
  KeyValueCard.state('Phone', '+15145551000', null, false, false, null, false, true),
  KeyValueCard.state('Notes', 'Rings <b>twice</b>,<br>then waits.', null, true, true),
];
const slices = [
  { title: 'Urgent', value: 3, color: Colors.red },
  { title: 'Serious', value: 5, color: Colors.orange },
  { title: 'Normal', value: 12, color: Colors.governorBay },
];

const longText =
  'The heater <b>rattles</b> &amp; leaks. It began on Monday night, and since then nobody has slept well.';

export default function CardSamples() {
  return (
    <View style={{ marginHorizontal: -20, backgroundColor: 'rgb(241, 241, 244)' }}>
      <Card title="Card" data={rows} badge="Badge" onMoreClick={() => {}} />
      <GenericCard title="GenericCard" isCollapse isOpen>
        <KeyValueRow title="Status" value="Open -> Resolved" isTextContentUpdated />
        <KeyValueRow value="Lease #3001" keyDotColor={Colors.green} />
      </GenericCard>
      <GroupCard
        title="GroupCard"
        data={[
          { title: 'Recipients', items: rows.slice(0, 1), titleClickHandler: () => {} },
          { title: 'Assignees', items: rows.slice(1, 3) },
        ]}
      />
      <PieChartCard title="PieChartCard" data={slices} flatValues />
      <SummaryBoard
        listData={['One', 'Two', 'Three'].map((key) => ({
          key,
          render: () => <Card title={`SummaryBoard ${key}`} data={rows.slice(0, 1)} />,
        }))}
      />
      <View style={{ padding: 20, backgroundColor: 'white', marginTop: 15 }}>
        <Sample name="Tags and badges">
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
            {['red', 'green', 'blue', 'orange', 'grey', 'purple'].map((color) => (
              <Tag key={color} text={color} tagColor={color} />
            ))}
            {['cyan', 'gold', 'lime', 'pink', 'volcano'].map((color) => (
              <TagOutline key={color} text={color} color={color} />
            ))}
            <BadgeItem text="BadgeItem" color={Colors.governorBay} />
            <SmallBadgeItem text="Small" backgroundColor={Colors.success} />
          </View>
        </Sample>
        <Sample name="Timeline">
          <Timeline
            data={[
              { isNew: true, title: 'Reported', content: [{ key: 'By', value: 'Élise' }] },
              { title: 'Assigned', content: [{ key: 'To', value: 'Victor Lemay' }] },
            ]}
          />
        </Sample>
        <Sample name="Table">
          <Table
            headers={[{ name: 'Building', width: '60%' }, { name: 'Units' }]}
            data={Array.from({ length: 7 }, (_, index) => ({
              name: { value: `Building ${index + 1}` },
              units: { value: index + 10 },
            }))}
          />
        </Sample>
        <Sample name="HtmlText">
          <HtmlText canCollapse textLimit={60}>
            {longText}
          </HtmlText>
        </Sample>
      </View>
      <HeaderTitle title="HeaderTitle" titleSuffix="(3)" action="Add" onActionPress={() => {}} />
    </View>
  );
}
