/*
 * Binds `BaseIcon` to this app's image component and styles; a `testID` goes to the wrapper as
 * well.
 */
import { BaseIcon, type BaseIconProps } from './BaseIcon';
import { StyledImage, type StyledImageProps } from './StyledImage';
import { tw } from './tw';

export type IconProps = BaseIconProps & Pick<StyledImageProps, 'priority'>;

export function Icon(props: IconProps) {
  return <BaseIcon {...props} Image={StyledImage} tw={tw} wrapperTestID={props.testID} />;
}
