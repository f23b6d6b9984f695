import { useEffect, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { BottomModal } from '#/components/dialogs/BottomModal';
import { ModalBar } from '#/components/dialogs/ModalBar';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import { useDebounced } from '#/components/inputs/useDebounced';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { FilterOverview } from './FilterOverview';
import { FilterValues } from './FilterValues';
import type { ListView } from './filterNames';

type Props = {
  filters?: FilterProperty[] | null;
  isVisible: boolean;
  /** Receives the filters once the sheet has closed. */
  submit: (filters: FilterProperty[]) => void;
  /** Receives how many filters are set. */
  onClose: (count: number) => void;
  listViewName?: ListView;
};

const countSet = (filters: FilterProperty[]) => filters.filter(FilterProperty.isSet).length;
const noPage = { key: '', isOpen: false };

/** Edits the filters of a list: all of them on one page, a single one on the next. */
export function FilterModal({ filters: given, isVisible, submit, onClose, listViewName }: Props) {
  const { width } = useWindowDimensions();
  // What was changed since the sheet opened, by key: fresh options may arrive meanwhile.
  const [edits, setEdits] = useState<Record<string, FilterProperty['value']>>({});
  // The filter on the second page, which stays drawn while the page slides away.
  const [page, setPage] = useState(noPage);
  const pager = useRef<ScrollViewInstance>(null);
  const submitLater = useDebounced(submit, 350);

  useFreshStart(isVisible, null, () => {
    setEdits({});
    setPage(noPage);
  });
  useEffect(() => pager.current?.scrollTo({ x: page.isOpen ? width : 0 }), [page, width]);

  const filters = (given ?? []).map((filter) =>
    filter.key in edits ? { ...filter, value: edits[filter.key] } : filter,
  );
  const openFilter = filters.find(({ key }) => key === page.key);

  const apply = (newest: FilterProperty[]) => {
    setEdits(Object.fromEntries(newest.map(({ key, value }) => [key, value])));
    onClose(countSet(newest));
    submitLater(newest);
  };
  const handleCancel = () => onClose(countSet(given ?? []));
  const handleBack = () => (page.isOpen ? setPage({ ...page, isOpen: false }) : handleCancel());
  const handleDone = () => apply(filters);
  const handleSelect = (key: string, value: any, item?: any) => {
    const filter = filters.find((one) => one.key === key)!;
    setEdits({ ...edits, [key]: FilterProperty.setValue(filter, value, item).value });
  };

  // In a browser it would else be as high as all that it holds, and nothing would scroll.
  const side = { width, maxHeight: '100%' } as const;
  return (
    <BottomModal isVisible={isVisible} onBackdropPress={handleCancel} onBackButtonPress={handleBack}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={page.isOpen}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          if (nativeEvent.contentOffset.x <= 0 && page.key && !page.isOpen) setPage(noPage);
        }}
        // A swipe goes back too.
        onMomentumScrollEnd={({ nativeEvent }) => {
          if (nativeEvent.contentOffset.x <= 0) setPage(noPage);
        }}
      >
        <View style={side}>
          <FilterOverview
            filters={filters}
            onCancel={handleCancel}
            onClearAll={() => apply(filters.map(FilterProperty.clear))}
            onDone={handleDone}
            onPress={(key) => setPage({ key, isOpen: true })}
            onSelect={handleSelect}
            listViewName={listViewName}
          />
        </View>
        <View style={side}>
          {openFilter && (
            <>
              <ModalBar title={openFilter.name} onBack={handleBack} onDone={handleDone} />
              <FilterValues
                key={openFilter.key}
                filter={openFilter}
                onSelect={handleSelect}
                listViewName={listViewName}
              />
            </>
          )}
        </View>
      </ScrollView>
    </BottomModal>
  );
}
