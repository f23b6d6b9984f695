import type { ComponentProps, ReactElement } from 'react';
import { Menu } from 'react-native-paper';

type Props = Omit<ComponentProps<typeof Menu>, 'anchor' | 'theme'> & { anchor: ReactElement };

/** What drops down from the `anchor`. A closed menu would take the focus, and a browser then scrolls to it. */
export function DropMenu({ visible, anchor, contentStyle, ...props }: Props) {
  if (!visible) return anchor;
  return (
    <Menu
      {...props}
      visible
      anchor={anchor}
      anchorPosition="bottom"
      contentStyle={[{ backgroundColor: 'white' }, contentStyle]}
    />
  );
}
