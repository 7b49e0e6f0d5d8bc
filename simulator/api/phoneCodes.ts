import type { UserName } from '../host/users';
import { serverState } from './endpoint';

/** Who has verified a phone number. */
export const verifiedPhones = serverState((): Partial<Record<UserName, boolean>> => ({}));
