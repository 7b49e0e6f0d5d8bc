import codePush from '@revopush/react-native-code-push';

/** Over-the-air updates of the script. Missing in a host that was built without its native half. */
export const updateClient = codePush as typeof codePush | undefined;
