import { memo } from 'react';
import { Text, View } from 'react-native';
import { useTapShield } from '../../ui/modals/ModalTapShield';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';
import type { RequestActionType } from '../service';
import type { JoinRequest } from '../types';
import { UserRequestCta } from './UserRequestCta';

interface UserRequestProps {
  item: JoinRequest;
  answer: (requestId: string, actionType: RequestActionType) => Promise<void>;
}

/** Somebody who asks to join. Stays as drawn while others are answered, and moves up. */
export const UserRequest = memo(function UserRequest({ item, answer }: UserRequestProps) {
  const { requestId, profilePic, fullName, handleName } = item;
  // The next request moves under the finger that has answered this one.
  useTapShield();
  return (
    <View style={tw.style('flex-row items-center px-4 py-2')}>
      <StyledImage url={profilePic} style="w-14 h-14 rounded-full bg-white" />
      <View style={tw.style('flex-1 mx-3')}>
        <Text numberOfLines={1} style={tw.style('body2Bold text-white max-w-[110px]')}>
          {fullName}
        </Text>
        <Text numberOfLines={1} style={tw.style('subHead text-fadeBlack max-w-[110px]')}>
          @{handleName}
        </Text>
      </View>
      <UserRequestCta name={fullName} answer={(actionType) => answer(requestId, actionType)} />
    </View>
  );
});
