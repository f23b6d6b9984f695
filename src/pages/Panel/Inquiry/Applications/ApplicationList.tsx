import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '#/app/store';
import { CreateButton } from '#/components/buttons/CreateButton';
import { PieChartCard } from '#/components/cards/PieChartCard';
import { SummaryBoard } from '#/components/cards/SummaryBoard';
import { SearchList } from '#/components/lists/SearchList';
import { strings } from '#/core/texts/strings';
import { DataService } from '#/frame/DataService';
import { useLoader } from '#/frame/loader';
import { NavigationManager } from '#/frame/NavigationManager';
import type { ApplicationRow } from '../Application';
import { Application } from '../Application';
import { ApplicationListItem } from './ApplicationListItem';
import type { StageCount } from './FunnelCard';
import { FunnelCard } from './FunnelCard';

interface Figures {
  rentalApplicationStageStatistics?: StageCount[] | null;
  rentalApplicationStageFunnel?: StageCount[] | null;
}

/** Who has applied for a lease, and how far each application is. */
export default function ApplicationList() {
  const service = new DataService<ApplicationRow>(Application, useLoader());
  const reloadCount = useSelector(({ panel }: RootState) => panel.application.reloadCount);
  const [permissions, setPermissions] = useState<{ canCreateRentalApplications?: boolean } | null>();
  const [figures, setFigures] = useState<Figures>();
  const texts = strings.application.application;
  return (
    <View style={{ flex: 1 }}>
      <SearchList
        service={service}
        renderItem={(row) => <ApplicationListItem {...row} />}
        isCardItem
        isUsingNewFilters
        plusHeader={
          <SummaryBoard
            listData={[
              {
                key: 'stages',
                render: () => (
                  <PieChartCard
                    flatValues
                    title={texts.applicationOverview}
                    data={(figures?.rentalApplicationStageStatistics ?? []).map(
                      ({ stageName, rentalApplicationCount, stageColor }) => ({
                        title: stageName,
                        value: rentalApplicationCount,
                        color: stageColor,
                      }),
                    )}
                  />
                ),
              },
              {
                key: 'funnel',
                render: () => (
                  <FunnelCard
                    title={texts.applicationConversionFunnel}
                    stages={figures?.rentalApplicationStageFunnel ?? []}
                  />
                ),
              },
            ]}
          />
        }
        updateSummaryBoard={setFigures}
        shouldResync={reloadCount}
        onSynced={setPermissions}
      />
      {permissions?.canCreateRentalApplications && !!figures && (
        <CreateButton
          label={texts.startApplication}
          onPress={() => NavigationManager.panel.goTo('ApplicationCreate')}
        />
      )}
    </View>
  );
}
