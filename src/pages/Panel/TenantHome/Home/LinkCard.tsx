import { GenericCard } from '#/components/cards/GenericCard';
import { hasPage } from '#/frame/navigationRef';
import { ShowAll } from './ShowAll';

type Props = { title: string; link: string; page: string };

/** A card with nothing but the way to a page. */
export const LinkCard = ({ title, link, page }: Props) =>
  hasPage(page) ? (
    <GenericCard title={title}>
      <ShowAll title={link} page={page} />
    </GenericCard>
  ) : null;
