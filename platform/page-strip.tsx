import { type ReactNode, type Ref, useImperativeHandle, useRef } from "react";
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from "react-native";

export type StripHandle = {
  /** Shows a slot at the left edge at once. */
  jumpTo: (slot: number) => void;
};

export type PageStripProps = {
  slots: number;
  slotWidth: number;
  /** It comes to rest only at whole screens. */
  slotsPerScreen: number;
  firstSlot: number;
  /** Whether the arrows of a browser's keyboard turn it now. */
  takesKeys: boolean;
  renderSlot: (slot: number) => ReactNode;
  onDragStart: () => void;
  /** Where the left edge is now, in the slots' own measure; also while it jumps. */
  onMove: (offset: number) => void;
  /** The finger is lifted; a fling may follow. */
  onDragEnd: (offset: number) => void;
  onFlingStart: () => void;
  onFlingEnd: (offset: number) => void;
  ref?: Ref<StripHandle>;
};

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const offsetOf = ({ nativeEvent }: ScrollEvent) => nativeEvent.contentOffset.x;

/** Slots side by side, turned by a swipe, of which only those around the present one are drawn. */
export function PageStrip({ slots, slotWidth, slotsPerScreen, firstSlot, renderSlot, ref, ...events }: PageStripProps) {
  const list = useRef<FlatList<number>>(null);
  useImperativeHandle(ref, () => ({
    jumpTo: (slot) => list.current?.scrollToOffset({ offset: slot * slotWidth, animated: false }),
  }));

  return (
    <FlatList
      ref={list}
      horizontal
      // The slots are counted from the left in every language.
      style={{ direction: "ltr" }}
      pagingEnabled
      data={Array.from({ length: slots }, (_, slot) => slot)}
      keyExtractor={String}
      // A list gives its items no width, and an embedded page has none of its own.
      renderItem={({ item }) => <View style={{ width: slotWidth }}>{renderSlot(item)}</View>}
      getItemLayout={(_data, index) => ({ index, length: slotWidth, offset: slotWidth * index })}
      initialScrollIndex={firstSlot}
      initialNumToRender={slotsPerScreen}
      maxToRenderPerBatch={2}
      windowSize={5}
      removeClippedSubviews={false}
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      scrollEventThrottle={16}
      onScrollBeginDrag={events.onDragStart}
      onScroll={(event) => events.onMove(offsetOf(event))}
      onScrollEndDrag={(event) => events.onDragEnd(offsetOf(event))}
      onMomentumScrollBegin={events.onFlingStart}
      onMomentumScrollEnd={(event) => events.onFlingEnd(offsetOf(event))}
    />
  );
}
