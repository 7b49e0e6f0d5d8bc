import { outcomeOf } from '../../../app/api/outcome';
import { ErrorHandler } from '../../../app/errors/ErrorHandler';
import { failedUrl } from '../../../app/hooks/useFetchData';
import { CashoutService } from '../../service';

/** Asks the server to delete an account, and yields what became of it. */
export async function sendDeletion(id: string): Promise<'done' | 'refused' | 'unknown'> {
  try {
    const { success } = await CashoutService.deleteSavedBank(id);
    return success === true ? 'done' : 'refused';
  } catch (error) {
    ErrorHandler.reportStringError(`${failedUrl(error)} Error in API with fetchParams`, error);
    return outcomeOf(error);
  }
}
