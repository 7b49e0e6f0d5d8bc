/*
 * Holds the form of a new scheduled live and carries its submission through: the cover is
 * uploaded, the schedule is announced, the outcome is tracked and the screen closes. The
 * submission and the cleanup on unmount share isAnnounced, which settles which of them reports a
 * cancellation. The creator is the user of the first render, and the final event is tracked only
 * while that user is still logged in.
 */
import { useAtomValue } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { statusOf } from '../../app/api/outcome';
import { serverMessage } from '../../app/api/serverMessage';
import { ErrorHandler } from '../../app/errors/ErrorHandler';
import { generateRandomTimestampId } from '../../app/generateRandomTimestampId';
import { useFetchData } from '../../app/hooks/useFetchData';
import { useIsOpen } from '../../app/hooks/useIsOpen';
import { useLatest } from '../../app/hooks/useLatest';
import { Toast } from '../../app/host/Toast';
import { uploadPhoto } from '../../app/host/Upload';
import { useLocation } from '../../app/router/Router';
import { useBackHandler } from '../../app/router/useBackHandler';
import { baseComponentDataAtom } from '../../app/screenValues';
import { useUserStore } from '../../app/user/userStore';
import { getRoundedUpDate } from '../../ui/dates';
import { useForm } from '../../ui/forms/useForm';
import { ScheduleLivestreamService } from '../service';
import { ScheduleLiveStreamTracking } from '../tracking';
import { createAnnouncer } from './announcer';
import { checkEntries, type EventEntries, eventFields } from './eventForm';

const user = () => useUserStore.getState().userData;

/** The form of a new scheduled live, and what becomes of it. */
export function useCreateLiveStream() {
  const { state } = useLocation<{ createdId?: string } | undefined>();
  // Kept as state so that it doesn't follow a change of login, whereas user() reads whoever is
  // logged in at the moment of the call.
  const [creator] = useState(user);
  const isCreatorHere = () => user()?.userId === creator?.userId;
  const ownCover = creator?.coverPic ?? '';
  // The list's button passes on the id that it has tracked, so the events of both screens carry
  // the same one. The id stays the same through every try of this form.
  const [createdId] = useState(
    () => state?.createdId || generateRandomTimestampId(creator?.userId),
  );
  const { prelivestreamId = '' } = useAtomValue(baseComponentDataAtom)?.scheduleData ?? {};
  const { closeOrBack } = useBackHandler({ registerBackHandler: false });
  const isOpen = useIsOpen();

  const config = useFetchData(ScheduleLivestreamService.getCreateScheduleConfig);
  const { creationMinTime, creationMaxTime } = config.data ?? {};
  const minimumDate = useMemo(
    () => (creationMinTime ? getRoundedUpDate(5, new Date(creationMinTime)) : undefined),
    [creationMinTime],
  );
  const maximumDate = useMemo(
    () => (creationMaxTime ? new Date(creationMaxTime) : undefined),
    [creationMaxTime],
  );

  // React calls createAnnouncer once, as an initializer, and keeps the function it returns. A new
  // announcer for each try would forget the earlier ones in doubt and could schedule the event
  // twice.
  const [announce] = useState(createAnnouncer);
  /** From when it is sent until it fails. */
  const isAnnounced = useRef(false);

  // Compares the picture as picked, not its uploaded address, which would differ from the
  // creator's own cover.
  const coverStatus = ({ coverPicture }: EventEntries) =>
    coverPicture === ownCover ? 'Default' : 'Changed';

  async function createEvent(entries: EventEntries) {
    // After a failed upload this is undefined, and without a cover it is "", which must not stop
    // the creation.
    const coverPic = await uploadCover(entries.coverPicture);
    // Whoever leaves before it is sent has changed their mind.
    if (coverPic === undefined || !isOpen.current) return;

    // Set before the wait, so that closing the screen meanwhile doesn't report a cancellation of
    // what may well be scheduled.
    isAnnounced.current = true;
    try {
      const scheduled = await announce(entries, coverPic, {
        preLivestreamId: prelivestreamId,
        coverPicStatus: coverStatus(entries),
        createdId,
        sessionId: user()?.secret || undefined,
      });
      // These can be the entries of an earlier try. If 19:30 was sent without an answer and a try
      // for 20:30 finds it in the list, 19:30 is tracked.
      trackCreateEvent('Scheduled', scheduled);
    } catch (error) {
      isAnnounced.current = false;
      showFailure(error);
      // The cleanup has run by now and kept silent, as the announcement was still under way, so
      // the cancellation is reported here.
      if (!isOpen.current) trackCreateEvent('Cancelled', entries);
      return;
    }
    if (isOpen.current) closeOrBack();
  }

  /** Gives the address on the web, and "" for no cover. */
  async function uploadCover(cover: string) {
    // A cover that is on the web already needs no upload.
    if (!cover || cover.startsWith('http')) return cover;
    try {
      return await uploadPhoto(cover, 'livestream-schedule');
    } catch (error) {
      if (isOpen.current) sayFailed();
      ErrorHandler.reportStringError('Failed to upload cover Picture. Please try again.: ', error);
    }
  }

  function showFailure(error: unknown) {
    const message = serverMessage(error);
    // The form is declared further down, which works because this runs after a submit, when the
    // render is long over.
    if (message) form.setSubmitError({ eventTime: message });
    if (isCreatorHere()) sayFailed();
    const what = [message, statusOf(error)].filter(Boolean).join(' ');
    ErrorHandler.reportStringError(`Problem in creating livestream: ${what}`, error);
  }

  function trackCreateEvent(finalStatus: 'Scheduled' | 'Cancelled', entries: EventEntries) {
    // It would count for whoever has logged in meanwhile.
    if (!isCreatorHere()) return;
    ScheduleLiveStreamTracking.liveStreamCreatedOrCancelled({
      createdId,
      startStatus: 'New creation',
      finalStatus,
      ...eventFields(entries),
      coverpicStatus: coverStatus(entries),
    });
  }

  const form = useForm<EventEntries>({
    initialValues: {
      coverPicture: ownCover,
      eventTime: '',
      eventTitle: '',
      topic: '',
      description: '',
    },
    validate: checkEntries,
    onSubmit: createEvent,
  });

  const onClose = useLatest(() => {
    if (!isAnnounced.current) trackCreateEvent('Cancelled', form.values);
  });
  // The cleanup is registered once but reads onClose.current when it runs, so it reports the
  // latest values and not those of the first render.
  useEffect(() => () => onClose.current(), []);

  const { isSubmitting, handleSubmit, getFieldProps, values, errors } = form;
  return {
    isSubmitting,
    handleSubmit,
    getFieldProps,
    values,
    isFormDisabled: Object.values(errors).some(Boolean),
    minimumDate,
    maximumDate,
    loading: config.loading,
    error: config.error,
    reload: config.reload,
    configData: config.data,
  };
}

const sayFailed = () => Toast.show('Error while scheduling. Please try again.', Toast.SHORT);
