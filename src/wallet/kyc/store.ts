import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { configurePersistentStore } from '../../app/storage/persistentStore';
import { UserIdentityType } from '../../identity/kit/constants';
import { CashoutService } from '../service';
import { getStateByKycStatus, type KycState } from './kycSteps';

interface CashoutStore extends KycState {
  /** Asks the server how far the user has come. Never fails; without an answer there is no route. */
  getRedeemStatus: () => Promise<void>;
}

/** How far the user has come with the checks that a cash-out needs. */
export const useCashoutStore = configurePersistentStore({
  persistorName: 'cashoutStore',
  userProperties: ['kycVerified', 'redeemPillData', 'kycStatus', 'redeemRoute', 'navigationData'],
  // A name and the address of a photo.
  protectedProperty: 'navigationData',
})<CashoutStore>((set) => {
  let newest = 0;
  return {
    kycVerified: false,
    redeemPillData: null,
    kycStatus: null,
    redeemRoute: '',
    navigationData: null,

    async getRedeemStatus() {
      newest += 1;
      const request = newest;
      const { PAN_KYC, ZUBI_ONBOARDING } = UserIdentityType;
      try {
        const answer = await CashoutService.getUserRedeemData([PAN_KYC, ZUBI_ONBOARDING], true);
        if (request === newest) set(getStateByKycStatus(answer));
      } catch (error) {
        if (request === newest) set({ redeemPillData: null, redeemRoute: '' });
        ErrorHandler.reportStringError('Error getting wallet redeem status', error);
      }
    },
  };
});
