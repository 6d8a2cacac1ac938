import { resetTeamProfileReducer, setTeamKitEdit } from '../core/actions/teams';
import { setShirtDetails, shirtEditorModalReducer, updateShirtEditorItems } from './shirtEditorModal.slice';

test('a team kit that was not loaded cannot be saved, even after a change in the editor', () => {
  const avatar = shirtEditorModalReducer(undefined, setShirtDetails({ shirtPosition: 5 }));
  const own = shirtEditorModalReducer(avatar, setShirtDetails({ shirt: { ...avatar.shirt, pattern: 3 } }));
  expect(own).toMatchObject({ isTeamShirtEdit: false, isFilled: true });

  const opened = shirtEditorModalReducer(own, setTeamKitEdit(true));
  const touched = shirtEditorModalReducer(opened, updateShirtEditorItems({ mainColor: 9 }));
  expect(touched).toMatchObject({ isTeamShirtEdit: true, isFilled: false });

  const left = shirtEditorModalReducer(touched, resetTeamProfileReducer());
  expect(left.isTeamShirtEdit).toBe(false);
});

test('what the player has chosen before his own shirt is loaded counts as his shirt', () => {
  const chosen = shirtEditorModalReducer(undefined, updateShirtEditorItems({ shirtNumber: '7' }));
  expect(chosen).toMatchObject({ isFilled: true, shirt: { shirtNumber: '7' } });
});
