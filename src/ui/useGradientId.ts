import { useId } from 'react';

/** In a browser all drawings share their ids: of two gradients with one id only the first is seen. */
export function useGradientId(): string {
  return `gradient${useId()}`;
}
