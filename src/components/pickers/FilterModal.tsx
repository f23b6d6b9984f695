import { useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { BottomModal } from '#/components/theme/BottomModal';
import { useDebounced } from '#/components/theme/useDebounced';
import { FilterProperty } from '#/core/filters/FilterProperty';
import { LeftScreen } from './LeftScreen';
import { RightScreen } from './RightScreen';
import { useFreshStart } from './useFreshStart';

type Props = {
  filters?: FilterProperty[] | null;
  isVisible: boolean;
  /** Receives the filters once the sheet has closed. */
  submit: (filters: FilterProperty[]) => void;
  /** Receives how many filters are set. */
  onClose: (count: number) => void;
  listViewName?: string;
};

const countSet = (filters: FilterProperty[]) => filters.filter(FilterProperty.isSet).length;

/** Edits the filters of a list: all of them on one page, a single one on the next. */
export function FilterModal({ filters: given, isVisible, submit, onClose, listViewName }: Props) {
  const { width } = useWindowDimensions();
  const [filters, setFilters] = useState(given ?? []);
  const [lastFilters, setLastFilters] = useState(filters);
  const [openKey, setOpenKey] = useState<string | null>(null);
  const pager = useRef<ScrollView>(null);
  const hasReachedEnd = useRef(false);
  const submitLater = useDebounced(submit, 350);

  useFreshStart(true, given, () => {
    setFilters(given ?? []);
    setLastFilters(given ?? []);
  });
  useFreshStart(isVisible, null, () => setOpenKey(null));

  const apply = (newest: FilterProperty[]) => {
    setFilters(newest);
    setLastFilters(newest);
    onClose(countSet(newest));
    submitLater(newest);
  };
  const handleCancel = () => {
    setFilters(lastFilters);
    onClose(countSet(lastFilters));
  };
  const handleBack = () => (openKey ? pager.current?.scrollTo({ x: 0 }) : handleCancel());
  const handleDone = () => apply(filters);
  const handleSelect = (key: string, value: any, item?: any) =>
    setFilters(
      filters.map((filter) => (filter.key === key ? FilterProperty.setValue(filter, value, item) : filter)),
    );

  const openFilter = filters.find(({ key }) => key === openKey);
  return (
    <BottomModal isVisible={isVisible} onBackdropPress={handleCancel} onBackButtonPress={handleBack}>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        scrollEnabled={!!openKey}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        // The second page exists while it is in sight, and on its way.
        onContentSizeChange={(contentWidth) => contentWidth > width && pager.current?.scrollToEnd()}
        onScroll={({ nativeEvent }) => {
          const { x } = nativeEvent.contentOffset;
          if (x >= width - 1) hasReachedEnd.current = true;
          if (x > 0 || !hasReachedEnd.current) return;
          hasReachedEnd.current = false;
          setOpenKey(null);
        }}
      >
        <View style={{ width }}>
          <LeftScreen
            filters={filters}
            onCancel={handleCancel}
            onClearAll={() => apply(filters.map(FilterProperty.clear))}
            onDone={handleDone}
            onPress={(key) => {
              hasReachedEnd.current = false;
              setOpenKey(key);
            }}
            onSelect={handleSelect}
            listViewName={listViewName}
          />
        </View>
        {openFilter && (
          <View style={{ width }}>
            <RightScreen
              selectedFilter={openFilter}
              onBack={handleBack}
              onDone={handleDone}
              onSelect={handleSelect}
              listViewName={listViewName}
            />
          </View>
        )}
      </ScrollView>
    </BottomModal>
  );
}
