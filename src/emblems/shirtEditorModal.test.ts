import { setShirtDetails, shirtEditorModalReducer, updateShirtEditorItems } from './shirtEditorModal.slice';

test('what the player has chosen before his own shirt is loaded counts as his shirt', () => {
  const touched = shirtEditorModalReducer(undefined, setShirtDetails({ shirtPosition: 5 }));
  const chosen = shirtEditorModalReducer(touched, updateShirtEditorItems({ shirtNumber: '7' }));
  expect([touched.isFilled, chosen.isFilled, chosen.shirt.shirtNumber]).toEqual([false, true, '7']);
});
