/*
 * Lets the user decide how the simulated servers answer, with one radio group for each question.
 * Every group posts the settings of the chosen option to the switches of one record on the server,
 * and remembers the choice for display only. Several groups may share a record, as payout,
 * bankCheck and asksForPhone share cashDesk, so an option names just the fields it is about. The
 * records are imported as types: the compiler checks the options against them, but no code of the
 * servers is loaded into the panel.
 */
import { useState } from 'react';
import type { gameTable } from '../api/bettingGame';
import type { cashDesk } from '../api/cashout';
import type { coinTill } from '../api/coinPurchase';
import type { identityDesk } from '../api/identity';
import type { levelDesk } from '../api/levels';
import type { memberDesk } from '../api/members';
import type { checkout } from '../api/payments';
import type { premiumDesk } from '../api/premium';
import type { scheduleDesk } from '../api/schedules';
import type { wheelDesk } from '../api/spinWheel';
import type { spotDesk } from '../api/spot';
import { Choice } from './Choice';

/** How the servers will answer. A ready opening has its own wishes, and overwrites these. */
export const ServerOutcomes = () => (
  <>
    <ServerChoice<typeof checkout>
      label="Order"
      record="checkout"
      options={{
        'As paid': { confirmation: 'true' },
        'Pending twice': { confirmation: 'pending first' },
        Pending: { confirmation: 'pending' },
        'Paid, answer lost': { confirmation: 'lost first' },
        Refused: { confirmation: 'refused' },
      }}
    />
    <ServerChoice<typeof cashDesk>
      label="Payout"
      record="cashDesk"
      options={{ Works: { payout: 'works' }, Refused: { payout: 'refused' } }}
    />
    <ServerChoice<typeof cashDesk>
      label="New account"
      record="cashDesk"
      options={{
        Works: { bankCheck: 'works' },
        Slow: { bankCheck: 'slow' },
        'Not this one': { bankCheck: 'other account' },
        'Not now': { bankCheck: 'later' },
        Refused: { bankCheck: 'refused' },
      }}
    />
    <ServerChoice<typeof cashDesk>
      label="Phone check"
      record="cashDesk"
      options={{ 'Not wanted': { asksForPhone: false }, Wanted: { asksForPhone: true } }}
    />
    <ServerChoice<typeof identityDesk>
      label="Identity"
      record="identityDesk"
      options={{
        Adult: { isVerified: false, isMinor: false },
        Minor: { isVerified: false, isMinor: true },
        Verified: { isVerified: true },
      }}
    />
    <ServerChoice<typeof identityDesk>
      label="Selfie"
      record="identityDesk"
      options={{ Matches: { facesMatch: true }, 'Another face': { facesMatch: false } }}
    />
    <ServerChoice<typeof gameTable>
      label="Bids"
      record="gameTable"
      options={{ Taken: { canBid: true }, Refused: { canBid: false } }}
    />
    <ServerChoice<typeof gameTable>
      label="Withdrawal"
      record="gameTable"
      options={{ Works: { canCancel: true }, Refused: { canCancel: false } }}
    />
    <ServerChoice<typeof gameTable>
      label="Draw"
      record="gameTable"
      options={{
        'In turn': { winner: null, drawsUnknown: false, isLate: false },
        Pizza: { winner: 3, drawsUnknown: false },
        Late: { isLate: true },
        Unknown: { drawsUnknown: true },
      }}
    />
    <ServerChoice<typeof wheelDesk>
      label="Wheel"
      record="wheelDesk"
      options={{
        'A pack': { prize: 1, button: 'PURCHASE', drawsUnknown: false },
        Coins: { prize: 0, button: 'RECHARGE', drawsUnknown: false },
        Nothing: { prize: 5, drawsUnknown: false },
        Unknown: { drawsUnknown: true },
      }}
    />
    <ServerChoice<typeof coinTill>
      label="Item for coins"
      record="coinTill"
      options={{
        Works: { next: 'works' },
        'Too few coins': { next: 'too few coins' },
        Refused: { next: 'refused' },
        'Charged, no answer': { next: 'charged without an answer' },
        'Charged, then broken': { next: 'charged, then broken' },
      }}
    />
    <ServerChoice<typeof memberDesk>
      label="Comment"
      record="memberDesk"
      options={{
        'Pins, goes': { canPin: true, canDelete: true },
        'Stays as it is': { canPin: false, canDelete: false },
      }}
    />
    <ServerChoice<typeof levelDesk>
      label="Creator level"
      record="levelDesk"
      options={{ 3: { creatorLevel: 3 }, 4: { creatorLevel: 4 } }}
    />
    <ServerChoice<typeof scheduleDesk>
      label="Reminder"
      record="scheduleDesk"
      options={{ Works: { canRemind: true }, Refused: { canRemind: false } }}
    />
    <ServerChoice<typeof premiumDesk>
      label="Plan for mints"
      record="premiumDesk"
      options={{
        Works: { mintPayment: 'works' },
        Refused: { mintPayment: 'refused' },
        Broken: { mintPayment: 'broken' },
        'Charged, then broken': { mintPayment: 'charged, then broken' },
        'Charged, empty answer': { mintPayment: 'empty answer' },
      }}
    />
    <ServerChoice<typeof premiumDesk>
      label="Premium document"
      record="premiumDesk"
      options={{
        Passes: { document: 'passes', submission: 'works' },
        'Photo fails': { document: 'fails' },
        'Submission refused': { submission: 'refused' },
      }}
    />
    <ServerChoice<typeof spotDesk>
      label="Spot’s users"
      record="spotDesk"
      options={{ Work: { engagement: 'works' }, Fail: { engagement: 'fails' } }}
    />
  </>
);

/**
 * Settings is the type of the record on the server, given as typeof checkout and the like, because
 * it can't be inferred from the record's name. Partial lets an option leave fields out: "Verified"
 * sends isVerified alone, while "Minor" sends isMinor too.
 */
interface ServerChoiceProps<Settings> {
  /**
   * Serves as the name of the radio group too, so it must differ from every other label in the
   * panel.
   */
  label: string;
  /** Its name in api/switches.ts. */
  record: string;
  /** What each choice changes there; the first one is how the day begins. */
  options: Record<string, Partial<Settings>>;
}

/**
 * The name of an option is at once its key, its value in Choice and the words on the screen.
 * Renaming one therefore changes nothing on the server, which sees only the settings behind it.
 */
function ServerChoice<Settings>({ label, record, options }: ServerChoiceProps<Settings>) {
  // Keys come in the order they are written, except that keys like whole numbers come first and in
  // rising order. The creator levels 3 and 4 are such keys, and there both orders agree.
  const names = Object.keys(options);
  // Starts at the first name without sending anything, so the first option has to describe the
  // settings that the servers begin with. The servers are not asked later either: settings changed
  // by other means do not move the mark. There must be at least one option, which the cast takes
  // for granted.
  const [chosen, choose] = useState(names[0] as string);
  return (
    <Choice
      label={label}
      value={chosen}
      options={Object.fromEntries(names.map((name) => [name, name]))}
      onChange={(name) => {
        // The mark moves at once and does not wait for the server's answer.
        choose(name);
        // Only the fields of this option travel: "A pack" becomes
        // {"prize":1,"button":"PURCHASE","drawsUnknown":false}. JSON keeps null but drops
        // undefined, so "In turn" has to use null to clear the winner.
        const body = JSON.stringify(options[name]);
        // The record is the last part of the path, so a choice under "Order" goes to
        // /simulator/switches/checkout. The phone is not restarted, so a screen that is already
        // open learns of the change only through its later requests.
        fetch(`/simulator/switches/${record}`, { method: 'POST', body });
      }}
    />
  );
}
