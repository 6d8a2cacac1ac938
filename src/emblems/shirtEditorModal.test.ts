import { resetTeamProfileReducer, setTeamKitEdit } from '../core/actions/teams';
import { setShirtDetails, shirtEditorModalReducer, updateShirtEditorItems } from './shirtEditorModal.slice';

test('a kit page whose shirt never came has nothing to save and stays a kit page until it is left', () => {
  const avatar = shirtEditorModalReducer(undefined, setShirtDetails({ shirtPosition: 5 }));
  const own = shirtEditorModalReducer(avatar, setShirtDetails({ shirt: { ...avatar.shirt, pattern: 3 } }));
  expect(own).toMatchObject({ isTeamShirtEdit: false, isFilled: true });

  const opened = shirtEditorModalReducer(own, setTeamKitEdit(true));
  const touched = shirtEditorModalReducer(opened, updateShirtEditorItems({ mainColor: 9 }));
  expect(touched).toMatchObject({ isTeamShirtEdit: true, isFilled: false });

  const left = shirtEditorModalReducer(touched, resetTeamProfileReducer());
  expect(left.isTeamShirtEdit).toBe(false);
});
