// Tells which components draw, through the hook that React offers to its developer tools. It must
// stand before the renderer is loaded.

interface Fiber {
  alternate: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  flags: number;
  type: unknown;
}

interface Drawing {
  name: string;
  /** Its own state or store asked for it, not the component around it. */
  isOwn: boolean;
}

const PERFORMED_WORK = 1;
let seen: Drawing[] = [];

/** Wrapped components, as those of `memo`, bear the name of what is inside. */
function nameOf(type: unknown): string {
  const { displayName, name, type: inner, render } = (type ?? {}) as Record<string, unknown>;
  if (displayName || name) return String(displayName || name);
  return inner || render ? nameOf(inner ?? render) : '';
}

function collect(first: Fiber | null, isInDrawn = false) {
  for (let fiber = first; fiber; fiber = fiber.sibling) {
    const isComponent = typeof fiber.type === 'function' || typeof fiber.type === 'object';
    const hasDrawn = isComponent && (fiber.flags & PERFORMED_WORK) !== 0;
    if (hasDrawn) seen.push({ name: nameOf(fiber.type), isOwn: !isInDrawn });
    // The same child as before: nothing below has drawn.
    if (fiber.child !== fiber.alternate?.child) collect(fiber.child, isInDrawn || hasDrawn);
  }
}

Object.assign(globalThis, {
  __REACT_DEVTOOLS_GLOBAL_HOOK__: {
    supportsFiber: true,
    inject: () => 1,
    checkDCE() {},
    onCommitFiberUnmount() {},
    onCommitFiberRoot: (_renderer: number, root: { current: Fiber }) => collect(root.current),
  },
});

/** What draws while `change` runs. */
export async function drawings(change: () => unknown): Promise<Drawing[]> {
  seen = [];
  await change();
  return seen;
}
