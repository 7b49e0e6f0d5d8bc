import { useEffect, useState } from 'react';
import type { SvgProps } from 'react-native-svg';
import { SvgCss } from 'react-native-svg/css';
import { fetchCached } from './fetchCached';

interface CachedSvgUriProps extends SvgProps {
  uri?: string | null;
}

/**
 * A vector drawing from the web; its other properties replace those of the drawing's own root. There
 * is nothing to lay out before it has arrived.
 */
export function CachedSvgUri({ uri, ...props }: CachedSvgUriProps) {
  const [xml, setXml] = useState<string | null>(null);

  useEffect(() => {
    if (!uri) {
      setXml(null);
      return;
    }
    let isCurrent = true;
    fetchCached(uri)
      .then((text) => {
        if (isCurrent) setXml(text);
      })
      .catch(() => {});
    return () => {
      isCurrent = false;
    };
  }, [uri]);

  return xml ? <SvgCss xml={xml} override={props} /> : null;
}
