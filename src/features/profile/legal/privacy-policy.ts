import { ADDRESS, COMPANY, DOMAINS, MAIL, WEBSITE } from './operator';

/** A placeholder that no lawyer has seen: the operator replaces it before a release. */
export const PRIVACY_POLICY = `
<h1>Last updated: January 1, 2026</h1>
<p>This policy covers everyone who uses the Kivotalk app or ${WEBSITE}. It explains which personal data ${COMPANY} collects, what for, and which choices you have.</p>
<p>By using the Service you agree to the handling of your data described here. If you do not agree, please do not use it.</p>
<h1>Interpretation and Definitions</h1>
<h2>Interpretation</h2>
<p>Capitalized words have the meaning given below, in the singular and in the plural.</p>
<h2>Definitions</h2>
<p>“We” and “us” mean ${COMPANY}. “You” means the person who uses the Service.</p>
<p>“Service” means the Kivotalk app and the websites at ${DOMAINS}.</p>
<p>“Character” means a fictional figure whose messages are written by software.</p>
<p>“Personal Data” means any information about a person who is or can be identified.</p>
<h1>Information We Collect</h1>
<p>What you give us: your e-mail address, name, age, gender, picture and preferences, and whatever you write or upload.</p>
<p>What is collected automatically, through cookies and similar means: device model, language, time zone, network address, app version, the screens you open, and crash reports.</p>
<p>What we receive from others: your address and name from a sign-in provider, and the confirmation of a purchase from the app store. We never see your card details.</p>
<h1>Use of Personal Information</h1>
<p>We use Personal Data to run the Service, keep it safe, answer you and improve what we offer.</p>
<h2>On the Website</h2>
<p>Visits are logged to deliver the pages, to find faults and to count how often they are read.</p>
<h1>Cookies and Tracking</h1>
<p>Cookies and device storage keep you signed in and remember your settings. Analytics and advertising partners may use device identifiers, which you can reset in the settings of your device.</p>
<h1>Account Registration</h1>
<p>We use your e-mail address to set up your account, confirm that it is yours and help you back in.</p>
<h1>Characters</h1>
<p>We record which Characters you collect and talk to, to show them to you again and suggest others. A creator is told when you collect one of their Characters or follow them.</p>
<h1>Creation</h1>
<p>We store the texts and pictures of the Characters you create. A public Character is shown to everyone with your name, and may be reviewed first.</p>
<h1>Chats</h1>
<p>Your messages are stored and processed by software to write replies and to check for forbidden content. Other users cannot read them unless you share them. Please do not put sensitive information into a chat.</p>
<h1>Blog</h1>
<p>Comments that you leave on our blog or news pages are public, together with the name you give.</p>
<h1>Messages to Us</h1>
<p>We keep feedback, reports and questionnaires, with their attachments and contact details, to act on them and to reply.</p>
<h1>Posts and Social Media</h1>
<p>What you post can be seen and copied by the audience you choose. What you share on another network falls under that network’s policy.</p>
<h1>Purposes of Use</h1>
<p>We process Personal Data to fulfil our contract with you, to meet legal duties, for our legitimate interests, or with your consent.</p>
<h1>Business Purposes</h1>
<p>These are: providing and supporting the Service, handling purchases, preventing fraud and abuse, mending faults and developing features.</p>
<h1>Commercial Purposes</h1>
<p>These are: telling you of offers and events, showing advertisements and measuring their effect.</p>
<h1>Data Sharing</h1>
<p>Providers of hosting, sign-in, text and voice generation, analytics, advertising and payment receive the data that their work needs.</p>
<p>If our business is merged or sold, data may pass to the successor, who stays bound by this policy.</p>
<h1>Your Rights and Choices</h1>
<p>The law where you live may give you the following rights. Using them puts you at no disadvantage.</p>
<h1>Rights</h1>
<p>You may ask for a copy of your Personal Data, have it corrected or deleted, restrict or object to its use, withdraw a consent, and complain to a supervisory authority.</p>
<h1>Verification of Requests</h1>
<p>Before we act on a request we check that it comes from you, usually through the e-mail address of your account.</p>
<h1>Choices</h1>
<p>In the app you can edit your profile, delete chats and Characters, and delete your account under Account Setting. Notifications can be turned off in the settings of your device.</p>
<h1>Security</h1>
<p>We protect data with technical and organizational measures, and limit access to those who need it.</p>
<h1>Data Retention</h1>
<p>We keep Personal Data while your account exists, and afterwards only as long as the law or an open dispute requires.</p>
<h1>Third-Party Sites</h1>
<p>Sign-in providers, app stores and community servers are run by others, under policies of their own.</p>
<h1>International Transfers</h1>
<p>Your data may be processed outside your country. Where the law requires it, we put safeguards in place first.</p>
<h1>Protection Against Legal Liability</h1>
<p>We may disclose data where the law or a valid order demands it, to defend legal claims, or to protect somebody’s safety.</p>
<h1>Security of Your Personal Data</h1>
<p>No transmission or storage is completely secure. Keep your password to yourself, and tell us if you suspect misuse.</p>
<h1>Children’s Privacy</h1>
<p>The Service is not for anyone under 18. If we learn that a minor has given us data, we delete it.</p>
<h1>Links to Other Websites</h1>
<p>We do not control the pages that links and advertisements lead to. Please read their policies.</p>
<h1>Changes to This Policy</h1>
<p>A new version is published here with its date. We tell you of important changes before they apply.</p>
<h1>User-Generated Content Policy</h1>
<p>1. No objectionable content: nothing illegal, hateful or harassing, and nothing that sexualizes minors.</p>
<p>2. Blocking: you can block any creator on their page, and will no longer see their content.</p>
<p>3. Reporting abuse: use Report in the settings of a chat, or write to us.</p>
<p>4. Suspension: accounts that break these rules may be suspended or closed.</p>
<h1>Contact Us</h1>
<p>Send questions and requests to ${MAIL}, or by post:</p>
<p>${COMPANY}<br>${ADDRESS}</p>`;
