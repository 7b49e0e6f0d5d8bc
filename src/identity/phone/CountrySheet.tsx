/*
 * Lets the user search the countries and pick one. The search text and the loaded document belong
 * to the owner, and the sheet only reports typing, picking and closing. The filtered groups are
 * worked out again on each render and become the sections of the list.
 */
import { SectionList, Text, TouchableOpacity } from 'react-native';
import { useBackCloses } from '../../app/router/useBackCloses';
import { BottomSheet } from '../../ui/BottomSheet';
import type { useJsonStore } from '../../ui/documents/useJsonStore';
import { ErrorScreen } from '../../ui/ErrorScreen';
import { TextFieldInput } from '../../ui/forms/TextFieldInput';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { tw } from '../../ui/tw';
import {
  type Country,
  type CountryGroup,
  getFlagForCountryISOCode,
  searchCountries,
} from './countries';

interface CountrySheetProps {
  /**
   * Derived from the hook, so the sheet follows any change of what the hook returns.
   */
  document: ReturnType<typeof useJsonStore<CountryGroup[]>>;
  searchText: string;
  onSearch: (text: string) => void;
  /**
   * The sheet doesn't close itself after a pick; the owner has to do that.
   */
  onPick: (country: Country) => void;
  onClose: () => void;
}

export function CountrySheet({
  document: { data, error, reload },
  searchText,
  onSearch,
  onPick,
  onClose,
}: CountrySheetProps) {
  // The constant will do because the owner mounts the sheet only while it is open.
  useBackCloses(true, onClose);

  // Data is looked at before the error, so a list that is there stays visible even if an error
  // comes with it. Only with neither is it still loading. The list's keys join calling code and
  // name, since countries can share a code, as the USA and Canada share +1. Handled taps let a row
  // be picked at once while the keyboard is open, where the first tap would otherwise just close
  // it.
  return (
    <BottomSheet
      animationEnabled
      staysWhenTurned
      handleEmptyArea={onClose}
      containerStyle="absolute inset-0 bg-transparentOpacity50"
      style={{ height: 540 }}
    >
      <TextFieldInput
        placeholder="Search Country"
        value={searchText}
        onChangeText={onSearch}
        autoCorrect={false}
        style="m-4"
        Prefix={
          <Icon
            iconUrl={ImageUrls.ARROW_BACK}
            tintColor="#999999"
            leftMargin="3"
            onPress={onClose}
            hitSlop={{ top: 12, bottom: 12, left: 16, right: 4 }}
            accessibilityLabel="Close the list"
          />
        }
      />
      {data ? (
        <SectionList
          sections={searchCountries(data, searchText).map(({ firstLetter, countries }) => ({
            key: firstLetter,
            data: countries,
          }))}
          keyExtractor={({ areaCode, name }) => areaCode + name}
          renderSectionHeader={({ section }) => (
            <Text style={tw.style('subHeadBold text-disabled px-4 py-2')}>{section.key}</Text>
          )}
          renderItem={({ item }) => <CountryRow country={item} onPick={onPick} />}
          stickySectionHeadersEnabled={false}
          keyboardShouldPersistTaps="handled"
          automaticallyAdjustKeyboardInsets
        />
      ) : error ? (
        <ErrorScreen onRefresh={reload} />
      ) : (
        <LoadingScreen />
      )}
    </BottomSheet>
  );
}

interface CountryRowProps {
  country: Country;
  onPick: (country: Country) => void;
}

/**
 * The least width of the code keeps the names in line when a short code such as +1 stands above
 * +91. A country code that gives no flag leaves that text empty, and the row can still be picked.
 */
const CountryRow = ({ country, onPick }: CountryRowProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    style={tw.style('flex-row items-center px-4 py-3')}
    onPress={() => onPick(country)}
  >
    <Text style={tw.style('title')}>{getFlagForCountryISOCode(country.isoCode)}</Text>
    <Text style={tw.style('subHeadSemiBold ml-3', { minWidth: 36 })}>+{country.areaCode}</Text>
    <Text style={tw.style('body2 ml-3 flex-1')}>{country.name}</Text>
  </TouchableOpacity>
);
