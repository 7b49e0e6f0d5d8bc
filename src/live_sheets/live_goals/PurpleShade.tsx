import { LinearGradientBg } from '../../ui/LinearGradientBg';
import { theme } from '../../ui/theme';
import { tw } from '../../ui/tw';

const { purpleButton, black } = theme.colors;

/** Behind all that stands on a sheet of live goals. */
export const PurpleShade = () => (
  <LinearGradientBg gradientBgColor={[purpleButton, black]} style={tw.style('absolute inset-0')} />
);
