import { View } from 'react-native';
import { Icon } from 'react-native-paper';
import { OutlineButton } from '#/components/buttons/OutlineButton';
import { BoardCard } from '#/components/cards/BoardCard';
import { CountLine, CountLines } from '#/components/cards/CountLine';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { config } from '#/core/config';
import { secondsToHHMMSS } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { openURL } from '#/platform/links';

/** The figures that the server sends beside the calls and texts. */
export interface CallFigures {
  summaryCard?: {
    countOfText?: number;
    averageCallDuration?: number;
    [countOfCalls: string]: number | undefined;
  } | null;
  channelCard?: { listingChannelName: string; count: number }[] | null;
  substatusCard?: { subStatus: string; count: number }[] | null;
}

/** The page about call tracking on the listing platform's own site; nothing while no setting names it. */
const platformPage = () => {
  const site = config.listingPlatformUrl.replace(/\/$/, '');
  return site && `${site}${strings.getLanguage() === 'fr' ? '/fr' : ''}/software/lead-automation`;
};

function QuorvaneCard() {
  const { quorvane, callTrackingAvailable } = strings.callsAndTextsLogs.dashboard;
  const page = platformPage();
  return (
    <BoardCard title={quorvane}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <Icon source="phone-in-talk-outline" size={32} color={Colors.mountainMeadow} />
        <Text style={{ flex: 1, fontSize: 15, lineHeight: 20 }}>{callTrackingAvailable}</Text>
        {!!page && (
          <OutlineButton
            isSmall
            title={strings.common['learn-more']}
            titleColor={Colors.mountainMeadow}
            borderColor={Colors.mountainMeadow}
            onPress={() => openURL(page)}
          />
        )}
      </View>
    </BoardCard>
  );
}

/** Above the calls and texts: how many there are, where they come from and how far they are. */
export function CallBoard({ data }: { data: CallFigures }) {
  const texts = strings.callsAndTextsLogs.dashboard;
  const { summaryCard, channelCard, substatusCard } = data;
  // Whatever the server calls the number of calls, it is the one that is left.
  const { countOfText, averageCallDuration, ...others } = summaryCard ?? {};

  const totals = () => (
    <BoardCard title={texts.totalCallAndTexts}>
      <CountLines>
        <CountLine label={texts.calls} value={Object.values(others)[0]} />
        <CountLine
          label={texts.avageCallTime}
          value={summaryCard && secondsToHHMMSS(averageCallDuration ?? 0)}
        />
        <CountLine label={texts.texts} value={countOfText} />
      </CountLines>
    </BoardCard>
  );
  const pie = (title: string, counts: [string, number][] = []) => (
    <PieChartCard
      flatValues
      title={title}
      data={counts.map(([name, value], index) => ({
        title: name,
        value,
        color: Colors.pieCardColors[index % Colors.pieCardColors.length],
      }))}
    />
  );
  return (
    <SummaryBoard
      listData={[
        { key: 'totals', render: totals },
        {
          key: 'channels',
          render: () =>
            pie(
              texts.callsPerChannel,
              channelCard?.map(({ listingChannelName, count }) => [listingChannelName, count]),
            ),
        },
        {
          key: 'statuses',
          render: () =>
            pie(
              texts.callsPerStatus,
              substatusCard?.map(({ subStatus, count }) => [subStatus, count]),
            ),
        },
        { key: 'platform', render: () => <QuorvaneCard /> },
      ]}
    />
  );
}
