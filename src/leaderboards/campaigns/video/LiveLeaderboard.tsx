/*
 * Draws the campaign's text, a button for each of the two boards, and the board that is chosen.
 * The chosen tab is the only state here: a press on a button replaces it, and with it change the
 * button colours, the caption and the board below. What a board wants played goes straight up
 * through `setVideoData`.
 */
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { aboveHomeBar } from '../../../ui/aboveHomeBar';
import { Button } from '../../../ui/Button';
import { tw } from '../../../ui/tw';
import { JqxCampaignVideoLeaderboardTab } from '../../constants';
import type { VideoToPlay } from '../../types';
import { Description } from './Description';
import { LeaderboardScreen } from './LeaderboardScreen';

const { TOP_GIFTED_VIDEO, TOP_GIFTER } = JqxCampaignVideoLeaderboardTab;

/**
 * The order here is the order of the buttons, and the first entry is the board that opens.
 */
const TABS = [
  {
    type: TOP_GIFTED_VIDEO,
    title: 'Top Gifted Videos',
    caption: 'Check out all the top gifted videos here',
  },
  { type: TOP_GIFTER, title: 'Top Gifters', caption: 'Meet the top gifters across videos here' },
] as const;

interface LiveLeaderboardProps {
  setVideoData: (video: VideoToPlay) => void;
}

/** The campaign's text, and under it the board of the chosen tab. All scrolls as one. */
export function LiveLeaderboard({ setVideoData }: LiveLeaderboardProps) {
  // Holds an entry of `TABS` itself, not just its type, so the caption and the type can't get out
  // of step.
  const [tab, setTab] = useState<(typeof TABS)[number]>(TABS[0]);
  return (
    <ScrollView {...aboveHomeBar} bounces={false} contentContainerStyle={tw.style('grow')}>
      <Description />
      <Text style={tw.style('title mx-4')}>{'Who’s on Top Today? '}</Text>
      <View style={tw.style('flex-row justify-end gap-2 mx-4 my-3')}>
        {TABS.map((option) => {
          // Compares by identity. That works as the state is only ever set to entries of this same
          // array.
          const isSelected = option === tab;
          return (
            <Button
              key={option.type}
              text={option.title}
              onClick={() => setTab(option)}
              bgColour={isSelected ? 'yellow' : 'black'}
              textColor={isSelected ? 'black' : 'primary'}
              containerStyle={['border', isSelected ? 'border-yellow' : 'border-primary']}
            />
          );
        })}
      </View>
      <Text style={tw.style('subHead text-yellow mx-4')}>{tab.caption}</Text>
      {/* A board of its own for each tab: no answer lands on the other. */}
      <LeaderboardScreen key={tab.type} type={tab.type} setVideoData={setVideoData} />
    </ScrollView>
  );
}
