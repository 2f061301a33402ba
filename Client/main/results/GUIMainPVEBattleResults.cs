/*
 * Presents a won or lost mission by playing its figures one after another. Initialize stores the
 * message and the mission, which the properties read from, puts the view into its starting state
 * and starts Reveal; that routine runs the experience, the stars and the credits in turn. ShowAll
 * writes its figures straight away, without counting or sound. The objective lines go along in two
 * steps, PreInitialize at the start and Initialize when their turn comes. The view is reused, so
 * what one result switches on, the Prepare methods have to reset for the next.
 */
using Sound = com.stonecrow.vyr.sounds.AudioFile.MainGUI;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The result of a campaign's mission: experience line by line, the stars, the credits.</summary>
public sealed class GUIMainPVEBattleResults : GUIMainResultView
{
    private const int DifficultyText = 1689, NormalText = 1681, HardText = 1682, StarsHintText = 758, ExperienceHintText = 755;
    private const sbyte Hard = 1;
    private const float ShortViewHeight = 153, ShortHeaderHeight = 166;

    /// <summary>The missions that the player has won at some time.</summary>
    public static readonly List<int> pass_levels = [];

    [FromTemplate]
    private SceneObject m_header = null!, m_starsContainer = null!, m_advice = null!,
        m_paidBefore = null!, m_additionalContainer = null!, m_awardMultiply = null!, exp_obj = null!, m_rewards = null!;
    [FromTemplate] private UISprite[] m_headerBack = [], m_stars = [];
    [FromTemplate] private Color[] m_headerColorsConfederation = [], m_headerColorsResistance = [], m_difficultyColors = [];
    [FromTemplate]
    private UILabel m_missionName = null!, m_difficultyLabel = null!, m_battleXp = null!,
        m_gameTime = null!, m_bestExperience = null!, m_label_exp = null!;
    [FromTemplate] private GUIMainNewChatActionButton m_hintBattleXp = null!;
    [FromTemplate] private GUIIncreasingValueLabel m_totalExperience = null!, m_finalExperience = null!, m_award = null!;
    [FromTemplate] private float m_time, m_starTime, m_tableWithRewards, m_tableAlone;
    [FromTemplate] private GUIHintable m_starsHint = null!;
    [FromTemplate] private GUIMainPVEBattleSubtaskLine[] m_lines = [];
    [FromTemplate] private UITable m_table = null!;
    [FromTemplate] private UIGrid m_grid = null!, m_exp_grid = null!;
    [FromTemplate] private UILabel m_labelBattleXp = null!, m_labelTotalXp = null!, m_labelGameTime = null!, m_labelBestXp = null!, m_labelFinalXp = null!;
    [FromTemplate] private UILabel m_labelAward = null!, m_labelNext = null!, m_labelReplay = null!, m_labelSecondaryObjectives = null!;
    [FromTemplate] private GUIMainBattleResultsReplay m_replayButton = null!;
    [FromTemplate] private GUIMainUpgradesButtonAction m_buttonOk = null!;

    private PvEBattlePointsMessage m_points = null!;
    private MissionDescription m_missionDescription = null!;
    private (float View, float Header)? m_usualHeights;

    private PvEClientStatistics Result => m_points.PveClientStatistics;

    /// <summary>
    /// No AimXp means no objectives, and three of them with two lines give 2. AimStr and
    /// Result.Objectives are read with the same index, so both need at least this many entries.
    /// </summary>
    private int Objectives => Math.Min(m_missionDescription.AimXp?.Length ?? 0, m_lines.Length);

    private int BattleExperience => Result.BaseExperience + Result.StarsExperience;

    private bool IsHard => Result.Difficulty == Hard;

    public void Initialize(PvEBattlePointsMessage points, MissionDescription mission)
    {
        // Compared before the fields are overwritten. On a repeated showing of the same message a
        // won mission is already in pass_levels, so running MarkFirstCompletion again would take
        // it for an old win and hide exp_obj.
        bool isShownAgain = points == m_points;
        (m_points, m_missionDescription) = (points, mission);
        Begin(Result.Win);
        m_buttonOk.SetAction(NextClick);
        if (!isShownAgain)
            MarkFirstCompletion();
        PrepareObjectives();
        PrepareHeader();
        PrepareFigures();
        if (Result.Win)
            m_replayButton.Hide();
        else
            m_replayButton.Show(mission);
        // Laid out only after the steps above have switched elements on and off, as the layout
        // goes by what it finds at that time.
        m_grid.Reposition();
        m_table.Reposition();
        StartRoutine(Reveal());
    }

    public void NextClick() => Window.CloseWithNotification();

    public void ShowBattleXpHint() => MainUI.Hint(Texts.Format(ExperienceHintText, Result.BaseExperience, Result.StarsExperience));

    protected override void ShowAll()
    {
        for (int i = 0; i < Objectives; i++)
            m_lines[i].Initialize(ExperienceOf(i), Result.Objectives[i]);
        foreach (var star in m_stars.Take(Result.Stars))
            star.SetActive(true);
        m_awardMultiply.SetActive(IsHard);
        (m_gameTime.Text, m_battleXp.Text, m_bestExperience.Text) = (Result.TimeCoefficient, BattleExperience.ToString(), Result.BestResults.ToString());
        // SetValue puts a number up at once, where Initialize in the reveal sets a goal that
        // Counting then runs to.
        m_totalExperience.SetValue(Result.ExperienceTime);
        m_finalExperience.SetValue(Result.CreditsStars);
        m_award.SetValue(Result.CreditsPrevious);
    }

    /// <summary>What a side objective has brought. In a lost mission none does.</summary>
    private int ExperienceOf(int objective) => Result.Win && Result.Objectives[objective] ? m_missionDescription.AimXp[objective] : 0;

    private void MarkFirstCompletion()
    {
        // A loss isn't added to the list, so a mission lost at first and won later still counts as
        // a first win then.
        bool isFirst = Result.Win && !pass_levels.Contains(m_missionDescription.Id);
        if (isFirst)
            pass_levels.Add(m_missionDescription.Id);
        exp_obj.SetActive(isFirst);
        m_label_exp.Text = m_missionDescription.Exp.ToString();
        m_paidBefore.SetActive(Result.CreditsPrevious > 0);
        m_exp_grid.Reposition();
    }

    private void PrepareObjectives()
    {
        // Taken only once, before anything moves: after a mission without objectives the view
        // stands at the short positions, and reading them then would lose the usual ones for the
        // next mission.
        m_usualHeights ??= (Transform.LocalPosition.Y, m_header.Transform.LocalPosition.Y);
        var (view, header) = Objectives == 0 ? (ShortViewHeight, ShortHeaderHeight) : m_usualHeights.Value;
        Transform.LocalPosition = Transform.LocalPosition with { Y = view };
        m_header.Transform.LocalPosition = m_header.Transform.LocalPosition with { Y = header };
        m_additionalContainer.SetActive(Objectives > 0);
        foreach (var (index, line) in m_lines.Index())
        {
            line.SetActive(index < Objectives);
            if (index < Objectives)
                line.PreInitialize(m_missionDescription.AimStr[index]);
        }
    }

    private void PrepareHeader()
    {
        var colors = MainUI.Player.Fraction.Id == Fraction.CONFEDERATION_ID ? m_headerColorsConfederation : m_headerColorsResistance;
        // Zip ends with the shorter array: with four backs and three colors the fourth back keeps
        // its color.
        foreach (var (back, color) in m_headerBack.Zip(colors))
            back.Color = color;
        m_difficultyLabel.Text = Texts.Format(DifficultyText, Texts.Get(IsHard ? HardText : NormalText));
        // Needs two colors, normal at 0 and hard at 1.
        m_difficultyLabel.Color = m_difficultyColors[IsHard ? 1 : 0];
        m_missionName.Text = MapContext.TitleOf(m_missionDescription);
        m_starsContainer.SetActive(Result.Win);
        m_advice.SetActive(!Result.Win);
        m_starsHint.SetReplacer(Texts.Format(StarsHintText, Result.ThreeStarsExperience));
        foreach (var star in m_stars)
        {
            // Off until Reveal or ShowAll lights the first Result.Stars of them.
            star.SetActive(false);
            star.SpriteName = IsHard ? "mission_star_hard" : "mission_star";
        }
    }

    private void PrepareFigures()
    {
        MainUI.Caption(
            (m_labelBattleXp, 602), (m_labelTotalXp, 607), (m_labelGameTime, 604), (m_labelBestXp, 606), (m_labelFinalXp, 608),
            (m_labelAward, 603), (m_labelNext, 611), (m_labelReplay, 612), (m_labelSecondaryObjectives, 663));
        m_awardMultiply.SetActive(false);
        // A win shows the rewards even with 0 credits, a loss only when there are some. Without
        // them the table moves to its other X position.
        bool hasRewards = Result.Win || Result.Credits > 0;
        m_rewards.SetActive(hasRewards);
        m_table.Transform.LocalPosition = m_table.Transform.LocalPosition with { X = hasRewards ? m_tableWithRewards : m_tableAlone };
        m_hintBattleXp.Show(ShowBattleXpHint);
        // The reveal starts from zero, and a reused view would otherwise show the last mission's
        // figures until then.
        m_gameTime.Text = m_battleXp.Text = m_bestExperience.Text = "0";
        m_totalExperience.SetValue(0);
        m_finalExperience.SetValue(0);
        m_award.SetValue(0);
    }

    private IEnumerator Reveal()
    {
        // A yielded routine runs to its end before the next step, so an early exit inside one ends
        // only that stage and the rest still follow.
        yield return Result.Win ? Yielders.ForSeconds1 : Yielders.ForSeconds2;
        yield return RevealExperience();
        foreach (var star in m_stars.Take(Result.Stars))
        {
            star.SetActive(true);
            AudioHelper.PlaySound(Sound.ItemIntStar);
            yield return Yielders.ForSeconds(m_starTime);
        }
        yield return RevealCredits();
    }

    private IEnumerator RevealExperience()
    {
        // Runs along with the objectives: a base of 100 and 50 for stars start it at 150, a done
        // objective worth 30 makes it 180, and a failed one leaves it there. The last goal is
        // Result.ExperienceTime, taken as it comes and not worked out from this sum.
        int total = BattleExperience;
        m_battleXp.Text = total.ToString();
        m_totalExperience.Initialize(total);
        if (Result.BaseExperience > 0)
            yield return Counting(m_totalExperience, Sound.ItemIntScore1, m_time);
        for (int i = 0; i < Objectives; i++)
        {
            int experience = ExperienceOf(i);
            // In a lost mission a done objective still gets its tick, with 0 beside it, because
            // only ExperienceOf looks at the win.
            m_lines[i].Initialize(experience, Result.Objectives[i]);
            m_totalExperience.Initialize(total += experience);
            AudioHelper.PlaySound(Result.Objectives[i] ? Sound.ItemIntDouble : Sound.ItemIntSecondaryFailed);
            // An objective worth 0 has nothing to count but waits m_time as well, so the lines
            // don't all change at once.
            yield return experience > 0 ? Counting(m_totalExperience, Sound.ItemIntScore2, m_time) : Yielders.ForSeconds(m_time);
        }
        m_gameTime.Text = Result.TimeCoefficient;
        m_totalExperience.Initialize(Result.ExperienceTime);
        if (Result.ExperienceTime <= 0)
            yield break;
        AudioHelper.PlaySound(Sound.ItemIntScore4);
        yield return Counting(m_totalExperience, Sound.ItemIntScore1, m_time);
    }

    /// <summary>
    /// The same label passes through up to three goals: Credits, CreditsDifficulty after a hard
    /// win, and CreditsStars if something was paid before. With 400, 600 and 350, a hard win paid
    /// for earlier has 350 as its last goal, an unpaid hard win 600, and an unpaid normal one 400.
    /// </summary>
    private IEnumerator RevealCredits()
    {
        m_bestExperience.Text = Result.BestResults.ToString();
        m_finalExperience.Initialize(Result.Credits);
        if (Result.Credits > 0)
            yield return Counting(m_finalExperience, Sound.ItemIntAward, m_time);
        if (IsHard && Result.Win)
        {
            m_awardMultiply.SetActive(true);
            AudioHelper.PlaySound(Sound.ItemIntDouble);
            m_finalExperience.Initialize(Result.CreditsDifficulty);
            yield return Counting(m_finalExperience, Sound.ItemIntAward, m_time);
        }
        if (Result.CreditsPrevious < 1)
            yield break;
        m_award.Initialize(Result.CreditsPrevious);
        m_finalExperience.Initialize(Result.CreditsStars);
        yield return Counting(m_finalExperience, Sound.ItemIntAward, m_time);
    }
}

/// <summary>A side objective in the result: open at first, then done with its experience, or failed.</summary>
public sealed class GUIMainPVEBattleSubtaskLine : SceneComponent
{
    [FromTemplate] private UISprite m_checkTrue = null!, m_checkFalse = null!;
    [FromTemplate] private UILabel m_name = null!, m_points = null!;

    public void PreInitialize(string objectiveText)
    {
        (m_name.Text, m_points.Text) = (Texts.Expand(objectiveText), "0");
        m_checkTrue.SetActive(false);
        m_checkFalse.SetActive(false);
    }

    public void Initialize(int xp, bool result)
    {
        m_checkTrue.SetActive(result);
        m_checkFalse.SetActive(!result);
        // On failure the "0" from PreInitialize stays, so that call has to come first.
        if (result)
            m_points.Text = xp.ToString();
    }
}
