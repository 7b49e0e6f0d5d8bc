/*
 * Fills a `MessagePage` with the error picture and stock texts, and can put a `Header` above them.
 * Other props, such as `onRefresh`, pass straight through.
 */
import { translate } from '../app/texts';
import { Header } from './Header';
import { ImageUrls } from './ImageUrls';
import { MessagePage, type MessageProps } from './MessagePage';
import type { StyleInput } from './tw';

export interface ErrorScreenProps extends MessageProps {
  subTitleStyle?: StyleInput;
  /**
   * The header brings a way out: it takes the hardware back button as well as presses on its icon.
   */
  showHeader?: boolean;
  headerTxt?: string;
  headerTxtStyle?: StyleInput;
  headerStyle?: StyleInput;
}

/** For a screen whose data did not load. */
export function ErrorScreen({
  title,
  subtitle,
  showHeader = false,
  headerTxt,
  headerTxtStyle,
  headerStyle,
  ...props
}: ErrorScreenProps) {
  // Only null or undefined calls up a stock text.
  return (
    <MessagePage
      {...props}
      imageUrl={ImageUrls.ERROR}
      imageStyle="w-[104px] h-[104px] mb-4"
      title={title ?? translate('oops')}
      subtitle={subtitle ?? translate('genericError')}
    >
      {showHeader && (
        <Header title={headerTxt} titleStyle={headerTxtStyle} headerStyle={headerStyle} />
      )}
    </MessagePage>
  );
}
