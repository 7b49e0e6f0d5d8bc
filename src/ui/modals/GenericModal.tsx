/*
 * Shows a message in a sheet that slides up, with buttons that answer it. The caller's visible,
 * closeModal and backgroundColor go untouched to ModalWrapper, which draws the backdrop and the
 * slide, while ModalPanel holds the content. By default the main button ends the scrolled content;
 * with buttonStacked it stands below the scroll area, so a long message can't push it away.
 */
import { ScrollView, Text, View } from 'react-native';
import { isAndroid } from '../../app/constants';
import { translate } from '../../app/texts';
import { Button, type ButtonProps } from '../Button';
import { StyledImage } from '../StyledImage';
import { tw } from '../tw';
import { ModalPanel } from './ModalPanel';
import { ModalWrapper, type ModalWrapperProps } from './ModalWrapper';

export interface ModalMessage {
  imageUrl?: string;
  heading?: string;
  description?: string;
  /** Continues the description in the primary colour. */
  highlightedDescription?: string;
  ctaText?: string;
  /**
   * Read only when buttonStacked and leftCtaClick are both given. Missing or empty, it falls back
   * to the same word as the main button.
   */
  leftCtaText?: string;
}

interface GenericModalProps
  extends Pick<ModalWrapperProps, 'visible' | 'backgroundColor' | 'children'> {
  /**
   * The main button calls this at once, the backdrop only after the modal has slid out.
   */
  closeModal: () => void;
  data: ModalMessage;
  /** Puts the buttons side by side. */
  buttonStacked?: boolean;
  /** Without it the main button closes the modal. */
  ctaClick?: () => void;
  /** There is a left button only with this. */
  leftCtaClick?: () => void;
  /**
   * Spread last, so it wins over the text, the click and the style set here. A containerStyle
   * replaces the default one and isn't merged with it.
   */
  ctaProps?: ButtonProps;
  leftCtaProps?: ButtonProps;
}

/** A message with a button or two, which rises over the screen. */
export function GenericModal({
  data,
  buttonStacked = false,
  ctaClick,
  leftCtaClick,
  ctaProps,
  leftCtaProps,
  children,
  ...modal
}: GenericModalProps) {
  // An empty ctaText also gets the default word, hence || and not ??.
  const mainButton = {
    text: data.ctaText || translate('okay'),
    onClick: ctaClick ?? modal.closeModal,
  };

  return (
    <ModalWrapper {...modal}>
      <ModalPanel>
        <ScrollView
          alwaysBounceVertical={false}
          contentContainerStyle={tw.style('items-center gap-3 p-4')}
        >
          <Message {...data} />
          {children}
          {!buttonStacked && (
            <Button {...mainButton} containerStyle="w-full py-3 rounded-lg" {...ctaProps} />
          )}
        </ScrollView>
        {buttonStacked && (
          <View style={tw.style('flex-row', isAndroid ? 'gap-0.5' : 'pb-2')}>
            {leftCtaClick && (
              <Button
                {...rowButton}
                text={data.leftCtaText || translate('okay')}
                onClick={leftCtaClick}
                {...leftCtaProps}
              />
            )}
            <Button {...rowButton} {...mainButton} {...ctaProps} />
          </View>
        )}
      </ModalPanel>
    </ModalWrapper>
  );
}

const rowButton: ButtonProps = {
  bgColour: 'surface',
  textColor: 'primary',
  containerStyle: ['flex-1 py-3', isAndroid ? 'rounded-none' : 'mx-2 rounded-lg'],
  textStyle: 'shrink',
};

/**
 * The !! keeps an empty string from becoming a child outside of a Text. A highlightedDescription
 * without a description isn't shown.
 */
function Message({ imageUrl, heading, description, highlightedDescription }: ModalMessage) {
  return (
    <>
      {!!imageUrl && <StyledImage url={imageUrl} resizeMode="contain" style="w-[136px] h-24" />}
      {!!heading && <Text style={tw.style('title text-center')}>{heading}</Text>}
      {!!description && (
        <Text style={tw.style('body2 text-sm text-disabled text-center')}>
          {description}
          <Text style={tw.style('text-primary')}>{highlightedDescription}</Text>
        </Text>
      )}
    </>
  );
}
