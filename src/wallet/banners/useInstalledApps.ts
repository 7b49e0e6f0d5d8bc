import { useEffect, useRef } from 'react';
import { intentModule } from '../../app/host/intentModule';

/** The packages of the phone's apps; none until the host has told. */
export function useInstalledApps(): { readonly current: readonly string[] } {
  const packages = useRef<readonly string[]>([]);
  useEffect(() => {
    intentModule.getListOfPackages().then((installed) => {
      packages.current = installed;
    });
  }, []);
  return packages;
}
