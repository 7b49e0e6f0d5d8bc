import { createContext, type ReactNode, useContext, useMemo } from 'react';

type Translate = (key: string) => string;

const showKey: Translate = (key) => key;

const TranslationContext = createContext<readonly [Translate]>([showKey]);

interface TranslationProviderProps {
  /** Without it each text shows its key. */
  translate?: Translate;
  children: ReactNode;
}

export function TranslationProvider({ translate = showKey, children }: TranslationProviderProps) {
  const value = useMemo(() => [translate] as const, [translate]);
  return <TranslationContext value={value}>{children}</TranslationContext>;
}

/** The kit's texts come from whoever uses the kit. */
export function useTranslation(): { translate: Translate } {
  const [translate] = useContext(TranslationContext);
  return { translate };
}
