/*
 * Creates web elements that can report their size: one given `onLayout` is wrapped in a component
 * that watches it with a ResizeObserver, while others are created directly.
 */
import { type ElementType, type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { unstable_createElement as createElement } from 'react-native-web';

interface ElementProps extends Record<string, unknown> {
  ref?: Ref<HTMLElement>;
  onLayout?: (event: { nativeEvent: { layout: object } }) => void;
}

function MeasuredElement({ tag, ref, onLayout, ...props }: ElementProps & { tag: ElementType }) {
  const element = useRef<HTMLElement>(null);
  useImperativeHandle(ref, () => element.current as HTMLElement);

  // The observer is set up once, on mount, so it reads the callback through this ref. Otherwise it
  // would keep calling the one from the first render.
  const latest = useRef(onLayout);
  latest.current = onLayout;
  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) => {
      if (entry) latest.current?.({ nativeEvent: { layout: entry.contentRect } });
    });
    observer.observe(element.current as HTMLElement);
    return () => observer.disconnect();
  }, []);

  return createElement(tag, { ...props, ref: element });
}

/** Vector drawings make their elements with this. The browser measures only ordinary views. */
export function unstable_createElement(tag: ElementType, props: ElementProps) {
  // Adding or dropping `onLayout` later changes the component type, so React mounts the element
  // anew.
  return props.onLayout ? <MeasuredElement tag={tag} {...props} /> : createElement(tag, props);
}
