import codePush, { type LocalPackage } from '@revopush/react-native-code-push';
import { render } from '@testing-library/react-native';
import { settle } from '../../../simulator/host/openScreen';
import { startHost } from '../../../simulator/host/startHost';
import { Entry } from '../shell/Entry';

test('an update counts as good, and the next one may come, once it has drawn', async () => {
  startHost('android');
  jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(codePush, 'getUpdateMetadata').mockResolvedValue({ isFirstRun: true } as LocalPackage);
  // A phone that can't note it keeps nobody from the next one.
  const confirm = jest.spyOn(codePush, 'notifyAppReady').mockRejectedValue(new Error('disk full'));
  const check = jest.spyOn(codePush, 'checkForUpdate');

  const unreadable = { screenData: { eventParams: { pathName: 7 } } };
  render(<Entry data={unreadable as never} rootTag={1} />);
  await settle();
  expect(confirm).not.toHaveBeenCalled();
  expect(check).not.toHaveBeenCalled();

  // A root view that waits for its first screen has drawn, too.
  render(<Entry rootTag={2} />);
  await settle();
  expect(confirm).toHaveBeenCalled();
  expect(check).toHaveBeenCalledTimes(1);
});
