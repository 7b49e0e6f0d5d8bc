import { useCallback, useState } from 'react';
import { Text, useWindowDimensions, View } from 'react-native';
import { UnreadableAnswer } from '../../app/api/facade';
import { Button } from '../../ui/Button';
import { InfiniteList } from '../../ui/lists/InfiniteList';
import { createListStore, type ListStore } from '../../ui/lists/listStore';
import { Provider, useStore } from '../../ui/lists/Provider';
import { ModalPanel } from '../../ui/modals/ModalPanel';
import { ModalWrapper } from '../../ui/modals/ModalWrapper';
import { tw } from '../../ui/tw';
import { dataOf } from '../dataOf';
import { ZubiSpotService } from '../service';
import type { SpotMeta } from '../types';
import { SpotItem } from './SpotItem';

interface SpotInsightsBottomSheetProps {
  /** The spot on the screen; "" without one. */
  activeSpotId: string;
  handleSpotSelection: (spotId: string) => void;
  onClose: () => void;
}

/** The creator's spots, to choose one of. */
export function SpotInsightsBottomSheet({
  activeSpotId,
  handleSpotSelection,
  onClose,
}: SpotInsightsBottomSheetProps) {
  const { height } = useWindowDimensions();
  const [markedId, mark] = useState<string>();
  const selectedSpot = markedId ?? activeSpotId;

  const renderSpot = useCallback(
    ({ item }: { item: SpotMeta }) => (
      <SpotItem spot={item} isSelected={item.spotId === selectedSpot} setSelectedSpot={mark} />
    ),
    [selectedSpot],
  );

  return (
    <ModalWrapper visible closeModal={onClose}>
      {/* As high from the start as with five spots: a panel that grows would rise anew. */}
      <ModalPanel style={{ height: Math.min(424, height * 0.85) }}>
        <Provider createStore={createListStore}>
          <Heading />
          <View style={tw.style('flex-1')}>
            <InfiniteList
              service={spots}
              renderItem={renderSpot}
              getItemKey={keyOf}
              // At once, and not with the answer: what is marked in the meantime stays marked.
              refreshCallback={() => mark(undefined)}
            />
          </View>
        </Provider>
        <Button
          text="Confirm"
          textSize="body1"
          bgColour="lightBlack"
          textColor="yellow"
          containerStyle="h-13 rounded-none"
          onClick={() => handleSpotSelection(selectedSpot)}
        />
      </ModalPanel>
    </ModalWrapper>
  );
}

interface SpotTexts {
  title?: string;
  description?: string;
}

function Heading() {
  const texts = useStore((list: ListStore<SpotMeta, SpotTexts>) => list.extraData);
  return (
    <View style={tw.style('px-4 pt-4 pb-3 gap-1')}>
      <Text style={tw.style('title text-white text-center')}>{texts?.title}</Text>
      <Text style={tw.style('subHead text-disabled text-center')}>{texts?.description}</Text>
    </View>
  );
}

/** All of them come at once, whatever the server says of a next page. */
async function spots() {
  const { spotMetas, title, description } = await dataOf(ZubiSpotService.fetchZubiSpots());
  if (!spotMetas) throw new UnreadableAnswer();
  return { data: spotMetas, offset: -1, extraData: { title, description } };
}

const keyOf = ({ spotId }: SpotMeta, index: number) => spotId || String(index);
