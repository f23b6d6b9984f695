import { ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Card } from '#/components/cards/Card';
import { ListFooter } from '#/components/lists/ListFooter';
import { NotLoaded } from '#/components/loading/NotLoaded';
import { PullToRefresh } from '#/components/loading/PullToRefresh';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import type { RateScoreName } from '#/core/records/RateScore';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { useRecord } from '#/frame/useRecord';
import { userSelectors } from '#/frame/user';
import type { RatingDashboard } from '../TicketRating';
import { TicketRating } from '../TicketRating';
import { ticketRating } from '../ticketSlices';
import { CompanyAverage } from './CompanyAverage';
import { RatingOverview } from './RatingOverview';

const service = new DataService(TicketRating('SUMMARY'));

/** How tenants rate the user's tickets and the company's. A tap on a score lists its ratings. */
export default function RatingSummary() {
  const dispatch = useDispatch();
  const { profile } = useSelector(userSelectors.getCurrent);
  const record = useRecord<RatingDashboard>(service, undefined, { isPart: true });
  const { summary: texts } = strings.tickets;

  const showRatings = (score: RateScoreName) => {
    const { rateScoreDisplay: key } = FilterProperty.RatingKeys;
    const filter = FilterProperty.state(key, strings.ticketRating.row.rateScoreDisplay, 'LIST');
    dispatch(ticketRating.actions.setInitialFilters([{ ...filter, value: [score] }]));
    NavigationManager.panel.goTo('RatingList');
  };

  const { data, reload } = record;
  if (!data) return <NotLoaded {...record} />;
  return (
    <ScrollView refreshControl={<PullToRefresh reload={reload} />}>
      <Card
        title={texts.avgRatingNoLimitTitle}
        data={[
          {
            render: () => (
              <View>
                <Text style={{ color: Colors.MONO_2 }}>{texts.avgRatingEmployee}</Text>
                <RatingOverview
                  avgTitle={texts.yourAvg}
                  data={data}
                  ratingScore={data.averageRatingScoreOfEmployee}
                  ratingValue={data.averageRatingScoreValueOfEmployee}
                  onPress={showRatings}
                />
              </View>
            ),
          },
          {
            render: () => (
              <CompanyAverage
                companyName={profile?.accountName ?? ''}
                averageRating={data.averageRatingScoreOfCompany}
                averageRatingValue={data.averageRatingScoreValueOfCompany}
              />
            ),
          },
        ]}
      />
      <ListFooter />
    </ScrollView>
  );
}
