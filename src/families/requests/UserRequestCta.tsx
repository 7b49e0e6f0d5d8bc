/*
 * Offers the two answers to a request and hands the chosen one to the caller. While it is under
 * way, a spinner takes the place of what was pressed, and neither button can be used.
 */
import { useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useOneAtATime } from '../../app/hooks/useOneAtATime';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { FamilyEventActions } from '../constants';
import type { RequestActionType } from '../service';
import { useFamilyEvents } from '../useFamilyEvents';

interface UserRequestCtaProps {
  /** Of whoever asks. */
  name?: string;
  /**
   * Has to resolve also when the answer fails: a rejection would skip the reset below, and the
   * buttons would stay disabled.
   */
  answer: (actionType: RequestActionType) => Promise<void>;
}

/** Accepts a request, or declines it. */
export function UserRequestCta({ name = '', answer }: UserRequestCtaProps) {
  const fire = useFamilyEvents();
  const [pending, setPending] = useState<RequestActionType | null>(null);
  // The disabled state comes only with the next drawing, so a quick second tap could slip in
  // before it. This guard drops it, whichever of the two buttons it hits.
  const press = useOneAtATime(async (actionType: RequestActionType) => {
    // Comes before the request, so it tells of the press and not of its success.
    fire(FamilyEventActions[actionType === 'ACCEPT' ? 'ACCEPT_REQUEST' : 'DECLINE_REQUEST']);
    setPending(actionType);
    await answer(actionType);
    // Matters for a request that still waits: its buttons come back for another try.
    setPending(null);
  });

  return (
    <View style={tw.style('flex-row items-center')}>
      <Button
        text={pending === 'ACCEPT' ? '' : 'Accept'}
        accessibilityLabel={`Accept ${name}`}
        disabled={!!pending}
        onClick={() => press('ACCEPT')}
        bgColour="darkBlue"
        textColor="white"
        containerStyle="w-20 h-8 mr-4"
      >
        {pending === 'ACCEPT' && <ActivityIndicator size="small" color="white" />}
      </Button>
      {pending === 'REJECT' ? (
        <ActivityIndicator size={16} color="white" />
      ) : (
        <Icon
          iconUrl={ImageUrls.DELETE}
          iconSize="4"
          tintColor={tw.color('primary')}
          accessibilityLabel={`Decline ${name}`}
          disabled={!!pending}
          hitSlop={12}
          onPress={() => press('REJECT')}
        />
      )}
    </View>
  );
}
