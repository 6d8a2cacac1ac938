const { View } = require('react-native');

const nodesBelow = (fiber) => {
  const nodes = [];
  for (let { child } = fiber; child; child = child.sibling) {
    const { type, memoizedProps: props } = child;
    if (typeof props === 'string') nodes.push({ textContent: props, childNodes: [] });
    else if (typeof type === 'string') nodes.push({ textContent: '', childNodes: nodesBelow(child) });
    else nodes.push(...nodesBelow(child));
  }
  return nodes;
};

/** On phones a view knows the texts in it. */
Object.defineProperty(View.prototype, 'childNodes', {
  get() {
    return nodesBelow(this._reactInternals);
  },
});
