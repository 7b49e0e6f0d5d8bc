/*
 * Loads the cash-out layout and hands it to the redeem form. Until it arrives a loading screen
 * stands in, and a load that ends without data leads to an error screen whose refresh calls
 * reload.
 */
import { useFetchData } from '../../app/hooks/useFetchData';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { MemberErrorScreen } from '../../ui/MemberErrorScreen';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CashoutService } from '../service';
import { RedeemForm } from './RedeemForm';
import { RedeemHeader } from './RedeemHeader';

/** Where creators turn what they have earned into money on their bank account. */
export function RedeemScreen() {
  // The arrow passes no arguments on, so the amount keeps its default of '0'.
  const { loading, data, reload } = useFetchData(() => CashoutService.getRedeemData(), {
    transformData: (answer) => answer.data,
  });
  return (
    <BlackPage>
      <RedeemHeader />
      {data ? (
        <RedeemForm data={data} />
      ) : loading ? (
        <LoadingScreen />
      ) : (
        <MemberErrorScreen loginReason="Log in to redeem what you have earned" onRefresh={reload} />
      )}
    </BlackPage>
  );
}
