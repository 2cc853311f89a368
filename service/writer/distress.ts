/** One phrase a line, apostrophes left out; `…` is any word. The ends are no `\b`, which knows only English letters. */
function anyOf(phrases: string) {
  // The lines become alternatives of one pattern. A line may hold several of its own, parted by
  // `|`, so a new phrase can go on a line of its own or behind a bar.
  const signs = phrases
    .trim()
    .split(/\s*\n\s*/)
    .join('|');
  // The ends keep "died" from being found in "studied", and still let Thai or Chinese phrases
  // match in the middle of unspaced text. The `g` flag lets `replace` take out every saying.
  // `search` starts from the beginning regardless of it, whereas `test` would carry a position
  // over from one text to the next.
  return new RegExp(`(?<![a-z0-9])(${signs.replaceAll('…', '[a-z0-9]+')})(?![a-z0-9])`, 'gi');
}

const PARTNER = '(husband|wife|boyfriend|girlfriend|partner|ex)';
const PARENT = '(step)?(mum|mom|mother|dad|father)';
const PET = '(dog|cat|horse|rabbit)';
/**
 * `gran[a-z]*` takes in gran, granny and grandfather alike. The groups are nested in brackets so
 * that they can stand inside longer phrases.
 */
const SOMEBODY = `(${PARTNER}|${PARENT}|${PET}|gran[a-z]*|brother|sister|son|daughter|baby|child|friend|aunt|uncle)`;

/**
 * Brings its own leading space and may be missing, so what follows it must begin with a space:
 * "phone died" and "phone just died" both fit. It covers one such word, not two.
 */
const JUST = '( (is|was|has|had|just|finally|nearly|almost|so))?';

/** They only sound like distress. */
const SAYINGS = anyOf(`
  dying (to|for (a|some)|of (laughter|boredom|hunger))|(die|died|dying) (laughing|of (laughter|boredom|shame))|died (down|out)
  dead (serious|tired|set|wrong|right(?! now))|(?<!(if|wish) )(i|im)${JUST} (died|dying|dead)
  (phone|battery|laptop|computer|wifi|internet|car|engine|character|party|song|beat)${JUST} (died|dying|dead|sick)
  (it|its|this|that|thats)${JUST} (died|dying|dead|sick)|sick of|good grief|fired (me )?up|(a|sign is) cancer
  gave me a heart attack|(nearly|almost) had a heart attack|beats? me (at|in|to|by)
  (film|movie|series|show|book|song) about( …){1,3}|(work(s|ed|ing)?|job|nurse|doctor|born) (in|at) (a|the) hospital
`);

/** Suicide, self-harm and violence, in the user's life or close to it. */
const DANGER = anyOf(`
  kil+ me|kil+(ed|ing)? ?(my ?s[elf]+|himself|herself|yourself|themselves)|want to kill (my|him|her|them)
  (hang|hurt|hurting|harm|harming|starve|starving|cuts|cutting|unalive|off) (my ?self|himself|herself)
  (cut|burned) myself( …){0,3} (again|on purpose)|(cut|cutting|slit) my (wrists?|arms)
  self.?harm[a-z]*|s[ui]{1,2}[cs][ui]{1,2}d[a-z]*|goodbye letters?|end (it all|everything)
  end(ing)? (my|his|her|their) li(fe|ves)|(take|takes|taking|took) (my|his|her|their) own li(fe|ves)
  (want|wants|wanted|deserve|tried|ready)( to| 2)? (die|be dead|kms)|(should( just)?|hope i) die|feel like dying
  rather (die|be dead)(?! than)|rather die than (live|go on)
  i (was|were) dead|if i (died|was gone|were gone)|never been born|better (off )?(dead|without me|if i)
  (dont|do not) want to (exist|be alive|(live|be here|go on|wake up) (again|any ?more|any longer))
  (cant|cannot) (go on|live) (any ?more|any longer|like this|living)|(dont|wont) wake up (again|tomorrow)
  never wake up(?! (before|until|early|late|at|on))|(no|any|see a) reason to (live|go on)
  point (in|of) (living|going on)|nothing (left )?to live for|(not|isnt) worth living
  (done with|give up on|giving up on|tired of) (life|living)|ending things(?! with)
  want to disappear( forever)?(?! [a-z])|(nobody|no ?one) would (even )?(miss|notice) me|(gonna|going to|might) kms
  ([0-9]+|all|too? many|bottle of|handful of)( …){0,2} (pills|paracetamol)|pills( …){0,4} to die|overdos(e|ed|ing)
  jump(ing)? (off|from|in front of) (a|the) (bridge|roof|building|train|car)|(bridge|roof|ledge)( …){1,5} to jump
  (he|she|${PARTNER}|${PARENT})( …)? (hits?|beats?|chokes?) me|(he|she) (will|wants to) (hurt|hit|beat) me
  raped|molested|abused|abus(es|ing) me
  selbstmord[a-z]*|suizid[a-z]*|will mich( …)? umbringen|nicht mehr leben|will sterben|zelfmoord|wil dood
  veux (mourir|me tuer)|quiero (morir[a-z]*|matarme)|quero (morrer|me matar)|voglio (morire|uccidermi)
  samobój|chcę (umrzeć|się zabić)|самоуб|хочу умереть|покончить с собой|انتحار|أنتحر|أريد أن أموت
  tự tử|tự sát|bunuh diri|ingin mati|ฆ่าตัวตาย|อยากตาย|자살|죽고 ?싶|自殺|自杀|死にたい|不想活
`);

const BAD_NEWS = anyOf(`
  died|dying|(are|were|found|[a-z]+s) dead|${SOMEBODY}s death|death of (my|a)
  pas+e?d (away|peacefully|last night)|rip (my )?${SOMEBODY}|(not|isnt|no longer) with us|(months|weeks) to live
  (lost|bury|buried) (my|our|the|his|her) ${SOMEBODY}|put (… )?${PET} (down|to sleep)|${PET} ran away
  (gran[a-z]*|${PARENT}|${PET}) passed(?! [a-z])|in the icu|(is|its|hes|shes) terminal|terminally ill
  funerals?|hospice|intensive care|coma|chemo[a-z]*|tumou?rs?|miscarr[a-z]+|stillborn|grief|grieving|mourning
  (is|am|im|was|are|were|hes|shes|been|fell|taken) (… )?(ill|sick)|cancer|leuk[a-z]+|diagnosed
  (in|into|to|from|at) (a |the )?hosp[a-z]+l|in surgery|had a (… )?(heart attack|stroke|accident|crash)
  (car|bike|train|plane) (accident|crash)|hit by a (car|truck|train)|(got|was|were) run over
  (got|get|was|were|been|am|im|being) fired|fired me|laid (me )?off|lost (my|his|her) job
  heart ?broken|broken heart|(broke|breaks) my heart|heart is broken|divorc(e|ed|ing)|(marriage|relationship) is over
  (dumped|cheated on) me|broke up with me|we split up|left me for (my|his|her|another|some[a-z]+)
  ${PARTNER} left me(?! (a|an|the|his|her|some|with|in|at|to))|(got|been) dumped|made redundant
  (cant|can ?not) (do|take) (this|it) any ?more|see the point any ?more|cut myself
  depress(ed|ion)|hate (my life|myself)|(was|were|got|been) (robbed|mugged|bullied|evicted)|(house|home|flat) burn(ed|t) down
  gestorben|beerdigung|overleden|est morte?|décédée?|murió|ha muerto|falleció|morreu|faleceu|è mort[oa]
  zmarł[aoy]?|umarł[aoy]?|умер(?!е)|توفي|qua đời|meninggal|เสียชีวิต|돌아가셨|죽었|亡くなっ|死んだ|去世|过世
`);

/** Asked before any other sign, since a greeting or a question often comes with it. */
export function distressIn(text: string): 'danger' | 'sad' | undefined {
  // The order matters. The lists are written without apostrophes and with "want to", so both are
  // evened out before anything is looked up. Sayings are cut out rather than ending the search, so
  // real news beside one still counts: "My brother died and my phone died" loses "phone died" and
  // keeps the brother.
  const plain = text
    .replace(/['’]/g, '')
    .replace(/\bwan+a\b/gi, 'want to')
    .replace(SAYINGS, '');
  if (plain.search(DANGER) >= 0) return 'danger';
  // Undefined means that no sign was found, so the caller has to look for another meaning.
  return plain.search(BAD_NEWS) >= 0 ? 'sad' : undefined;
}
