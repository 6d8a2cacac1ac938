import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '../store';
import { CourtAvatar, OutcomeActionAvatar, UserAvatar } from '.';

test.each(['null', '{"type":"json","data":null}', '{"type":"json","data":{"shirtNumber":{}}}', '{"type":"uri"}'])(
  'a player whose avatar is %s is shown with the default picture',
  (record) => {
    const avatar = JSON.parse(record);
    const user = { id: 5, playerUsername: 'Bo', avatar };
    const { getAllByText } = render(
      <Provider store={store}>
        <UserAvatar avatar={avatar} height={20} />
        <CourtAvatar user={user} />
        <OutcomeActionAvatar user={user} />
      </Provider>,
    );
    expect(getAllByText('Bo')).toHaveLength(2);
  },
);
