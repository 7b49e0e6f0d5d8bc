import { type ComponentType, type ReactElement, useEffect, useRef } from 'react';
import * as Web from 'react-native-web';
import { host } from '../host/host';
import { KEYBOARD_HEIGHT } from './keyboard';
import { useSafeAreaInsets } from './SafeArea';

interface LayoutEvent {
  nativeEvent: { target: HTMLElement };
}

interface ScrollProps {
  onScroll?: (event: unknown) => void;
  onScrollBeginDrag?: (event: unknown) => void;
  onMomentumScrollBegin?: (event: unknown) => void;
  onMomentumScrollEnd?: (event: unknown) => void;
  onRefresh?: () => void;
  refreshing?: boolean;
  refreshControl?: ReactElement;
  snapToInterval?: number;
  pagingEnabled?: boolean;
  automaticallyAdjustKeyboardInsets?: boolean;
  contentInsetAdjustmentBehavior?: string;
  onLayout?: (event: LayoutEvent) => void;
  contentContainerStyle?: object;
  dataSet?: object;
  style?: unknown;
}

// A little longer than react-native-web waits before its last scroll event.
const REST_AFTER = 130;

/** When a person last moved something. What scrolls just then follows the finger. */
let movedAt = 0;
for (const type of ['wheel', 'touchmove', 'pointermove']) {
  const notice = (event: Event) => {
    if (type !== 'pointermove' || (event as PointerEvent).buttons) movedAt = event.timeStamp;
  };
  window.addEventListener(type, notice, { capture: true, passive: true });
}

/** Adds what a phone's scrollers do and a browser's don't: drag and momentum events, snapping, pulling. */
function likeOnPhone<Props extends object>(Scroller: ComponentType<Props>) {
  return function PhoneScroller({
    onScroll,
    onScrollBeginDrag,
    onMomentumScrollBegin,
    onMomentumScrollEnd,
    ...props
  }: Props & ScrollProps) {
    const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
    const isDragged = useRef(false);
    const scroll = (event: unknown) => {
      onScroll?.(event);
      // A finger can also catch what is moving.
      if (!isDragged.current && performance.now() - movedAt < REST_AFTER) {
        isDragged.current = true;
        onScrollBeginDrag?.(event);
      }
      if (timer.current === undefined) onMomentumScrollBegin?.(event);
      clearTimeout(timer.current);
      timer.current = setTimeout(() => {
        timer.current = undefined;
        isDragged.current = false;
        onMomentumScrollEnd?.(event);
      }, REST_AFTER);
    };
    useEffect(() => () => clearTimeout(timer.current), []);

    const roomBehind = useRoomBehind(props);
    const { onRefresh, refreshing = false, snapToInterval, pagingEnabled } = props;
    const phoneProps: ScrollProps = { ...roomBehind };
    if (onRefresh && !props.refreshControl) {
      phoneProps.refreshControl = <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />;
    }
    if (snapToInterval || pagingEnabled) {
      // The web edition's own paging would wrap each item once more, and stand still.
      phoneProps.pagingEnabled = false;
      // The style sheet of the phone makes the items rest at the edge.
      phoneProps.dataSet = { ...props.dataSet, snaps: '' };
      phoneProps.style = [props.style, { scrollPaddingLeft: leftPadding(props) }];
    }
    return (
      <Scroller
        scrollEventThrottle={16}
        {...(props as unknown as Props)}
        {...phoneProps}
        onScroll={scroll}
      />
    );
  };
}

/**
 * An iPhone doesn't make a scroller smaller for the home bar or the keyboard: its content scrolls on
 * by as much as they cover. The style sheet adds that room behind the content.
 */
function useRoomBehind({
  contentInsetAdjustmentBehavior: behavior = 'never',
  automaticallyAdjustKeyboardInsets: avoidsKeyboard,
  onLayout,
  dataSet,
}: ScrollProps) {
  const homeBar = useSafeAreaInsets().bottom;
  const rooms = {
    '--above-home-bar': behavior === 'never' ? 0 : homeBar,
    '--above-keyboard': avoidsKeyboard ? KEYBOARD_HEIGHT : 0,
  };
  if (host.platform !== 'ios' || !Object.values(rooms).some(Boolean)) return undefined;
  return {
    dataSet: { ...dataSet, roomBehind: '' },
    onLayout(event: LayoutEvent) {
      onLayout?.(event);
      const { target } = event.nativeEvent;
      const below = Math.max(0, window.innerHeight - target.getBoundingClientRect().bottom);
      for (const [name, height] of Object.entries(rooms)) {
        target.style.setProperty(name, `${Math.max(0, height - below)}px`);
      }
    },
  };
}

function leftPadding({ contentContainerStyle }: ScrollProps) {
  const { paddingLeft, paddingHorizontal, padding } = Web.StyleSheet.flatten(
    contentContainerStyle,
  ) as Record<string, number | undefined>;
  return paddingLeft ?? paddingHorizontal ?? padding ?? 0;
}

export const ScrollView = likeOnPhone(Web.ScrollView);
export const FlatList = likeOnPhone(Web.FlatList);
export const SectionList = likeOnPhone(Web.SectionList);
export const VirtualizedList = likeOnPhone(Web.VirtualizedList);

export const Animated = {
  ...Web.Animated,
  ScrollView: Web.Animated.createAnimatedComponent(ScrollView),
  FlatList: Web.Animated.createAnimatedComponent(FlatList),
  SectionList: Web.Animated.createAnimatedComponent(SectionList),
};

const PULL = 120;

const refreshers: { current?: () => void }[] = [];

/** Pulls the newest list down that can be refreshed. */
export function pullToRefresh() {
  refreshers.at(-1)?.current?.();
}

/** A list is pulled down with the wheel here: scroll up where it already shows its top. */
export function RefreshControl({
  refreshing,
  onRefresh,
}: {
  refreshing: boolean;
  onRefresh?: () => void;
}) {
  const marker = useRef<HTMLElement>(null);
  const latest = useRef(onRefresh);
  latest.current = onRefresh;

  useEffect(() => {
    refreshers.push(latest);
    return () => {
      refreshers.splice(refreshers.indexOf(latest), 1);
    };
  }, []);

  useEffect(() => {
    const scroller = marker.current?.parentElement;
    if (!scroller) return;
    let pulled = 0;
    const pull = ({ deltaY }: WheelEvent) => {
      const before = pulled;
      pulled = scroller.scrollTop <= 0 && deltaY < 0 ? pulled - deltaY : 0;
      if (before < PULL && pulled >= PULL) latest.current?.();
    };
    scroller.addEventListener('wheel', pull, { passive: true });
    return () => scroller.removeEventListener('wheel', pull);
  }, []);

  return (
    <Web.View ref={marker as never} aria-label={refreshing ? 'Refreshing' : undefined}>
      {refreshing && <Web.ActivityIndicator style={{ margin: 12 }} />}
    </Web.View>
  );
}
