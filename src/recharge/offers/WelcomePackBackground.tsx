import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

/** Lays the offer's text at the foot of its picture. */
export const WelcomePackBackground = ({ children }: { children: ReactNode }) => (
  <View style={tw.style('grow shrink')}>
    <StyledImage
      url={ImageUrls.WELCOME_PACK_BACKGROUND}
      resizeMode="stretch"
      style="absolute inset-0"
    />
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={tw.style('grow justify-end items-center pt-6 pb-4')}
    >
      {children}
    </ScrollView>
  </View>
);
