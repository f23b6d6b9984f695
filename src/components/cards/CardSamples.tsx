import { View } from 'react-native';
import { ListItem } from '#/components/lists/ListItem';
import { Sample } from '#/components/Sample';
import { Colors } from '#/components/theme/Colors';
import { KeyValueCard } from '#/core/records/KeyValueCard';
import { Card } from './Card';
import { CountLine } from './CountLine';
import { GenericCard } from './GenericCard';
import { GroupCard } from './GroupCard';
import { HeaderTitle } from './HeaderTitle';
import { KeyValueRow } from './KeyValueRow';
import { PieChartCard } from './PieChartCard';
import { ProgressLine } from './ProgressLine';
import { SummaryBoard } from './SummaryBoard';
import { Table } from './Table';
import { Timeline } from './Timeline';

const rows = [
  KeyValueCard.state('Tenant', 'Élise Tremblay'),
  KeyValueCard.state('E-mail', 'elise@sample.test', null, false, false, null, true),
  KeyValueCard.state('Phone', '+15145551000 ext. 12', null, false, false, null, false, true),
  KeyValueCard.state('Notes', 'Rings <b>twice</b>,<br>then waits.', null, true, true),
];
const slices = [
  { title: 'Urgent', value: 3, color: Colors.red },
  { title: 'Serious', value: 5, color: Colors.orange },
  { title: 'Normal', value: 12, color: Colors.governorBay },
];

export default function CardSamples() {
  return (
    <View style={{ margin: -20, padding: 20, backgroundColor: 'rgb(241, 241, 244)' }}>
      <Sample name="Card" when="The facts of a record, as its model lists them.">
        <Card title="Card" data={rows} badge="Badge" onMoreClick={() => {}} />
      </Sample>
      <Sample name="GroupCard" when="The same facts under several headings.">
        <GroupCard
          title="GroupCard"
          data={[
            { title: 'Recipients', items: rows.slice(0, 1), titleClickHandler: () => {} },
            { title: 'Assignees', items: rows.slice(1, 3) },
          ]}
        />
      </Sample>
      <Sample name="GenericCard" when="Anything else on a page: forms, lists, what can be folded.">
        <GenericCard title="GenericCard" isCollapse isOpen>
          <KeyValueRow title="Status" value="Open -> Resolved" isTextContentUpdated />
          <KeyValueRow value="Lease #3001" keyDotColor={Colors.green} />
        </GenericCard>
      </Sample>
      <Sample name="PieChartCard" when="How a total is made up.">
        <PieChartCard title="PieChartCard" data={slices} flatValues />
      </Sample>
      <Sample name="CountLine" when="A figure of a summary.">
        <CountLine label="Open" value={7} />
      </Sample>
      <Sample name="ProgressLine" when="How far something is.">
        <ProgressLine percent={40} text="40%" />
      </Sample>
      <Sample name="SummaryBoard" when="Several summaries above a list, one a page.">
        <SummaryBoard
          listData={['One', 'Two', 'Three'].map((key) => ({
            key,
            render: () => <Card title={`SummaryBoard ${key}`} data={rows.slice(0, 1)} />,
          }))}
        />
      </Sample>
      <Sample name="ListItem" when="The row of a list, with a title and some values.">
        <ListItem isCard title="Lease #3001" rows={<KeyValueRow title="Rent" value="$ 1,200.00" />} />
      </Sample>
      <Sample name="HeaderTitle" when="Heads a section that has cards or a list of its own.">
        <HeaderTitle title="HeaderTitle" titleSuffix="(3)" action="Add" onActionPress={() => {}} />
      </Sample>
      <View style={{ padding: 20, marginHorizontal: -10, backgroundColor: 'white' }}>
        <Sample name="Timeline" when="What happened to a record, and when.">
          <Timeline
            data={[
              {
                isNew: true,
                title: 'Moved',
                content: [{ key: 'City', value: 'Laval -> Gatineau', isTextContentUpdated: true }],
              },
              { title: 'Reported', content: [{ key: 'By', value: 'elise@sample.test', isEmail: true }] },
            ]}
          />
        </Sample>
        <Sample name="Table" when="A few columns of short values, five rows at a time.">
          <Table
            headers={[{ name: 'Building', width: '60%' }, { name: 'Units' }]}
            data={Array.from({ length: 7 }, (_, index) => ({
              name: { value: `Building ${index + 1}` },
              units: { value: index + 10 },
            }))}
          />
        </Sample>
      </View>
    </View>
  );
}
