// Runs on a phone before all modules. Metro makes several objects for each module as the app starts, although a start
// needs one in four: here a module is only noted, and made when it is first asked for.
if (!__DEV__) {
  const { __d: make, __registerSegment: answerFor } = globalThis;
  const factories = [];
  const dependencies = [];
  globalThis.__d = (factory, id, needs) => {
    factories[id] = factory;
    dependencies[id] = needs;
  };
  // Metro turns to the first segment with every module that it doesn't know.
  answerFor(0, (id) => {
    if (!factories[id]) return;
    make(factories[id], id, dependencies[id]);
    factories[id] = undefined;
    dependencies[id] = undefined;
  });
}
