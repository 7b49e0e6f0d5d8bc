import { KeyboardAvoidingWrapper } from '../../ui/forms/KeyboardAvoidingWrapper';
import { Header } from '../../ui/Header';
import { ImageUrls } from '../../ui/ImageUrls';
import { BlackPage } from '../../ui/shells/BlackPage';
import { CreateLiveStreamBody } from './CreateLiveStreamBody';

/** Announces a live stream for later. */
export const CreateLiveStream = () => (
  <BlackPage>
    <Header title="Event Details" iconUrl={ImageUrls.CLOSE} />
    <KeyboardAvoidingWrapper>
      <CreateLiveStreamBody />
    </KeyboardAvoidingWrapper>
  </BlackPage>
);
