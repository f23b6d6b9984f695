import { Fragment } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PrimaryButton } from '#/components/buttons/PrimaryButton';
import { GenericCard } from '#/components/cards/GenericCard';
import { Separator } from '#/components/labels/Separator';
import { Colors } from '#/components/theme/Colors';
import { Text } from '#/components/theme/Text';
import type { Dayjs } from '#/core/dates';
import { dayjs, readDate } from '#/core/dates';
import { toDateDisplayFormat } from '#/core/formats';
import { strings } from '#/core/texts/strings';
import { useNow } from '#/frame/useNow';
import { userSelectors } from '#/frame/user';
import type { ShowingJson } from '../Showing';
import { dayOfShowing } from '../Showing';
import { ShowingStatusTag } from '../ShowingStatusTag';
import { scheduleShowing } from '../scheduleShowing';
import { NothingYet } from './NothingYet';

/** When a lead contact visits, or how the visit went, with the way to the next one. */
export function ShowingsCard(props: { leadContactId: number; showings: ShowingJson[] }) {
  const { leadContactId, showings } = props;
  const { profile } = useSelector(userSelectors.getCurrent);
  const texts = strings.inquiryDetail;
  return (
    <GenericCard title={texts.information.bookedShowings}>
      {!showings.length && <NothingYet icon="calendar-blank-outline" text={texts.noShowingLinked} />}
      {showings.map((showing, index) => {
        const { showingId, showingStatus, showingResult } = showing;
        const start = readDate(showing.showingStartTime);
        return (
          <Fragment key={showingId}>
            {index > 0 && <Separator styles={{ marginVertical: 10 }} />}
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 }}>
              <ShowingStatusTag value={showingStatus} />
              <Text style={{ color: Colors.label }}>{toDateDisplayFormat(dayOfShowing(showing), 'L')}</Text>
              <Text style={{ fontWeight: '600' }}>{start.format('LT')}</Text>
              <Outcome start={start} result={showingResult} />
            </View>
          </Fragment>
        );
      })}
      <View style={{ marginTop: 10 }}>
        <PrimaryButton
          title={strings.showing.createTitle}
          onPress={() => scheduleShowing(profile, { leadContactId })}
        />
      </View>
    </GenericCard>
  );
}

/** How soon a visit is, and after it how it went. */
function Outcome({ start, result }: { start: Dayjs; result?: string | null }) {
  const ahead = useNow(() => start.isAfter(dayjs()) && start.fromNow());
  if (!ahead) return <ShowingStatusTag kind="result" value={result} />;
  return <Text style={{ color: Colors.mountainMeadow }}>{ahead}</Text>;
}
