/*
 * Switches the tournament mode between four parts, of which at most one is active. The public
 * methods for a part go through the private Select, which sets the activity of all four and the
 * sprites of the tab buttons. They then call the part's own Show, except for the rules, whose
 * labels are set when they are enabled.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The battle page's tournament mode: one of its four parts.</summary>
public sealed class GUIMainTournamentPanel : SceneComponent
{
    [FromTemplate] private GUIMainTournamentRatingTop m_rating = null!;
    [FromTemplate] private GUIMainTournamentHallOfFame m_hallOfFame = null!;
    [FromTemplate] private GUIMainTournamentRules m_rules = null!;

    [field: FromTemplate] public GUIMainTournamentDescription Description { get; private set; } = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        MainUI.Map.RightPanel.ShowTournamentsButtons();
        SelectDescription();
    }

    public void Hide()
    {
        // Null equals none of the parts, so all four are switched off. The tab sprites stay as
        // they are, since Select returns before it reaches them.
        Select(null);
        SceneObject.SetActive(false);
    }

    public void SelectDescription()
    {
        Select(Description);
        Description.Show();
    }

    public void SelectRating()
    {
        Select(m_rating);
        m_rating.Show();
    }

    public void SelectHallOfFame()
    {
        Select(m_hallOfFame);
        m_hallOfFame.Show();
    }

    public void SelectRules() => Select(m_rules);

    private void Select(SceneComponent? part)
    {
        foreach (var other in new SceneComponent[] { Description, m_rating, m_hallOfFame, m_rules })
            other.SetActive(other == part);
        if (part == null)
            return;
        var buttons = MainUI.Map.RightPanel.TournamentsButtons;
        // The rules have no button in this list, so selecting them sets all three sprites to
        // "tab".
        foreach (var (button, its) in new (GUIMainActionButton, SceneComponent)[]
            { (buttons.InfoButton, Description), (buttons.RatingButton, m_rating), (buttons.HallOfFameButton, m_hallOfFame) })
            button.SetSprite(0, part == its ? "tab_on" : "tab", resize: false);
    }
}

public sealed class GUIMainTournamentRules : SceneComponent
{
    [FromTemplate] private UILabel m_header = null!, m_text = null!;

    protected override void OnEnabled() => MainUI.Caption((m_header, 1830), (m_text, 1831));
}
