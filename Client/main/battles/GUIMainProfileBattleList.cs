/*
 * Fetches the player's battles when shown and lists them, with either a description or the chosen
 * battle's figures beside the list. Show clears the choice and asks the server; OnChosen then
 * swaps the two panels.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>The player's own battles, on his profile's page.</summary>
public sealed class GUIMainProfileBattleList : ChoiceList<GUIMainProfileBattleListItem, PublicBattleResults>
{
    [FromTemplate] private SceneObject m_battleListDescription = null!;
    [FromTemplate] private GUIMainProfileBattleStatistic m_battleStatistic = null!;

    protected override int NothingText => 44066;

    public void Show()
    {
        SceneObject.SetActive(true);
        ActiveItem = null;
        MainUI.AskWhenFree<BattleListAnswer>(this, new BattleListRequest(), answer =>
        {
            if (!answer.Confirm)
                SCDebug.Error("Error while receving profile battles.", "Battle list fail.");
            // Reached after a refusal too; a missing list is shown as an empty one.
            ShowEntries(answer.Battles ?? []);
        });
    }

    public override void Hide()
    {
        base.Hide();
        m_battleStatistic.SetActive(false);
        m_battleListDescription.SetActive(false);
    }

    protected override void OnChosen(GUIMainProfileBattleListItem? row)
    {
        m_battleListDescription.SetActive(row == null);
        m_battleStatistic.SetActive(row != null);
        // Without a row there is no entry to show, and nothing to report to the tracking.
        if (row == null)
            return;
        m_battleStatistic.Show(row.Entry);
        MainTracking.Report(CustomEvent.panel_battle_history_event_id, "panel_any_battle_click", row.Entry.Id.ToString());
    }
}
