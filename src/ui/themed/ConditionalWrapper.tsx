/*
 * Puts children inside a given component, or renders them bare.
 */
import type { ComponentType, ReactNode } from 'react';

interface ConditionalWrapperProps<WrapperProps> {
  isWrapped: boolean;
  Wrapper: ComponentType<WrapperProps & { children?: ReactNode }>;
  /**
   * The type is inferred from Wrapper alone.
   */
  wrapperProps: NoInfer<WrapperProps>;
  children?: ReactNode;
}

export function ConditionalWrapper<WrapperProps extends object>({
  isWrapped,
  Wrapper,
  wrapperProps,
  children,
}: ConditionalWrapperProps<WrapperProps>) {
  // Flipping isWrapped mounts the children anew, so their state is lost.
  return isWrapped ? <Wrapper {...wrapperProps}>{children}</Wrapper> : children;
}
