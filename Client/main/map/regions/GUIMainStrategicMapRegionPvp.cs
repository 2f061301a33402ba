/*
 * Draws a region of the world war: its paint by owner, a small name plate, and a large score plate
 * while it is zoomed and on turn. Redraw chooses between the plates and passes both the same
 * region; WarIndicator.Present fills the common parts, and the large plate adds percentages. The
 * data is read from MapContext at each call, so changed war data shows at the next redraw, for
 * example through UpdateTurnStatus.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>A region in the world war: its owner, and the score while the turn is fought there.</summary>
public sealed class GUIMainStrategicMapRegionPvp : RegionPart
{
    [FromTemplate] private SceneObject m_progressIndicatorTemplate = null!;
    [FromTemplate] private SceneObject m_progressIndicatorSmallTemplate = null!;

    private GUIMainStrategicMapRegionPvpProgress? m_progress;
    private GUIMainStrategicMapRegionPvpProgressActive? m_progressActive;

    public WorldWarRegion? WwRegion => MapContext.FindRegion(Region.WwRegionId);
    public bool IsOnTurn => MapContext.IsOnTurn(WwRegion);
    public GUIMainStrategicMapRegionPvpProgress ProgressIndicator => Indicator(ref m_progress, m_progressIndicatorSmallTemplate);

    /// <summary>Negative while the region is on turn.</summary>
    public int OwnerFractionId => (WwRegion?.Owner?.Id ?? NoOwner) * (IsOnTurn ? -1 : 1);

    public void Initiate() => ToHiddenState();

    public void UpdateTurnStatus() => Redraw();

    protected override void Redraw()
    {
        var isLarge = State == RegionPartState.Zoomed && IsOnTurn;
        // The small plate gives way to the large one, and the unplayable region doesn't get it in
        // any state.
        ProgressIndicator.Present(WwRegion, !isLarge && State != RegionPartState.Hidden && Region.WwRegionId != GUIMainStrategicMapPanel.UnplayableRegion);
        // The large plate is made when first needed. Once it exists it must be presented at each
        // redraw, or it would stay on screen after the zoom ends.
        if (isLarge || m_progressActive != null)
            Indicator(ref m_progressActive, m_progressIndicatorTemplate).Present(WwRegion, isLarge);
        var isShaded = State == RegionPartState.Shaded;
        // Shading drops the on-turn sign: owner 2 on turn is painted as -2, but as 2 while shaded.
        // A hidden region keeps its last paint.
        if (State != RegionPartState.Hidden)
            Region.Painter.SetFractionIdAndShaded(isShaded ? Math.Abs(OwnerFractionId) : OwnerFractionId, isShaded);
    }
}

/// <summary>A region's name over the turn's score, the attacker's share on the left.</summary>
public abstract class WarIndicator : AppearingPart
{
    [FromTemplate] private UILabel m_regionName = null!;
    [FromTemplate] private SceneObject m_activeObject = null!;
    [FromTemplate] private UIProgressBar m_progressConf = null!;
    [FromTemplate] private UIProgressBar m_progressRes = null!;
    [FromTemplate] private Transform m_progressObject = null!;

    public virtual void Present(WorldWarRegion? region, bool isShown)
    {
        m_regionName.Text = MapContext.NameOf(region);
        m_activeObject.SetActive(MapContext.IsOnTurn(region));
        // The shares belong to the turn, not to the region passed in, so only m_activeObject tells
        // a region on turn from the others. The last argument is true when the Confederation
        // defends.
        MapContext.ShowShares(m_progressConf, m_progressRes, m_progressObject, !MapContext.ConfederationAttacks);
        if (isShown)
            Show();
        else
            Hide();
    }
}

public sealed class GUIMainStrategicMapRegionPvpProgress : WarIndicator;

public sealed class GUIMainStrategicMapRegionPvpProgressActive : WarIndicator
{
    [FromTemplate] private UILabel m_labelPercAttacker = null!;
    [FromTemplate] private UILabel m_labelPercDefender = null!;

    public override void Present(WorldWarRegion? region, bool isShown)
    {
        base.Present(region, isShown);
        // Both labels come from one share: at 0.6 the defender gets 1 - 0.6 = 0.4.
        m_labelPercAttacker.Text = MapContext.Percent(MapContext.AttackerShare);
        m_labelPercDefender.Text = MapContext.Percent(1 - MapContext.AttackerShare);
    }
}
