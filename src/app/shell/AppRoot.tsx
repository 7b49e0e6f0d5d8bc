/*
 * Keeps a loading screen up until the persistent stores are ready and a user id is known, then
 * mounts the router and the screens. The launch record is turned into a first location for the
 * Router, component data for FirstScreen and the identity of the root view for the context. Routes
 * is keyed by user and language, so a change of either mounts the screens anew while the Router
 * around them stays.
 */
import { useEffect, useMemo, useState } from 'react';
import { LoadingScreen } from '../../ui/LoadingScreen';
import { ModalTapShield } from '../../ui/modals/ModalTapShield';
import { tw, useWindowOf } from '../../ui/tw';
import { RootViewContext } from '../host/useHostEvents';
import { createLocation } from '../router/history';
import { Router } from '../router/Router';
import { storesReady } from '../storage/persistentStore';
import { useUserStore } from '../user/userStore';
import { bootstrap } from './bootstrap';
import { FirstScreen } from './FirstScreen';
import { firstScreen, type LaunchData, readScreenRequest } from './launchData';
import { Routes } from './Routes';

interface Props {
  data: LaunchData;
  /** The host's number for this root view. */
  tag?: number;
}

/** Shows the screens as soon as it is known who uses them. */
export function AppRoot({ data, tag }: Props) {
  useWindowOf(tw);
  const userId = useUserStore((state) => state.userData?.userId);
  const language = useUserStore((state) => state.userData?.userLanguage);
  const [hasStores, setHasStores] = useState(false);

  useEffect(() => {
    storesReady().then(() => setHasStores(true));
    bootstrap();
  }, []);

  // FirstScreen loads its data again whenever the object it gets is a new one. The memo keeps that
  // object the same across draws, so a change of user or language doesn't load the launch data
  // over that of a later screen.
  const { first, componentData, rootView } = useMemo(() => {
    const request = firstScreen(data);
    const { path, search, routeState, componentData } = readScreenRequest(request);
    return {
      first: createLocation(path + search, routeState),
      componentData,
      rootView: { tag, launchPath: request.pathName },
    };
  }, [data, tag]);

  // If the user id goes away later, this unmounts the Router and everything in it.
  if (!hasStores || !userId) return <LoadingScreen />;
  return (
    <RootViewContext value={rootView}>
      <Router first={first}>
        <FirstScreen data={componentData} />
        <Routes key={`${userId}${language}`} />
        <ModalTapShield />
      </Router>
    </RootViewContext>
  );
}
