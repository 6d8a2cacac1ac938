// Modules are loaded at their first use; these have to be loaded at the start.
import 'react-native-gesture-handler';
import './crashReports';
import './systemBars';
