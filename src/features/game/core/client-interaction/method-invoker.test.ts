/*
 * Sends JSON texts through a MethodInvoker to small wrapper classes and checks the answer, the
 * arguments that arrive, or the error. The wrappers write what they receive into one shared list,
 * which each table test empties first. The invoker is shared too, so a test that links a recorder
 * has to take it off again.
 */
import { expect, test } from 'vitest';
import { ClientCallable, ClientCallableClass, wrapperClasses } from './client-callable.ts';
import { MethodInvoker } from './method-invoker.ts';
import { double, flag, int, list, optional, text } from './parameter.ts';

const heard: unknown[] = [];

@ClientCallableClass('test')
class TestWrapper {
  @ClientCallable(int, double, text, flag)
  take(...args: [number, number, string, boolean]) {
    heard.push(args);
  }

  @ClientCallable(text, optional(int, 7), optional(text, undefined))
  show(...args: [string, number, string | undefined]) {
    heard.push(args);
  }

  /**
   * An optional parameter before a required one can't be left out: a single argument fails by its
   * count.
   */
  @ClientCallable(optional(int, undefined), text)
  label(...args: [number | undefined, string]) {
    heard.push(args);
  }

  @ClientCallable(list)
  sum(numbers: unknown[]) {
    return numbers.length;
  }

  /**
   * Without the decorator a method stays unknown to the client, though it is public.
   */
  hidden() {
    heard.push('hidden');
  }
}

/**
 * A second class may add to a namespace, since methods are stored by their full name.
 */
@ClientCallableClass('test')
class SecondWrapper {
  @ClientCallable()
  second() {
    return 'x';
  }
}

/**
 * registerAll catches this error before it adds the namespace, so calls to it fail as if the class
 * didn't exist.
 */
@ClientCallableClass('broken')
class BrokenWrapper {
  constructor() {
    throw new Error('no service');
  }
}

const own: unknown[] = [TestWrapper, SecondWrapper, BrokenWrapper];
const invoker = new MethodInvoker();
invoker.registerAll(wrapperClasses.filter(({ type }) => own.includes(type)));

// Methods that return nothing answer with an empty text. The last column is undefined where the
// method writes nothing to the list.
test.each([
  ['{"method":"test:take","args":[1,2.0,"a",true]}', '', [1, 2, 'a', true]],
  ['{"method":"test:take","args":[1,2,"a",true]}', '', [1, 2, 'a', true]],
  ['{"method":"test:show","args":["a"]}', '', ['a', 7, undefined]],
  ['{"method":"test:show","args":["a",3,null]}', '', ['a', 3, undefined]],
  ['{"method":"test:sum","args":[[1.0,2]]}', '{"result":2}', undefined],
  ['{"method":"test:second","args":null}', '{"result":"x"}', undefined],
])('%s answers %s', (json, answer, args) => {
  heard.length = 0;
  expect(invoker.callMethod(json)).toBe(answer);
  expect(heard[0]).toEqual(args);
});

// An int refuses 1.0, while a double takes both 2 and 2.0. Names that every object inherits, such
// as toString, are not found either, and no failing call may reach a wrapper.
test.each([
  ['{"method":"test:take","args":[1.0,2,"a",true]}', 'Expected int, got double'],
  ['{"method":"test:take","args":[1,2,"a"]}', 'got 3 arguments'],
  ['{"method":"test:label","args":[1]}', 'got 1 arguments'],
  ['{"method":"test:second","args":[1]}', 'got 1 arguments'],
  ['{"method":"test:second","args":{}}', 'Expected args list or null'],
  ['{"method":"test:hidden"}', 'No method hidden in namespace test'],
  ['{"method":"test:toString"}', 'No method toString in namespace test'],
  ['{"method":"test:"}', 'No method  in namespace test'],
  ['{"method":"constructor:name"}', 'No registered class for namespace: constructor'],
  ['{"method":"broken:show"}', 'No registered class for namespace: broken'],
  ['{"method":"a:b:c"}', 'Invalid method format (a:b:c). Expected "namespace:method"'],
  ['{"method":5}', 'Expected method string'],
  ['[]', 'Expected JSON object'],
  ['{', 'JSON'],
])('%s fails: %s', (json, message) => {
  heard.length = 0;
  expect(() => invoker.callMethod(json)).toThrow(message);
  expect(heard).toEqual([]);
});

test('a recorder hears of every call, whatever becomes of it', () => {
  const calls: unknown[] = [];
  invoker.recorder = {
    recordCall: (call) => calls.push(call),
    useInboundWorker() {},
    recordInboundBatch() {},
    recordInboundCall() {},
  };
  invoker.callMethod('{"method":"test:second"}');
  expect(() => invoker.callParsedMethod({ method: 'no:where' }, 20)).toThrow();
  expect(() => invoker.callMethod('{"method":"test:"}')).toThrow();
  invoker.recorder = undefined;
  // The length is that of the JSON text, here 24, or the number handed to callParsedMethod.
  // "test:" has no second part, so it is recorded without a method.
  expect(calls).toMatchObject([
    { method: 'test:second', failed: false, payloadLength: 24 },
    { method: 'no:where', failed: true, payloadLength: 20 },
    { method: undefined, failed: true },
  ]);
});
