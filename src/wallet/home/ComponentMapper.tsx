import { useVgStore } from '../../gifting/data/store';
import { Carousel } from '../banners/Carousel';
import { Description } from '../description/Description';
import { EarningsChart } from '../earnings/EarningsChart';
import type { WalletInfoSection } from '../types';
import { InflowTab } from './InflowTab';
import { OutflowTab } from './OutflowTab';

/** One section of the page. Newer servers may send some that this version doesn't know. */
export function ComponentMapper({ data: section }: { data: WalletInfoSection }) {
  switch (section.tabType) {
    case 'INFLOW_CURRENCY_TAB':
      return <InflowTab data={section} />;
    case 'EARNING_TAB':
      return <EarningsChart />;
    case 'OUTFLOW_CURRENCY_TAB':
      return <OutflowTab data={section} />;
    case 'DESCRIPTION':
      return section.data ? (
        <Description
          data={section.data}
          containerStyle="my-2"
          // Whoever hasn't earned anything yet is to learn how.
          enforceExpandedView={useVgStore.getState().outflowBalance === 0}
        />
      ) : null;
    case 'CAROUSEL':
      return section.data?.length ? <Carousel data={{ images: section.data }} /> : null;
    default:
      return null;
  }
}
