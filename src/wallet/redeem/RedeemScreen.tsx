import { useFetchData } from '../../app/hooks/useFetchData';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CashoutService } from '../service';
import { RedeemForm } from './RedeemForm';
import { RedeemHeader } from './RedeemHeader';

/** Where creators turn what they have earned into money on their bank account. */
export function RedeemScreen() {
  const { error, data, reload } = useFetchData(() => CashoutService.getRedeemData(), {
    transformData: (answer) => answer.data,
  });
  return (
    <BlackPage>
      <RedeemHeader />
      {error ? (
        <ErrorScreen onRefresh={reload} />
      ) : data ? (
        <RedeemForm data={data} />
      ) : (
        <LoadingScreen />
      )}
    </BlackPage>
  );
}
