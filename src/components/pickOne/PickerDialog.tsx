import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';
import { useFreshStart } from '#/components/dialogs/useFreshStart';
import { OptionsDialog } from '#/components/pickSeveral/OptionsDialog';
import { constants } from '#/core/constants';
import type { IdNameOption } from '#/core/records/IdNameOption';
import type { DataService } from '#/frame/DataService';

type Props = {
  visible: boolean;
  title?: string;
  options?: IdNameOption[];
  initialSelectedOptionsId?: unknown;
  onDismiss: () => void;
  /** The id is null when nothing is ticked; the name comes with a new choice only. */
  onSubmit: (id: any, name?: string) => void;
  itemRender?: (option: any) => ReactNode;
  /** Searches the records of `service` in place of showing `options`. */
  hasSearchHeader?: boolean;
  service?: Pick<DataService<any>, 'fetchData'>;
  isConnected?: boolean;
};

/** Asks for one option, or for one record found on the server. */
export function PickerDialog({
  visible,
  title,
  options = [],
  initialSelectedOptionsId = null,
  onDismiss,
  onSubmit,
  itemRender,
  hasSearchHeader,
  service,
  isConnected = true,
}: Props) {
  const [selected, setSelected] = useState<{ id: unknown; name?: string }>({ id: null });
  const [search, setSearch] = useState('');
  const [found, setFound] = useState<IdNameOption[]>([]);
  const [isLoading, setIsLoading] = useState(false);
  const newestSearch = useRef(0);
  useFreshStart(visible, options, () => setSelected({ id: initialSelectedOptionsId }));

  const find = async (text: string) => {
    if (!service) return;
    const turn = ++newestSearch.current;
    setIsLoading(true);
    const reply = await service.fetchData(0, { search: text }, isConnected);
    if (turn !== newestSearch.current) return;
    setFound(reply?.list ?? []);
    setIsLoading(false);
  };
  useEffect(() => {
    find('');
  }, []);

  return (
    <OptionsDialog
      visible={visible}
      title={title}
      search={hasSearchHeader ? search : undefined}
      onSearch={(type, text) => {
        if (type === constants.callBackType.didSearchSubmitted) find(text);
        else setSearch(text);
      }}
      isLoading={isLoading}
      sections={[{ data: hasSearchHeader ? found : options }]}
      isSingle
      selected={[selected.id]}
      onPress={setSelected}
      itemRender={itemRender}
      onDismiss={onDismiss}
      onConfirm={() => onSubmit(selected.id, selected.name)}
    />
  );
}
