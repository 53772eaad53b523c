import { type RefObject, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PageStripProps, StripHandle } from "./page-strip";

export type { PageStripProps, StripHandle };

const SETTLE_MS = 250;
/** Less is a tap or the way down a text. */
const DRAG_PX = 10;
/** The part of a screen that a swipe must pass to turn it. */
const TURN = 0.12;
const SCREENS_BESIDE = 2;

type Place = { slot: number; shift: number; isGliding: boolean };

/** A browser's lists know neither the beginning of a drag nor a fling, so this one moves its slots itself. */
export function PageStrip({
  slots,
  slotWidth,
  slotsPerScreen,
  firstSlot,
  takesKeys,
  renderSlot,
  ref,
  ...events
}: PageStripProps) {
  const [{ slot, shift, isGliding }, setPlace] = useState<Place>({ slot: firstSlot, shift: 0, isGliding: false });
  useImperativeHandle(ref, () => ({
    jumpTo: (target) => {
      setPlace({ slot: target, shift: 0, isGliding: false });
      events.onMove(target * slotWidth);
    },
  }));

  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(settling.current), []);

  const limit = (target: number) => Math.min(Math.max(target, 0), slots - slotsPerScreen);
  const offset = slot * slotWidth - shift;

  const glideTo = (target: number) => {
    clearTimeout(settling.current);
    events.onFlingStart();
    setPlace({ slot: target, shift: 0, isGliding: true });
    settling.current = setTimeout(() => events.onFlingEnd(target * slotWidth), SETTLE_MS);
  };
  const box = useDrag({
    onStart: () => {
      clearTimeout(settling.current);
      events.onDragStart();
    },
    onMove: (distance) => {
      setPlace({ slot, shift: distance, isGliding: false });
      events.onMove(slot * slotWidth - distance);
    },
    onEnd: () => {
      const isTurned = Math.abs(shift) > TURN * slotWidth * slotsPerScreen;
      const target = limit(isTurned ? slot - Math.sign(shift) * slotsPerScreen : slot);
      events.onDragEnd(offset);
      glideTo(target);
    },
  });

  // Who reads on by the keys has them on the page that comes, as soon as it is there.
  const readsByKeys = useRef(false);
  useArrows(takesKeys, (side) => {
    if (elementOf(box)?.contains(document.activeElement)) readsByKeys.current = true;
    glideTo(limit(slot + side * slotsPerScreen));
  });
  useEffect(() => {
    const page = readsByKeys.current && elementOf(box)?.querySelector<HTMLElement>(":not([inert]) > iframe");
    if (!page) return;
    page.focus();
    readsByKeys.current = false;
  });

  const first = limit(slot - SCREENS_BESIDE * slotsPerScreen);
  const last = limit(slot + SCREENS_BESIDE * slotsPerScreen) + slotsPerScreen - 1;
  const drawn = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  return (
    <View ref={box} style={styles.box}>
      <View style={[StyleSheet.absoluteFill, isGliding && styles.gliding, { transform: [{ translateX: -offset }] }]}>
        {drawn.map((index) => (
          <View
            key={index}
            ref={reachedIf(index >= slot && index < slot + slotsPerScreen)}
            style={[styles.slot, { left: index * slotWidth, width: slotWidth }]}
          >
            {renderSlot(index)}
          </View>
        ))}
      </View>
    </View>
  );
}

const elementOf = (box: RefObject<View | null>) => box.current as unknown as HTMLElement | null;

/** Slots beside the screen are drawn in advance. Neither keys nor screen readers should find them. */
const reachedIf = (isShown: boolean) => (view: View | null) => {
  (view as unknown as HTMLElement | null)?.toggleAttribute?.("inert", !isShown);
};

const SIDES: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1 };

/** Hears the arrows wherever the keys are, also in an embedded page. What chooses by arrows keeps its own. */
function useArrows(isActive: boolean, onArrow: (side: number) => void) {
  const press = useEffectEvent((event: KeyboardEvent) => {
    const { key, altKey, ctrlKey, metaKey, shiftKey, defaultPrevented } = event;
    const isOther = defaultPrevented || altKey || ctrlKey || metaKey || shiftKey;
    if (!isOther && Object.hasOwn(SIDES, key)) onArrow(SIDES[key]);
  });
  useEffect(() => {
    if (!isActive) return;
    const hear = (event: KeyboardEvent) => press(event);
    // Missing under Node.js.
    globalThis.addEventListener?.("keydown", hear);
    return () => globalThis.removeEventListener?.("keydown", hear);
  }, [isActive]);
}

type Drag = { onStart: () => void; onMove: (distance: number) => void; onEnd: () => void };

/** Follows a finger or a mouse that moves sideways, also over an embedded page. Gives the ref of what it moves over. */
function useDrag(drag: Drag) {
  const box = useRef<View>(null);
  const latest = useRef(drag);
  useEffect(() => {
    latest.current = drag;
  });

  useEffect(() => {
    const element = elementOf(box);
    // Tests draw without a page, and call the handlers.
    if (!element?.addEventListener) return;
    let start: { x: number; y: number } | null = null;
    let isDragging = false;

    const begin = (event: PointerEvent) => {
      if (event.isPrimary) start = { x: event.screenX, y: event.screenY };
    };
    const move = (event: PointerEvent) => {
      if (!start || !event.isPrimary) return;
      const distance = event.screenX - start.x;
      if (!isDragging) {
        if (Math.abs(distance) < DRAG_PX || Math.abs(distance) < Math.abs(event.screenY - start.y)) return;
        isDragging = true;
        latest.current.onStart();
      }
      latest.current.onMove(distance);
    };
    const end = () => {
      start = null;
      if (isDragging) latest.current.onEnd();
      isDragging = false;
    };

    element.addEventListener("pointerdown", begin);
    window.addEventListener("pointermove", move);
    window.addEventListener("pointerup", end);
    window.addEventListener("pointercancel", end);
    return () => {
      element.removeEventListener("pointerdown", begin);
      window.removeEventListener("pointermove", move);
      window.removeEventListener("pointerup", end);
      window.removeEventListener("pointercancel", end);
    };
  }, []);
  return box;
}

const styles = StyleSheet.create({
  // A browser keeps only the way up and down for itself.
  box: { flex: 1, overflow: "hidden", touchAction: "pan-y", userSelect: "none" } as object,
  gliding: { transitionProperty: "transform", transitionDuration: `${SETTLE_MS}ms` } as object,
  slot: { position: "absolute", top: 0, bottom: 0 },
});
