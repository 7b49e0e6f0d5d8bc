import { host } from '../host/host';

const sharedAction = 'sharedAction';
const dismissedAction = 'dismissedAction';

interface Outcome {
  action: typeof sharedAction | typeof dismissedAction;
  /** Where it went, as an iPhone names it. */
  activityType: string | null;
}

export const Share = {
  sharedAction,
  dismissedAction,

  async share({ message, url }: { message?: string; url?: string }): Promise<Outcome> {
    if (!message && !url) throw new Error('At least one of URL or message is required');
    host.record({ name: 'Share.share', args: [{ message, url }] });
    const isAndroid = host.platform === 'android';
    const shared = (target: string): Outcome => ({
      action: sharedAction,
      activityType: `com.apple.UIKit.activity.${target}`,
    });
    const outcome = host.ask({
      kind: 'share',
      title: 'Share',
      // Android takes no address apart from the message.
      text: isAndroid ? message : [message, url].filter(Boolean).join(' '),
      answers: [
        { text: 'Messages', value: shared('Message'), picture: 'speech-balloon' },
        { text: 'Mail', value: shared('Mail'), picture: 'envelope' },
        { text: 'Copy', value: shared('CopyToPasteboard'), picture: 'clipboard' },
      ],
      beside: { action: dismissedAction, activityType: null },
    });
    // Android hands the text over and never hears what became of it.
    return isAndroid ? { action: sharedAction, activityType: null } : outcome;
  },
};
