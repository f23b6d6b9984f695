import type { ComponentProps, ReactNode } from 'react';
import { Fragment } from 'react';
import { BadgeItem } from '#/components/labels/BadgeItem';
import { Colors } from '#/components/theme/Colors';
import type { KeyValueCard } from '#/core/records/KeyValueCard';
import { KeyValueDoubleRow } from './KeyValueDoubleRow';
import { KeyValueRow } from './KeyValueRow';

/** A row of a card; one with `render` draws itself. */
export type CardRow = Partial<KeyValueCard> | { render: () => unknown };

type Props = { data?: CardRow[] | null; badge?: string | null } & Pick<
  ComponentProps<typeof KeyValueRow>,
  'isWhole'
>;

/** The rows of a card, under an optional badge. */
export function CardData({ data, badge, isWhole }: Props) {
  if (!data) return null;
  return (
    <>
      {!!badge && (
        <BadgeItem
          isSmall
          text={badge}
          color={Colors.governorBay}
          containerStyle={{ width: '50%', marginTop: -5, marginBottom: 5 }}
        />
      )}
      {data.map((row, index) => {
        if ('render' in row) return <Fragment key={index}>{row.render() as ReactNode}</Fragment>;
        const { key: title, value, isHtml, isEmail, isPhone, keyColor } = row;
        const viewValue = row.viewValue as ReactNode;
        const props = { title, value, viewValue, isHtml, isEmail, isPhone };
        return row.isDouble ? (
          <KeyValueDoubleRow key={index} {...props} />
        ) : (
          <KeyValueRow key={index} {...props} keyColor={keyColor} isWhole={isWhole} />
        );
      })}
    </>
  );
}
