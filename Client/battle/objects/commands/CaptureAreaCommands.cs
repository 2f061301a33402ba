/*
 * Holds what the commands of boxes and check points have in common; a subclass supplies the lookup
 * through Find and copies its own source object in Initiate. The bases keep ids and resolve
 * objects and sides only when they run. One switches the area on or off, one moves its progress
 * over repeated Execute calls, and one prepares the creation of a model.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>Shows or hides the area of a box or a check point, with the progress that its capture has by now.</summary>
public abstract class CaptureAreaVisibleCommand : InstantCommand
{
    private int m_id;
    private int? m_captureSideId;
    private float m_progress;
    private bool m_visible;

    protected abstract ClientEventObject Find(int id);

    protected void Initiate(int id, bool visible, BattleSide? captureSide, int captureTicks, int captureTime)
    {
        (m_id, m_visible, m_captureSideId) = (id, visible, captureSide?.Id);
        // 30 ticks of 120 give 0.25. Without the cast the integer division would give 0.
        m_progress = captureSide != null && captureTime > 0 ? (float)captureTicks / captureTime : 0;
    }

    protected override void Apply()
    {
        var target = Find(m_id);
        target.SetCaptureAreaVisible(m_visible);
        if (m_visible && target.CaptureArea != null)
            target.CaptureArea.SetCaptureProgress(m_captureSideId is { } id ? GetSide(id) : null, m_progress);
    }
}

/// <summary>The area fills on while the same side goes on capturing, and jumps when another begins.</summary>
public abstract class CaptureProgressCommand : AbstractLogicCommand, IInitiate<IEntity, BattleSide, float>
{
    private ClientEventObject? m_target;
    private int m_id, m_captureSideId;
    private float m_originalProgress, m_targetProgress;

    public void Initiate(IEntity target, BattleSide side, float progress) => (m_id, m_captureSideId, m_targetProgress) = (target.Id, side.Id, progress);

    /// <summary>
    /// With the target forgotten, the next Execute counts as a first one and looks the object up
    /// again.
    /// </summary>
    public override void Destroy() => m_target = null;

    public override bool Execute(float deltaTime)
    {
        // Asks only whether Find has run, whatever an overloaded == might say about the object.
        var isFirst = ReferenceEquals(m_target, null);
        if (isFirst)
            m_target = Find(m_id);
        // The area goes when the object is taken, perhaps between two calls; nothing is left to
        // fill then, so the command ends.
        if (!m_target!.CaptureArea.IsAlive(out var area))
            return true;
        var side = GetSide(m_captureSideId);
        // From 0.2 towards 0.5 for the same side, a deltaTime of 0.5 shows 0.35. For another side
        // both ends are 0.5, so the area jumps there.
        if (isFirst)
            m_originalProgress = area.CaptureSide == side ? area.CaptureProgress : m_targetProgress;
        // deltaTime serves as the share of the way from the fixed start, not as a step added to
        // the last value.
        area.SetCaptureProgress(side, MathEx.Lerp(m_originalProgress, m_targetProgress, deltaTime));
        return m_originalProgress == m_targetProgress;
    }

    protected abstract ClientEventObject Find(int id);
}

/// <summary>A box or a check point appears, in its floating form on water.</summary>
public abstract class EventObjectCreateCommand : InstantCommand
{
    protected int Id { get; private set; }

    protected Point2i Cell { get; private set; }

    protected ClientEventObjectModelType Model { get; private set; }

    /// <summary>
    /// Cells are indexed by row first, y before x.
    /// </summary>
    protected bool IsWater => !ClientBattleContext.Map.Cells[Cell.y, Cell.x].CheckByMask(ClientBattleCell.WaterMask);

    protected void Initiate(int id, int x, int y, int model) => (Id, Cell, Model) = (id, new(x, y), (ClientEventObjectModelType)model);

    protected T Adopt<T>(SceneObject model) where T : ClientEventObject
    {
        model.Name += $" ({Id})";
        return BattlePrefabHelper.EntityOf<T>(model);
    }
}
