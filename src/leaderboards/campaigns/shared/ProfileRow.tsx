import type { ReactNode } from 'react';
import { Text, TouchableOpacity, View } from 'react-native';
import type { Color } from '../../../ui/theme';
import { type StyleInput, tw } from '../../../ui/tw';
import type { Board } from '../../shared/boards';
import { Portrait } from '../../shared/Portrait';
import { RowFrame } from '../../shared/RowFrame';
import type { LeaderboardRecord } from '../../types';
import { useProfilePress } from './profilePress';

export interface ProfileRowProps {
  board: Board;
  record: LeaderboardRecord;
  /** The place of a record that brings none; 0 outside of a list. */
  index: number;
  isCurrentUser?: boolean;
  containerStyle?: StyleInput;
  textColor?: Color;
  referrer: string;
  /** How long the taps on a profile must have ended, in milliseconds. */
  profileWait?: number;
  underHandle: ReactNode;
  /** At the row's end. */
  children: ReactNode;
}

/** A ranked user, whose picture and handle lead to their profile. */
export function ProfileRow({
  record: { user_id, user_handle, profile_pic, rank },
  index,
  textColor = 'primary',
  referrer,
  profileWait = 1000,
  underHandle,
  children,
  ...frame
}: ProfileRowProps) {
  const openUser = useProfilePress(user_id, referrer, profileWait);
  const color = tw.style(`text-${textColor}`);
  return (
    <RowFrame {...frame} position={rank ?? index} placeStyle={color}>
      {profile_pic ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`Profile of ${user_handle}`}
          onPress={openUser}
        >
          <Portrait url={profile_pic} />
        </TouchableOpacity>
      ) : null}
      <View style={tw.style('flex-1 mx-3 items-start')}>
        <Text numberOfLines={1} onPress={openUser} style={tw.style('subHeadSemiBold', color)}>
          @{user_handle}
        </Text>
        {underHandle}
      </View>
      {children}
    </RowFrame>
  );
}
