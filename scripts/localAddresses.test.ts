import { localAddresses } from './localAddresses';

test.each([
  ['http://localhost:8080/api/', true],
  ['https://127.0.0.1/', true],
  ['http://[::1]:8080/', true],
  ['http://10.0.2.2:8080/', true],
  ['http://172.20.1.5/', true],
  ['http://192.168.1.7/', true],
  ['http://my-laptop.local/', true],
  ['https://api.example.com/?from=localhost', false],
  ['https://localhost.example.com/', false],
  ['https://10.example.com/', false],
  ['https://172.32.1.5/', false],
  ['quarlo-production', false],
])('%s leads to a machine nearby: %s', (url, isLocal) => {
  // The nesting shows that a finding bears its whole dotted path.
  const settings = { codepushLabel: '1', environments: { production: { apiUrl: url } } };
  expect(localAddresses(settings)).toEqual(
    isLocal ? [`environments.production.apiUrl: ${url}`] : [],
  );
});
