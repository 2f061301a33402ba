/*
 * Offers two lists that take the place of the cards while they are open: plans suggested by a
 * config table, and the player's own numbered plans. Show activates the list and lets the subclass
 * fill its rows through UpdateLocal; each row gets callbacks that hand the chosen boosts or a new
 * name to the skill panel. OnCreated makes the rows, so it must have run before a fill. The rows
 * read plan names, contents and the current number only while being filled, so a change appears
 * after the next fill.
 */
namespace com.stonecrow.vyr.scenes.main.gui.forFight;

/// <summary>A plan that the game suggests, as its table has it.</summary>
public sealed class LocalPlanInfo
{
    public int id { get; set; }
    public string des { get; set; } = "";
    public int[] boostId { get; set; } = [];
    public string title { get; set; } = "";
}

/// <summary>A list over the panel; a row for each plan.</summary>
public abstract class SkillPlanList<TRow> : SceneComponent
    where TRow : SceneComponent
{
    [FromTemplate] private SceneObject m_prefab = null!;

    /// <summary>The list that lies below this one.</summary>
    [FromTemplate] private SceneObject cards = null!;

    [field: FromTemplate] protected GUIMainFightSkillPanel m_skill_panel { get; private set; } = null!;

    protected CellList<TRow> Rows { get; private set; } = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        UpdateLocal();
    }

    protected override void OnCreated()
    {
        Rows = new(m_prefab);
        m_prefab.SetActive(false);
    }

    /// <summary>
    /// Tied to enabling and disabling, not to Show and OnClose, so the cards give way and return
    /// whichever call switches the list.
    /// </summary>
    protected override void OnEnabled() => cards.SetActive(false);

    protected override void OnDisabled() => cards.SetActive(true);

    protected abstract void UpdateLocal();

    protected virtual void OnClose() => SceneObject.SetActive(false);
}

public sealed class GUIMainFightSkillLocalPanel : SkillPlanList<LocalPlanItem>
{
    protected override void UpdateLocal()
    {
        ConfigManager.GetConfig<LocalPlanInfo>(ConfigManager.BoostPlanConfig, out var plans);
        // Sorted by id, so the order of the rows doesn't depend on the order in which the table
        // yields its plans.
        Rows.Fill(plans.Values.OrderBy(plan => plan.id), (row, plan) => row.Initiate(plan, () =>
        {
            GUIMainFightSkillPanel.Track("panel_recommend_plan_close_click", plan.id);
            // The suggested boosts go into the plan in use; its number is read at the click, not
            // when the row was filled.
            m_skill_panel.UseCurrentPlanWithIds(plan.boostId, GUIMainFightSkillPanel.CurrentPlan);
        }));
    }

    protected override void OnClose()
    {
        base.OnClose();
        GUIMainFightSkillPanel.Track("panel_recommend_plan_close_click", m_skill_panel.GetCurrentPlanStr());
    }
}

public sealed class GUISkillReadyPlanPanel : SkillPlanList<SkillReadyPlanItem>
{
    private const int LongestName = 6;
    private const string TitleText = "修改技能方案名字", WarningText = "技能方案名字长度不正确";

    protected override void UpdateLocal() => Rows.Fill(Enumerable.Range(1, GUIMainFightSkillPanel.Plans), (row, number) => row.Initiate(number, () => Use(number), () => AskForName(number)));

    protected override void OnClose()
    {
        base.OnClose();
        GUIMainFightSkillPanel.Track("panel_custom_plan_close_click", MainUI.Player.Id);
    }

    /// <summary>
    /// Gives the word for the tracked event names. Any number but 1 yields "second", so further
    /// plans would need words of their own here.
    /// </summary>
    private static string PlaceOf(int number) => number == 1 ? "first" : "second";

    private void Use(int number)
    {
        m_skill_panel.UseCurrentPlanWithIds(GUIMainFightSkillPanel.ReadPlan(number), number);
        // Fills the rows again, because the mark of the current plan is set only in Initiate.
        Show();
        GUIMainFightSkillPanel.Track($"panel_{PlaceOf(number)}_plan_use_click", m_skill_panel.GetCurrentPlanStr());
    }

    private void AskForName(int number) => MainUI.Screen.NameWindow.Show(FixedTexts.Get(TitleText), FixedTexts.Get(WarningText), name =>
    {
        m_skill_panel.UseCurrentPlanWithName(name, number);
        Show();
        GUIMainFightSkillPanel.Track($"panel_change_{PlaceOf(number)}_plan_name_click", name);
    }, null, LongestName);
}

/// <summary>The title and the pictures of a plan.</summary>
public abstract class SkillPlanItem : SceneComponent
{
    [FromTemplate] private UILabel m_title = null!;
    [FromTemplate] private List<UISprite> m_skills = null!;

    private Action m_onUse = null!;

    protected void Fill(string title, int[] boosts, Action onUse)
    {
        (m_title.Text, m_onUse) = (title, onUse);
        // Goes through the sprites, not the boosts: with two boosts and three sprites, slot 2 asks
        // for id 0, and a sprite whose id finds no boost is hidden. Boosts beyond the last sprite
        // aren't shown.
        foreach (var (slot, sprite) in m_skills.Index())
        {
            var boost = GUIMainFightSkillPanel.FindBoost(boosts.ElementAtOrDefault(slot));
            sprite.SetActive(boost != null);
            if (boost != null)
                sprite.SpriteName = boost.Icon;
        }
    }

    protected void OnUse() => m_onUse();
}

public sealed class LocalPlanItem : SkillPlanItem
{
    [FromTemplate] private UILabel m_desc = null!;

    public void Initiate(LocalPlanInfo plan, Action onUse)
    {
        Fill(Texts.Expand(plan.title), plan.boostId, onUse);
        // The table writes a line break as a backslash followed by an n; these two characters
        // become a real break here.
        m_desc.Text = Texts.Expand(plan.des).Replace("\\n", "\n");
    }
}

public sealed class SkillReadyPlanItem : SkillPlanItem
{
    [FromTemplate] private SceneObject m_selected_bg = null!, m_using = null!, m_use_plan_action = null!;

    /// <summary>
    /// Set by Initiate and null until then, so a row must be filled before its rename click can be
    /// handled.
    /// </summary>
    private Action m_onRename = null!;

    public void Initiate(int number, Action onUse, Action onRename)
    {
        Fill(GUIMainFightSkillPanel.NameOf(number), GUIMainFightSkillPanel.ReadPlan(number), onUse);
        var isCurrent = number == GUIMainFightSkillPanel.CurrentPlan;
        m_selected_bg.SetActive(isCurrent);
        m_using.SetActive(isCurrent);
        // The plan in use shows its marks instead of the button, so it can't be chosen again.
        m_use_plan_action.SetActive(!isCurrent);
        m_onRename = onRename;
    }

    private void OnRename() => m_onRename();
}
