interface LevelsRewardEmptyScreenProps {
  backgroundImage?: string;
  description?: string;
}

export function LevelsRewardEmptyScreen(_props: LevelsRewardEmptyScreenProps) {
  return null;
}
