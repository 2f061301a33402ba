/*
 * Shows a running research and keeps its time, bar and price up to date. Show keeps the level,
 * passes it to the cancel and accelerate buttons, lets a subclass add its part through Fill, and
 * then updates once by hand. After that, each OnUpdate looks the research up among the player's
 * active ones again. Cancelling asks the player first and then sends the request.
 */
namespace com.stonecrow.vyr.scenes.main.gui.upgrades;

/// <summary>A running research: the time that it still takes, and the ways to end it earlier.</summary>
public class GUIMainUpgradeInfoInProgress : SceneComponent
{
    [FromTemplate] private UILabel m_labelTime = null!;
    [FromTemplate] private UIProgressBar m_progressBar = null!;
    [FromTemplate] private GUIMainActionUpgradeCancel m_upgradeCancelPanel = null!;
    [FromTemplate] private GUIMainUpgradeAcceleratePanel m_upgradeAcceleratePanel = null!;

    private UpgradeLevel? m_upgradeLevel;

    /// <param name="level">Null hides the panel.</param>
    public void Show(UpgradeLevel? level)
    {
        // Kept even when null, since that is what stops OnUpdate while the panel has nothing to
        // show.
        m_upgradeLevel = level;
        SceneObject.SetActive(level != null);
        if (level == null)
            return;
        m_upgradeCancelPanel.Initiate(level);
        m_upgradeAcceleratePanel.Initiate(level);
        Fill(level);
        // Called directly so that the labels don't show the values of an earlier level until the
        // next update.
        OnUpdate();
    }

    /// <summary>
    /// For what a subclass shows besides. Show calls it once for each level, never with null, and
    /// after both buttons know the level.
    /// </summary>
    protected virtual void Fill(UpgradeLevel level)
    {
    }

    protected override void OnUpdate()
    {
        // When the research has left the active list, the last values simply stay until Show is
        // called with something else.
        if (m_upgradeLevel == null || UpgradesHelper.GetActiveUpgrade(m_upgradeLevel) is not { } running)
            return;
        m_labelTime.Text = GUIUtils.FormatLocalizedTime(UpgradesHelper.SecondsLeft(running));
        m_progressBar.Value = UpgradesHelper.PartDone(running);
        m_upgradeAcceleratePanel.UpdateContent(running);
    }
}

/// <summary>That of a building's level, with the building as it is and as it will be.</summary>
public sealed class GUIMainUpgradeBuildingInProgress : GUIMainUpgradeInfoInProgress
{
    private const int LevelText = 900;
    private const float ClosedAlpha = 0.3f;

    [FromTemplate] private UISprite m_iconBld1 = null!, m_iconBld2 = null!;
    [FromTemplate] private UILabel m_labelBld1 = null!, m_labelBld2 = null!;

    protected override void Fill(UpgradeLevel level)
    {
        // The level must belong to a building: the cast fails for a unit's, and the lookup must
        // find its upgrade.
        var building = (BuildingType)UpgradesHelper.OwnerOf(UpgradesHelper.FindUpgrade(level)!);
        // The index from 0 of the first available level equals the number of levels before it, and
        // so serves as the present level. Index 2 gives 2 on the left and 3 on the right; index 0
        // means there is no level yet, so the left icon is faded, its label empty, and the right
        // one shows 1.
        var order = building.Levels.FindIndex(each => each.Available == BuildingLevelType.AVAILABLE);
        m_iconBld1.SpriteName = m_iconBld2.SpriteName = UpgradesHelper.IconOf(building);
        m_iconBld1.Alpha = order > 0 ? 1 : ClosedAlpha;
        m_labelBld1.Text = order > 0 ? $"{Texts.Get(LevelText)} {order}" : "";
        m_labelBld2.Text = $"{Texts.Get(LevelText)} {order + 1}";
    }
}

/// <summary>Asks before it takes a research back.</summary>
public sealed class GUIMainActionUpgradeCancel : SceneComponent
{
    private const int CancelText = 802;

    private UpgradeLevel m_upgradeLevel = null!;

    public void Initiate(UpgradeLevel level) => m_upgradeLevel = level;

    private void OnClick() => MainUI.Screen.DialogWindow.Show(
        Texts.Get(CancelText), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, DialogAction);

    /// <summary>It may have ended while the player was reading.</summary>
    private void DialogAction(GUIDialogWindowActionArgs answer)
    {
        if (answer.Result != GUIDialogWindowResult.Ok || !UpgradesHelper.IsUpdgradeLevelInProgress(m_upgradeLevel))
            return;
        // The event is sent only here, after the OK and the check, so it counts real cancellations
        // and not clicks.
        SendEventHelper.SendEvent(ClientMainContext.Network, ClientEventName.UpgradeCancel, new ClientEventPairList { { CEParamNameI.EntityId, m_upgradeLevel.Id } });
        MainUI.Send(new CancelUpgradeRequest { Upgrade = m_upgradeLevel });
    }
}
