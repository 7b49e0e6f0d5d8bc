import './panel.css';
import { createRoot } from 'react-dom/client';
import { Panel } from './Panel';
import { setCookie } from './setCookie';

// Several people may use one server. The log shows the requests of this browser only.
setCookie('phone', String(Date.now()));

createRoot(document.getElementById('panel') as HTMLElement).render(<Panel />);
