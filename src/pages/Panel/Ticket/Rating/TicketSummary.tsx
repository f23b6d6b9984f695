import { RefreshControl, ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Card } from '#/components/cards/Card';
import { ListFooter } from '#/components/lists/ListFooter';
import { LoadFailed } from '#/components/lists/LoadFailed';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { NavigationManager } from '#/frame/NavigationManager';
import { userSelectors } from '#/frame/user';
import { useDetails } from '../List/useDetails';
import type { RateScoreName } from '../Rating';
import type { RatingDashboard } from '../TicketRating';
import { TicketRating } from '../TicketRating';
import { ticketRating } from '../ticketSlices';
import { AverageCompanyRating } from './AverageCompanyRating';
import { RatingOverview } from './RatingOverview';

const service = new DataService(TicketRating('SUMMARY'));

/** How tenants rate the user's tickets and the company's. A tap on a score lists its ratings. */
export default function TicketSummary() {
  const dispatch = useDispatch();
  const { profile } = useSelector(userSelectors.getCurrent);
  const { data, isLoading, error, load } = useDetails<RatingDashboard>(service);
  const { summary: texts } = strings.tickets;

  const showRatings = (score: RateScoreName) => {
    const { rateScoreDisplay: key } = FilterProperty.RatingKeys;
    const filter = FilterProperty.state(key, strings.ticketRating.row.rateScoreDisplay, 'LIST');
    dispatch(ticketRating.actions.setInitialFilters([{ ...filter, value: [score] }]));
    NavigationManager.panel.goTo('RatingList');
  };

  if (!data)
    return isLoading ? <ListFooter isEndLoading /> : <LoadFailed message={error ?? ''} onRetry={load} />;
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={isLoading} onRefresh={load} />}>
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
              <AverageCompanyRating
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
