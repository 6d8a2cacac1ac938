// A module runs when it is first used; these have work to do before that.
import 'react-native-gesture-handler';
import './crashReports';
import './systemBars';
