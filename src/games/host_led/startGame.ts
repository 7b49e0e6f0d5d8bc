/*
 * Asks the live-stream service to start one game and answers with a text either way: the created
 * game as JSON, or what the host should read after a failure.
 */
import { outcomeOf } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { LivestreamService } from '../../app/LivestreamService';
import { translate } from '../../app/texts';

/** Starts a game in the live stream, and gives what to tell its host. */
export async function startGame(gameIdentifier: string, livestreamId: string): Promise<string> {
  try {
    const game = await LivestreamService.createHostLedGame({ gameIdentifier, livestreamId });
    return JSON.stringify(game);
  } catch (error) {
    ErrorHandler.reportStringError('Error starting a host-led game', error);
    // Only a refusal is certain to have started nothing; an empty server message gives way to the
    // generic text.
    return outcomeOf(error) === 'refused'
      ? serverMessage(error) || translate('genericError')
      : 'There was no answer. Look whether the game has started before you try again.';
  }
}
