/*
 * Connects the buttons beside the cooperative and tournament panels to the pages of those panels.
 * The base class holds the two buttons both modes share, and each subclass binds its actions once,
 * on creation.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>The buttons at the right of a mode that has a panel in place of the map.</summary>
public abstract class ModeButtons : RightPanelElement
{
    [field: FromTemplate] public GUIMainActionButton InfoButton { get; private set; } = null!;
    [field: FromTemplate] public GUIMainActionButton RatingButton { get; private set; } = null!;
}

public sealed class GUIMainStrategicMapSkirmishButtons : ModeButtons
{
    public void OnInfoButtonClick() => MainUI.Map.CooperativePanel.SelectDescription();

    public void OnRatingButtonClick() => MainUI.Map.CooperativePanel.SelectRating();

    protected override void OnCreated()
    {
        // The base class is set up before the buttons are bound.
        base.OnCreated();
        InfoButton.Show(OnInfoButtonClick);
        RatingButton.Show(OnRatingButtonClick);
    }
}

public sealed class GUIMainStrategicMapTournamentsButtons : ModeButtons
{
    [field: FromTemplate] public GUIMainActionButton HallOfFameButton { get; private set; } = null!;

    protected override void OnCreated()
    {
        base.OnCreated();
        // The lambdas look the panel up at the press, so it need not exist yet when these buttons
        // are created.
        InfoButton.Show(() => MainUI.Map.TournamentPanel.SelectDescription());
        RatingButton.Show(() => MainUI.Map.TournamentPanel.SelectRating());
        HallOfFameButton.Show(() => MainUI.Map.TournamentPanel.SelectHallOfFame());
    }
}
