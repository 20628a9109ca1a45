import { scrubReport } from './scrubReport';

it.each([
  ['https://kovalo.example/checkout/1?price_id=2&token=abc#x', 'token=[removed]#x', 'abc'],
  ['/join?invitation_token=s3cret', 'invitation_token=[removed]', 's3cret'],
  ['Refused: Authorization Token abc.def', 'Token [removed]', 'abc.def'],
  ['case1 {"postId":7,"user_token":"ab\\"cd"}', '"postId":7,"user_token":[removed]', 'cd'],
  ['user authentication ada.l+x@mail.kovalo.example', '[e-mail]', 'ada'],
])('takes the secret out of the text %s', (text, kept, secret) => {
  const { message } = scrubReport({ message: text });
  expect(message).toContain(kept);
  expect(message).not.toContain(secret);
});

it('takes out what an HTTP client attaches to its errors, and keeps the rest', () => {
  const event = {
    release: 'com.kovalo.mobile@3.63.0+12',
    tags: { deviceId: 'run-1' },
    request: { url: 'https://kovalo.example/v1/me', headers: { 'x-api-key': 'k1' } },
    extra: {
      AxiosError: {
        config: { headers: { Authorization: 'Token abc' }, data: { device_id: 'd1' } },
      },
      arguments: [{ userToken: 'abc', Email: 'ada@kovalo.example', postId: 7 }],
    },
  };
  const scrubbed = scrubReport(event);
  expect(scrubbed).toMatchObject({
    release: event.release,
    tags: event.tags,
    request: { url: event.request.url },
    extra: { arguments: [{ postId: 7 }] },
  });
  expect(JSON.stringify(scrubbed)).not.toMatch(/k1|abc|d1|ada/);
});

it('survives a report that holds itself, and takes no more than the text of an error', () => {
  const report: Record<string, unknown> = { name: 'loop' };
  report.self = report;
  const error = Object.assign(new Error('Refused: Token abc'), { request: { token: 'abc' } });
  expect(scrubReport({ ...report, arguments: [error] })).toMatchObject({
    name: 'loop',
    arguments: ['Error: Refused: Token [removed]'],
  });
});
