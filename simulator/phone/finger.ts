// A mouse drags what lies under it, as a finger does on a phone.

const axes = {
  x: {
    pointer: 'clientX',
    to: 'left',
    scrolled: 'scrollLeft',
    length: 'scrollWidth',
    window: 'clientWidth',
    item: 'offsetLeft',
    padding: 'scrollPaddingLeft',
    overflow: 'overflowX',
  },
  y: {
    pointer: 'clientY',
    to: 'top',
    scrolled: 'scrollTop',
    length: 'scrollHeight',
    window: 'clientHeight',
    item: 'offsetTop',
    padding: 'scrollPaddingTop',
    overflow: 'overflowY',
  },
} as const;
type Axis = (typeof axes)[keyof typeof axes];

/** How far a press may move and still be one. */
const PRESS = 8;
/** For how long the last speed carries the content on, in milliseconds. */
const GLIDE = 300;
/** A finger that rests for longer than this doesn't throw, in milliseconds. */
const PAUSE = 60;

function findScroller(element: Element | null, axis: Axis): HTMLElement | null {
  if (!(element instanceof HTMLElement)) return null;
  const canScroll =
    element[axis.length] > element[axis.window] &&
    /auto|scroll/.test(getComputedStyle(element)[axis.overflow]);
  return canScroll ? element : findScroller(element.parentElement, axis);
}

/** Where content comes to rest that would glide to `aim`. Some rests on its items only. */
function restingPlace(scroller: HTMLElement, axis: Axis, aim: number) {
  const items = 'snaps' in scroller.dataset ? scroller.firstElementChild?.children : undefined;
  const padding = Number.parseFloat(getComputedStyle(scroller)[axis.padding]) || 0;
  const distance = (place: number) => Math.abs(place - aim);
  const [nearest = aim] = Array.from(
    items ?? [],
    (item) => (item as HTMLElement)[axis.item] - padding,
  ).sort((one, other) => distance(one) - distance(other));
  return Math.min(Math.max(Math.round(nearest), 0), scroller[axis.length] - scroller[axis.window]);
}

function drag(scroller: HTMLElement, axis: Axis, first: PointerEvent) {
  let last = first;
  let speed = 0;
  // For as long as this is there, the style sheet doesn't pull the content to its items.
  scroller.dataset.dragged = '';
  const rest = () => delete scroller.dataset.dragged;

  const follow = (event: PointerEvent) => {
    const distance = last[axis.pointer] - event[axis.pointer];
    speed = distance / Math.max(event.timeStamp - last.timeStamp, 1);
    last = event;
    scroller[axis.scrolled] += distance;
    // Lists that can be pulled down listen to the wheel.
    if (axis === axes.y) scroller.dispatchEvent(new WheelEvent('wheel', { deltaY: distance }));
  };

  const letGo = ({ timeStamp }: PointerEvent) => {
    window.removeEventListener('pointermove', follow);
    const glide = timeStamp - last.timeStamp > PAUSE ? 0 : speed * GLIDE;
    // Pages turn one at a time.
    const most = axis === axes.x ? scroller.clientWidth / 2 : Number.POSITIVE_INFINITY;
    const aim = scroller[axis.scrolled] + Math.min(Math.max(glide, -most), most);
    const place = restingPlace(scroller, axis, aim);
    if (place === Math.round(scroller[axis.scrolled])) return rest();
    // In the next frame: the drag's own end is only told then.
    requestAnimationFrame(() => {
      scroller.addEventListener('scrollend', rest, { once: true });
      scroller.scroll({ [axis.to]: place, behavior: 'smooth' });
    });
  };

  window.addEventListener('pointermove', follow);
  window.addEventListener('pointerup', letGo, { once: true });
}

/** What a drag began on has not been pressed. */
function ignoreNextClick() {
  const ignore = (event: Event) => event.stopPropagation();
  window.addEventListener('click', ignore, { capture: true, once: true });
  window.addEventListener('pointerdown', () => window.removeEventListener('click', ignore, true), {
    once: true,
  });
}

window.addEventListener('pointerdown', (press) => {
  if (press.pointerType !== 'mouse' || (press.target as Element).matches('input, textarea')) return;
  const begin = (event: PointerEvent) => {
    const x = Math.abs(event.clientX - press.clientX);
    const y = Math.abs(event.clientY - press.clientY);
    if (Math.max(x, y) < PRESS) return;
    stop();
    ignoreNextClick();
    const axis = x > y ? axes.x : axes.y;
    const scroller = findScroller(press.target as Element, axis);
    if (scroller) drag(scroller, axis, event);
  };
  const stop = () => {
    window.removeEventListener('pointermove', begin);
    window.removeEventListener('pointerup', stop);
  };
  window.addEventListener('pointermove', begin);
  window.addEventListener('pointerup', stop);
});
window.addEventListener('dragstart', (event) => event.preventDefault());
