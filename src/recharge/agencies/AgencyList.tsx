/*
 * Draws the loaded agency document as one scrolling page: an optional banner, a text, then a row
 * for each agency. A row offers a copy icon where the host supports copying and the agency has a
 * number, and hands that number to the native livestream module.
 */
import { ScrollView, Text, View } from 'react-native';
import { isCopyFunctionalityAvailable } from '../../app/host/capabilities';
import { LivestreamModule } from '../../app/host/LivestreamModule';
import { aboveHomeBar } from '../../ui/aboveHomeBar';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { StyledImage } from '../../ui/StyledImage';
import { tw } from '../../ui/tw';

interface Agency {
  image?: string;
  name: string;
  handle?: string;
  /**
   * May come as a number or as text. It is turned into text before it is copied, and an absent,
   * empty or zero number gets no copy icon.
   */
  number?: string | number;
}

/** Written by the app's editors. */
export interface AgencyDocument {
  headerText?: string;
  bannerImage?: string;
  mainText?: string;
  /**
   * Without a list the page still shows its banner and text.
   */
  agencyList?: Agency[];
}

/**
 * Rows are keyed by name and number together, so two branches with the same name stay apart as
 * long as their numbers differ.
 */
export const AgencyList = ({ bannerImage, mainText, agencyList }: AgencyDocument) => (
  <ScrollView
    {...aboveHomeBar}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={tw.style('px-4 pb-6')}
  >
    {!!bannerImage && (
      <StyledImage url={bannerImage} style={['w-full rounded-lg', { aspectRatio: 41 / 11 }]} />
    )}
    <Text style={tw.style('body1 text-center my-4')}>{mainText}</Text>
    {agencyList?.map((agency) => (
      <AgencyRow key={`${agency.name} ${agency.number}`} {...agency} />
    ))}
  </ScrollView>
);

/**
 * The handle and number lines are drawn even when empty, and long texts are cut to one line so
 * that the icon keeps its place.
 */
function AgencyRow({ image, name, handle, number }: Agency) {
  return (
    <View style={tw.style('flex-row items-center py-2')}>
      <StyledImage url={image} style="w-10 h-10 rounded-full" />
      <View style={tw.style('flex-1 mx-3')}>
        <Text numberOfLines={1} style={tw.style('body2Bold')}>
          {name}
        </Text>
        <Text numberOfLines={1} style={tw.style('subHead text-disabled')}>
          {handle}
        </Text>
        <Text numberOfLines={1} style={tw.style('subHead')}>
          {number}
        </Text>
      </View>
      {isCopyFunctionalityAvailable && !!number && (
        <Icon
          iconUrl={ImageUrls.COPY_ICON}
          accessibilityLabel={`Copy the number of ${name}`}
          hitSlop={{ top: 12, right: 12, bottom: 12, left: 12 }}
          onPress={() => LivestreamModule.copyToClipboard(String(number))}
        />
      )}
    </View>
  );
}
