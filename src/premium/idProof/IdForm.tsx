/*
 * Draws the ID proof form from the editors' page and the user's proof. useIdCollection owns the
 * proof; the form itself remembers just which selector is open and whether the masked example
 * shows. Edits go through change, photos through takePhoto and sending through submit, and the new
 * proof then flows down to the parts below. Picking an option also drops the photo, since
 * withChoice empties idUrl: a switch from Driving License to Passport turns the caption Upload
 * Again back into Upload and takes the active colours from the submit button.
 */
import { useState } from 'react';
import { ActivityIndicator, Pressable, ScrollView, Text, View } from 'react-native';
import { Toast } from '../../app/host/Toast';
import { Button } from '../../ui/Button';
import { Icon } from '../../ui/Icon';
import { ImageUrls } from '../../ui/ImageUrls';
import { tw } from '../../ui/tw';
import { DropDownList } from './DropDownList';
import type { IdCollectionDocument, Selector } from './idCollectionDocument';
import { isComplete, withChoice } from './idProof';
import { LabelledBox } from './LabelledBox';
import { MaskedId } from './MaskedId';
import { PhotoBox } from './PhotoBox';
import { SelectDropDown } from './SelectDropDown';
import { TermsLine } from './TermsLine';
import { UploadProcessing } from './UploadProcessing';
import { type IdCollectionProps, useIdCollection } from './useIdCollection';

interface IdFormProps extends IdCollectionProps {
  /**
   * Already loaded. Its title, lists and footer may each be missing, and then that part stays
   * empty.
   */
  page: IdCollectionDocument;
}

export function IdForm({ page, ...props }: IdFormProps) {
  const { proof, change, takePhoto, submit, isSubmitting } = useIdCollection(props);
  // The selector whose options are listed, null while the list is closed. The choice isn't copied
  // here but read from the proof on each render, so the mark moves while the list stays open.
  const [openSelector, setOpenSelector] = useState<Selector | null>(null);
  const [isExampleShown, setIsExampleShown] = useState(false);

  // withChoice leaves adminName as it is, so without this lock the name read from a Passport would
  // stay on screen beside Voter ID.
  function open(selector: Selector) {
    // The photo was checked as what it is.
    if (proof.adminName) Toast.show('Edit not allowed!', Toast.SHORT);
    else setOpenSelector(selector);
  }

  // The submit button isn't disabled during a submission: a spinner replaces its caption, the
  // press still leads to submit, and the label SUBMIT keeps it recognisable to screen readers.
  // Retry in UploadProcessing sets the upload back to none and doesn't open the camera.
  return (
    <View style={tw.style('flex-1 bg-black')}>
      <ScrollView
        alwaysBounceVertical={false}
        style={tw.style('flex-1')}
        contentContainerStyle={tw.style('p-4 gap-5')}
      >
        <View style={tw.style('gap-1')}>
          <Text style={tw.style('title text-white')}>{page.title}</Text>
          {page.subtitle?.map((line) => (
            <Text key={line} style={tw.style('subHead text-fadeBlack')}>
              {`• ${line}`}
            </Text>
          ))}
        </View>
        <Pressable
          accessibilityRole="button"
          hitSlop={12}
          onPress={() => setIsExampleShown(true)}
          style={tw.style('self-start center-h gap-1')}
        >
          <Text style={tw.style('subHeadBold text-linkBlue')}>See Masked ID example</Text>
          <Icon iconUrl={ImageUrls.KNOW_MORE_ICON} iconSize="4" />
        </Pressable>
        {page.fieldProperties?.map((selector) => (
          <SelectDropDown
            key={selector.id}
            label={selector.label}
            choice={proof.choices[selector.id]}
            onPress={() => open(selector)}
          />
        ))}
        <PhotoBox proof={proof} onPress={takePhoto} />
        {!!proof.adminName && (
          <LabelledBox label="Name">
            <Text style={tw.style('body2 text-white')}>{proof.adminName}</Text>
          </LabelledBox>
        )}
      </ScrollView>

      <View style={tw.style('px-4 py-3 gap-3')}>
        <TermsLine
          text={page.footer}
          hasAgreed={proof.hasAgreed}
          onAgree={(hasAgreed) => change({ hasAgreed })}
        />
        <Button
          text={isSubmitting ? '' : 'SUBMIT'}
          accessibilityLabel="SUBMIT"
          textSize="body1"
          // Pressable all the same: analytics want to know what was missing.
          {...(isComplete(proof)
            ? { bgColour: 'darkBlue', textColor: 'white' }
            : { bgColour: 'lightBlack', textColor: 'disabledText' })}
          onClick={submit}
          containerStyle="h-12 rounded-lg"
        >
          {isSubmitting && <ActivityIndicator color="white" />}
        </Button>
      </View>

      <DropDownList
        selector={openSelector}
        choice={openSelector ? proof.choices[openSelector.id] : undefined}
        onSelect={(id, name) => change(withChoice(proof, id, name))}
        onClose={() => setOpenSelector(null)}
      />
      <MaskedId visible={isExampleShown} hideModal={() => setIsExampleShown(false)} />
      <UploadProcessing
        upload={proof.upload}
        onRetry={() => change({ upload: { step: 'none' } })}
      />
    </View>
  );
}
