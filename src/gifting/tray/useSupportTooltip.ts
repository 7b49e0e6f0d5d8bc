import { useEffect } from 'react';
import { JSON_STORE_KEYS } from '../../ui/documents/documentKeys';
import { useJsonStore } from '../../ui/documents/useJsonStore';
import { useVgStore } from '../data/store';
import type { SupportTooltipConfig } from '../data/types';

/** What the hint beside the send button says. The store learns how often it may show. */
export function useSupportTooltip() {
  const { data } = useJsonStore<SupportTooltipConfig>(JSON_STORE_KEYS.SUPPORT_TOOLTIP);
  useEffect(() => {
    if (data) useVgStore.getState().setSupportTooltipConfig(data);
  }, [data]);
  return data;
}
