import { StatusBar } from 'react-native';
import { isAndroid } from '../../app/constants';
import { useParams } from '../../app/router/Router';
import { AT_THE_TOP, SafeAreaEdges } from '../../ui/safeAreaEdges';
import { BlackPage } from '../../ui/shells/BlackPage';
import { createScheduleEventStore, ScheduledEventStoreProvider } from '../store';
import { ScheduleEventBody } from './ScheduleEventBody';

/** The page of one scheduled live stream, for its creator and for viewers. */
export function ScheduledEvent() {
  const { id = '' } = useParams();
  return (
    <SafeAreaEdges value={AT_THE_TOP}>
      <BlackPage>
        {/* The cover runs under it. */}
        {isAndroid && <StatusBar translucent backgroundColor="transparent" />}
        <ScheduledEventStoreProvider key={id} createStore={createScheduleEventStore}>
          <ScheduleEventBody scheduleId={id} />
        </ScheduledEventStoreProvider>
      </BlackPage>
    </SafeAreaEdges>
  );
}
