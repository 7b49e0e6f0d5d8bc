/*
 * Loads the user's earnings for a chosen period and draws them as a ring with a legend. The chosen
 * month is the state that drives all: it becomes a period, a new period leads to a new request,
 * and the answer is split into sources for both drawings. The filter's button and modal stand
 * outside the part that changes with the request, so another month can be chosen while one loads
 * or after it failed.
 */
import { useMemo, useState } from 'react';
import { Text, View } from 'react-native';
import { writeRupees } from '../../app/format/numbers';
import { useFetchData } from '../../app/hooks/useFetchData';
import { translate } from '../../app/texts';
import { useVgStore } from '../../gifting/data/store';
import { Coin, CoinType } from '../../ui/Coin';
import type { MonthEntry } from '../../ui/dates';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import type { EarningsRecord } from '../types';
import { EarningsLegend } from './EarningsLegend';
import { EarningsSvgChart } from './EarningsSvgChart';
import { FilterControl } from './FilterControl';
import { FilterSelectionModal } from './FilterSelectionModal';
import { fetchEarnings } from './fetchEarnings';
import { periodOf } from './period';
import { sourcesOf } from './ring';

/** Where the user's earned coins came from, in all or in one month. */
export function EarningsChart() {
  // Null stands for the whole life, which is also what is asked for first.
  const [month, setMonth] = useState<MonthEntry | null>(null);
  const [isChoosing, setIsChoosing] = useState(false);
  // `periodOf` builds a new object on each call. Kept here, the parameters change with the month
  // and not with each render.
  const fetchParams = useMemo(() => periodOf(month), [month]);
  // An error goes before loading, and loading before data. For a whole life, the fetch also writes
  // the total to the gifting store.
  const { data, loading, error, reload } = useFetchData(fetchEarnings, { fetchParams });

  return (
    <View style={tw.style('mt-2 mb-6')}>
      <View style={tw.style('between-h mb-4')}>
        <Text style={tw.style('body1')}>{translate('earnings')}</Text>
        <FilterControl month={month} onPress={() => setIsChoosing(true)} />
      </View>
      {error ? (
        <View style={tw.style('h-72')}>
          <ErrorScreen onRefresh={reload} />
        </View>
      ) : loading ? (
        <View style={tw.style('h-72')}>
          <LoadingScreen />
        </View>
      ) : (
        data && <Earnings record={data} />
      )}
      <FilterSelectionModal
        visible={isChoosing}
        setVisible={setIsChoosing}
        currentFilter={month}
        setFilter={setMonth}
      />
    </View>
  );
}

/**
 * Needs a loaded record; the coin total in the middle is the record's own, not a sum of the
 * sources.
 */
function Earnings({ record }: { record: EarningsRecord }) {
  const nonRedeemableBalance = useVgStore((state) => state.nonRedeemableBalance);
  // One list feeds ring and legend, so colours and order agree. A source with a share of 0 gets no
  // arc but keeps its line in the legend.
  const sources = sourcesOf(record);
  return (
    <>
      <EarningsSvgChart sources={sources}>
        <Coin
          type={CoinType.OUTFLOW}
          amount={record.totalEarnings}
          iconSize="4"
          textSize="body2Bold"
        />
        {/* The price is that of coins which can all be redeemed. */}
        {!nonRedeemableBalance && (
          <Text style={tw.style('subHead text-success')}>
            {writeRupees(record.totalEarningsInINR ?? 0)}
          </Text>
        )}
      </EarningsSvgChart>
      <EarningsLegend sources={sources} />
    </>
  );
}
