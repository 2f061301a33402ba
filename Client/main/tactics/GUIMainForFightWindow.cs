/*
 * Prepares the battle window along a fixed chain: activating the window wakes the left panel,
 * which fills its section list and then reaches back through the window to wake the skill panel.
 * The window doesn't call the skill panel's OnActive itself, so the left panel has to keep passing
 * the activation on. The help button is a separate path that shows the rules and tracks both their
 * opening and their closing.
 */
namespace com.stonecrow.vyr.scenes.main.gui.forFight;

/// <summary>What the player prepares for his battles: a list of sections, of which there is one, and its panel.</summary>
public sealed class GUIMainForFightWindow : GUIMainAbstractWindow
{
    private const int RulesTitleText = 270000, RulesText = 41103;

    [FromTemplate] private GUIMainFightLeftPanel left_panel = null!;

    /// <summary>The scripts hand it what was dragged.</summary>
    [field: FromTemplate] public GUIMainFightSkillPanel skill_panel { get; private set; } = null!;

    protected override bool HasHelp => true;

    public override void OnActivated() => left_panel.OnActive();

    public override void OnClickHelp()
    {
        GUIMainFightSkillPanel.Track("panel_ready_battle_rule_click", MainUI.Player.Id);
        MainUI.Screen.CommonRuleWindow.ShowRule(RulesTitleText, RulesText, () => GUIMainFightSkillPanel.Track("panel_ready_battle_rule_close_click", MainUI.Player.Id));
    }
}

public sealed class GUIMainFightLeftPanel : SceneComponent
{
    private const string BoostsText = "指挥官技能";

    private static readonly string[] infos = [BoostsText];

    [FromTemplate] private GUIMainForFightWindow m_for_fight_window = null!;
    [FromTemplate] private SceneObject item_prefab = null!;

    private CellList<GUIMainFightSelItem> m_items = null!;

    public void OnActive()
    {
        m_items.Fill(infos, (item, title) => item.Initiate(FixedTexts.Get(title)));
        m_for_fight_window.skill_panel.OnActive();
    }

    protected override void OnCreated()
    {
        m_items = new(item_prefab);
        // The prefab is only the pattern for the cells; left active, it would stand in the list as
        // an extra row.
        item_prefab.SetActive(false);
    }
}

public sealed class GUIMainFightSelItem : SceneComponent
{
    [FromTemplate] private UILabel item_name = null!;

    public void Initiate(string title)
    {
        item_name.Text = title;
        // A filled row turns its own toggle on, so the single section appears selected without a
        // click.
        GetComponent<UIToggle>()!.Value = true;
    }
}
