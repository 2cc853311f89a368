import { COMPANY, DOMAINS, MAIL } from './operator';

/** A placeholder that no lawyer has seen: the operator replaces it before a release. */
export const TERMS_OF_SERVICE = `
<p>Last updated: January 1, 2026</p>
<p><b>Acceptance of These Terms</b></p>
<p>These terms bind ${COMPANY} (“we”) and everyone who uses the Kivotalk app or the websites at ${DOMAINS} (the “Service”). “Content” means all text, pictures, sound and other material in the Service.</p>
<p>As far as the law allows, disputes are settled by individual arbitration rather than in court.</p>
<p>You must be at least 18 years old. We may change these terms; if you go on using the Service after we have told you, the new version applies.</p>
<h1>Access to the Service</h1>
<p>You may use the Service for your own, non-commercial purposes. You are responsible for what is done with your account. We may change, pause or end parts of the Service.</p>
<h1>User Submissions</h1>
<p>What you submit stays yours. You give us a worldwide, non-exclusive, free license to store, adapt and show it in order to run and promote the Service, and you confirm that you hold the rights to do so.</p>
<h1>Violations of the Terms or Community Guidelines</h1>
<p>We may remove Content, and warn, suspend or ban users who break these terms or the community guidelines.</p>
<h1>Restrictions on Use</h1>
<p>Do not use the Service to break the law, harm or impersonate others, sexualize minors, collect data automatically, or get around its protections.</p>
<p>You will indemnify us against claims of others that arise from:</p>
<p>1. your misuse of the Service;</p>
<p>2. the Content that you submit;</p>
<p>3. your breach of these terms;</p>
<p>4. your violation of the law or of somebody’s rights.</p>
<h1>Intellectual Property Rights</h1>
<p>Apart from user submissions, the Service and its Content belong to us or our licensors. These terms transfer none of those rights.</p>
<h1>Advertisement and Sponsor Release</h1>
<p>Advertisers and sponsors answer for their own offers. Your dealings with them are between you and them.</p>
<h1>Notices of Intellectual Property Claims</h1>
<p>If Content infringes your rights, tell us which work is concerned, where the Content is and how to reach you, with a signed statement that your notice is true.</p>
<h1>Trademarks and Celebrity Material</h1>
<p>Do not use a trademark, or the name, likeness or voice of a real person, without permission.</p>
<h1>Errors, Inaccuracies and Omissions</h1>
<p>Characters are fictional and their messages are written by software. They can be wrong, and are no medical, legal or financial advice. We may correct errors, including prices, at any time.</p>
<h1>Refund Policy</h1>
<p>Hearts have no cash value and cannot be transferred. Purchases are final, except where the law or the rules of the app store grant a refund.</p>
<h1>Disclaimer of Warranty</h1>
<p>The Service is provided as it is and as available. As far as the law allows, we do not promise that it is free of faults or fit for a particular purpose.</p>
<h1>Limitation of Liability</h1>
<p>As far as the law allows, we are not liable for indirect or consequential losses, nor for more than you paid us in the twelve months before the claim.</p>
<h1>Basis of the Bargain</h1>
<p>The disclaimer and the limitation above are essential to this agreement. Without them we could not offer the Service on these terms.</p>
<h1>Equitable Relief</h1>
<p>Where money would not make up for a breach, either side may ask a court to stop it.</p>
<h1>Assignment</h1>
<p>You may not transfer this agreement without our consent. We may transfer it to a successor of our business.</p>
<h1>Class Action Waiver</h1>
<p>As far as the law allows, claims are brought individually, and not as part of a class or representative action.</p>
<h1>Subpoena Fees</h1>
<p>If we must hand over information about your account in proceedings to which we are no party, we may charge you the reasonable cost.</p>
<h1>Export Control</h1>
<p>You may not use or export the Service in breach of export or sanctions law.</p>
<h1>General Terms</h1>
<p>These terms and the privacy policy are the whole agreement. If one provision is invalid, the others stand. The law of our place of business applies, without taking away your mandatory rights as a consumer.</p>
<h1>Contact Us</h1>
<p>Send questions about these terms to ${MAIL}.</p>`;
