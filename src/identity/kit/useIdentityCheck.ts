import { checkAnswer } from '../../app/api/checkAnswer';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { Toast } from '../../app/host/Toast';
import { useHistory } from '../../app/router/Router';
import { UserIdentityType } from './constants';
import type { KitServices } from './KitServices';
import { type Accepted, nextStep } from './nextStep';
import type { Relation } from './types';
import { useTranslation } from './useTranslation';

/** What the checks of a card and of a face have in common. */
export function useIdentityCheck(
  relation: Relation,
  { CashoutService, RoutesList }: Pick<KitServices, 'CashoutService' | 'RoutesList'>,
) {
  const history = useHistory();
  const isOpen = useIsOpen();
  const { translate } = useTranslation();

  const readIdentity = async () =>
    (await CashoutService.getUserRedeemData([UserIdentityType.PAN_KYC], true)).data;

  /** In the server's names for the steps, a guardian's begin with "G". */
  async function isRecorded(steps: string[]) {
    const { verifiedWith } = await readIdentity();
    return steps.every((step) =>
      verifiedWith.includes(relation === 'GUARDIAN' ? `G${step}` : step),
    );
  }

  return {
    /** False when the user has left, or another one has logged in: then nothing more is sent. */
    isOpen,
    readIdentity,

    /**
     * Fails as the check fails. But answers get lost, and the server may refuse to check again what it
     * has passed: then its record counts.
     */
    async pass(check: Promise<unknown>, steps: string[]) {
      try {
        await checkAnswer(check);
      } catch (error) {
        if (!(await isRecorded(steps).catch(() => false))) throw error;
      }
    },

    /** The next step takes the place of this one, so that the way back leads out of the checks. */
    goOn(accepted: Accepted) {
      if (!isOpen.current) {
        // Whoever has left is back in the wallet, and that has asked before the check was passed.
        CashoutService.getRedeemStatus();
        return;
      }
      const { path, state } = nextStep(RoutesList, relation, accepted);
      history.replace(path, state);
    },

    /** Whoever has left isn't told of a form that they don't see. */
    say(key: string) {
      if (isOpen.current) Toast.show(translate(key), Toast.SHORT);
    },
  };
}
