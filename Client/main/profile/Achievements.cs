/*
 * Lists the player's achievements with their progress, and shows the levels of the chosen one.
 * Opening the tab calls Show, which asks the server; the answer goes to Fill, which builds the
 * rows and chooses the first. Choose, which a clicked row calls too, marks the row and hands its
 * achievement and value to the info panel. The number of reached levels is the count of thresholds
 * not above the value. Rows and panel use it as the index of the next level, so Levels has to be
 * sorted by rising Value.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>
/// Has no content of its own and passes showing and hiding on to the window's
/// AchievementsReconstructor. As IsForOwnProfile is true, the tab strip hides this tab on another
/// player's profile.
/// </summary>
public sealed class GUIMainAchievementsTab() : GUIMainProfileTab("个人成就", CustomEvent.panel_self_achivement_event_id, CustomEvent.panel_achivement_tab_click)
{
    /// <summary>The server tells only the player's own.</summary>
    public override bool IsForOwnProfile => true;

    protected override void ShowPart() => Window.AchievementsReconstructor.Show();

    protected override void HidePart() => Window.AchievementsReconstructor.Hide();
}

/// <summary>What a level of an achievement brings: credits, else gold, else tokens.</summary>
internal static class AchievementReward
{
    /// <param name="isLarge">With the store's pictures, for a window of its own.</param>
    public static (string Amount, string Icon) Of(AchievementLevel level, bool isLarge = false) =>
        level.GiveCredits > 0 ? ($"{level.GiveCredits}", isLarge ? "ico_store_credit_2" : GUIUtils.SpriteNameCredits)
        : level.GiveGold > 0 ? ($"{level.GiveGold}", isLarge ? "ico_store_gold_2" : GUIUtils.SpriteNameGold)
        : ($"{level.GiveTokens}", isLarge ? "ico_store_token_2" : GUIUtils.SpriteNameTokens);
}

/// <summary>All achievements with their progress, and the levels of the chosen one.</summary>
public sealed class GUIMainProfileAchievementsReconstructor : SceneComponent
{
    private const int CountsText = 927;

    [FromTemplate] private SceneObject m_itemPrefab = null!;
    [FromTemplate] private UILayout m_table = null!;
    [FromTemplate] private UIScrollView m_scrollView = null!;
    [FromTemplate] private GUIMainProfileAchivementInfo m_info = null!;
    [FromTemplate] private UILabel m_total = null!;

    /// <summary>
    /// Created at first access, because it needs the prefab and the table, which an initializer of
    /// the instance could not read.
    /// </summary>
    private CellList<GUIMainProfileAchievementsItem> m_items => field ??= new(m_itemPrefab, m_table);

    public void Show()
    {
        SceneObject.SetActive(true);
        // Rows from an earlier showing stay visible until the answer comes, since Hide only
        // deactivates the object and Fill alone replaces them.
        MainUI.AskWhenFree<AchievementStatisticsAnswer>(this, new AchievementStatisticsRequest(), answer => Fill(answer.Values));
    }

    public void Hide() => SceneObject.SetActive(false);

    public void Choose(GUIMainProfileAchievementsItem chosen)
    {
        foreach (var row in m_items.Shown)
            row.MarkChosen(row == chosen);
        m_info.Show(chosen.Achievement, chosen.Value);
    }

    /// <summary>How many achievements have come to each of their levels, the highest first.</summary>
    private void UpdateStatistics(int gold, int red, int blue) => m_total.Text = Texts.Format(CountsText, gold, red, blue);

    private void Fill(IReadOnlyDictionary<int, int> values)
    {
        // Achievement ids that the client's configuration lacks are dropped first; the indexer in
        // the next step would throw on them.
        var known = values.Where(entry => ClientMainContext.Achievements.ContainsKey(entry.Key))
            .Select(entry => (Achievement: ClientMainContext.Achievements[entry.Key], entry.Value)).OrderBy(entry => entry.Achievement.Order).ToList();
        m_items.Fill(known, (row, entry) => row.Initialize(entry.Achievement, entry.Value));
        // Groups by the highest level reached, so an achievement counts once: with thresholds 10,
        // 50 and 100 and a value of 60 it is in reached[2] only. A lookup gives an empty group for
        // a missing key, so a count of 0 needs no special case.
        var reached = known.ToLookup(entry => entry.Achievement.Levels.Count(level => level.Value <= entry.Value));
        UpdateStatistics(reached[3].Count(), reached[2].Count(), reached[1].Count());
        m_scrollView.ResetPosition();
        // First would throw on an empty list, so without a known achievement nothing is chosen.
        if (known.Count > 0)
            Choose(m_items.Shown.First());
    }
}

public sealed class GUIMainProfileAchievementsItem : SceneComponent
{
    private const float NothingReachedAlpha = 0.4f;

    [FromTemplate] private UILabel m_labelName = null!, m_labelNextValue = null!, m_labelProgress = null!, m_labelGold = null!;
    [FromTemplate] private UIProgressBar m_sliderProgress = null!;
    [FromTemplate] private UISprite m_iconAchievement = null!, m_iconAchievementBackground = null!, m_spriteGold = null!;
    [FromTemplate] private SceneObject chosen = null!;

    public Achievement Achievement { get; private set; } = null!;

    public int Value { get; private set; }

    public void Initialize(Achievement achievement, int value)
    {
        (Achievement, Value) = (achievement, value);
        // With thresholds 10, 50 and 100 and a value of 60, reached is 2: active is the next level
        // (100) and got the last one reached (50), giving "60/100" and a bar at 0.6. Both indexes
        // are clamped: at 150 active stays the last level and the label says "100/100"; at 5 got
        // falls back to the first level. The achievement needs at least one level, or the index
        // becomes -1.
        var reached = achievement.Levels.Count(level => level.Value <= value);
        var (active, got) = (achievement.Levels[Math.Min(reached, achievement.Levels.Count - 1)], achievement.Levels[Math.Max(reached - 1, 0)]);
        var texts = ClientMainContext.LocalizationContext.GetLocalizedAchievement(achievement);
        (m_labelName.Text, m_labelNextValue.Text) = (texts.Name, string.Format(texts.Description, active.Value));
        (m_labelGold.Text, m_spriteGold.SpriteName) = AchievementReward.Of(active);
        m_labelProgress.Text = $"{Math.Min(active.Value, value)}/{active.Value}";
        // Without the cast the integer division would keep the bar at 0 until the level is
        // complete.
        m_sliderProgress.Value = Math.Min((float)value / active.Value, 1);
        m_iconAchievementBackground.SpriteName = "back_achievement_" + got.Level;
        m_iconAchievement.SpriteName = achievement.Icon;
        // With nothing reached the background is still that of the first level, so the dimming is
        // what tells the two cases apart.
        m_iconAchievement.Alpha = m_iconAchievementBackground.Alpha = reached == 0 ? NothingReachedAlpha : 1;
    }

    public void MarkChosen(bool isChosen) => chosen.SetActive(isChosen);

    public void OnClick()
    {
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntListSelect);
        GetComponentInParent<GUIMainProfileAchievementsReconstructor>(true)!.Choose(this);
        MainTracking.Report(CustomEvent.panel_self_achivement_event_id, CustomEvent.panel_any_achivement_click, Achievement.Id.ToString());
    }
}

public enum AchivementItemState { Complete = 0, InProgress = 1, NotOpened = 2 }

/// <summary>The three levels of one achievement.</summary>
public sealed class GUIMainProfileAchivementInfo : SceneComponent
{
    [FromTemplate] private UILabel m_labelName = null!;
    [FromTemplate] private GUIMainProfileAchivementInfoItem[] m_items = [];

    public void Show(Achievement achievement, int value)
    {
        m_labelName.Text = ClientMainContext.LocalizationContext.GetLocalizedAchievement(achievement).Name;
        var reached = achievement.Levels.Count(level => level.Value <= value);
        // The rows are fixed by the template, and those beyond the achievement's levels are
        // hidden. With reached at 1 of three levels, index 0 is Complete, 1 is InProgress and 2 is
        // NotOpened; with all reached, none is InProgress.
        foreach (var (index, row) in m_items.Index())
        {
            row.SetActive(index < achievement.Levels.Count);
            if (index < achievement.Levels.Count)
                row.Initiate(achievement, achievement.Levels[index], index < reached ? AchivementItemState.Complete
                    : index == reached ? AchivementItemState.InProgress : AchivementItemState.NotOpened);
        }
    }
}

public sealed class GUIMainProfileAchivementInfoItem : SceneComponent
{
    private const float NotOpenedAlpha = 0.4f;

    [FromTemplate] private UILabel m_description = null!, m_credits = null!;
    [FromTemplate] private UISprite m_creditsIcon = null!, m_iconAchievement = null!;
    [FromTemplate] private SceneObject m_completeIcon = null!;

    public void Initiate(Achievement achievement, AchievementLevel level, AchivementItemState state)
    {
        m_description.Text = string.Format(ClientMainContext.LocalizationContext.GetLocalizedAchievement(achievement).Description, level.Value);
        (m_credits.Text, m_creditsIcon.SpriteName) = AchievementReward.Of(level);
        m_iconAchievement.SpriteName = "back_achievement_" + level.Level;
        m_completeIcon.SetActive(state == AchivementItemState.Complete);
        // Sets full alpha for the other states too, because the same row is filled again for the
        // next chosen achievement and may still be dimmed.
        GetComponent<UIWidget>()!.Alpha = state == AchivementItemState.NotOpened ? NotOpenedAlpha : 1;
    }
}
