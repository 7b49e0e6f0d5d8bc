import type { ReactNode } from 'react';
import { Header } from '../../../ui/Header';
import { GameBackground } from '../panels/GameBackground';

interface LeaderboardPanelProps {
  title: string;
  close: () => void;
  /** Right of the title. */
  action?: ReactNode;
  children: ReactNode;
}

/** Covers the whole game. The hardware back button stays with the game’s screen. */
export const LeaderboardPanel = ({ title, close, action, children }: LeaderboardPanelProps) => (
  <GameBackground style="absolute inset-0">
    <Header title={title} handleBackButton={close} registerBackHandler={false}>
      {action}
    </Header>
    {children}
  </GameBackground>
);
