import { SizedIcon, type SizedIconProps } from './SizedIcon';
import { StyledImage, type StyledImageProps } from './StyledImage';
import { tw } from './tw';

export type IconProps = SizedIconProps & Pick<StyledImageProps, 'priority'>;

export function Icon(props: IconProps) {
  return <SizedIcon {...props} Image={StyledImage} tw={tw} wrapperTestID={props.testID} />;
}
