/*
 * Brings check points from the battle logic onto the screen. Creation ends in
 * ClientCheckPoint.Initiate, which enters the point in CheckPoints; the other commands look it up
 * there by id, so creation has to be applied before them. After the take the id is gone from that
 * list.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCCheckPointCreate : EventObjectCreateCommand, IInitiate<CheckPoint>
{
    public void Initiate(CheckPoint checkPoint) => Initiate(checkPoint.Id, checkPoint.X, checkPoint.Y, checkPoint.Model);

    protected override void Apply() =>
        Adopt<ClientCheckPoint>(BattlePrefabHelper.CreateCheckPoint(Screen.OthersNode, Cell, Model, IsWater)).Initiate(Id, Model);
}

public sealed class LCCheckPointCaptureAreaVisibleChanged : CaptureAreaVisibleCommand, IInitiate<CheckPoint, bool>
{
    /// <summary>
    /// Here the full time belongs to the point itself, whoever captures it: a progress of 5 with a
    /// Time of 20 shows 0.25.
    /// </summary>
    public void Initiate(CheckPoint checkPoint, bool visible) =>
        Initiate(checkPoint.Id, visible, checkPoint.CaptureSide, checkPoint.CaptureProgress, checkPoint.Time);

    protected override ClientEventObject Find(int id) => ClientBattleContext.CheckPoints.GetValue(id);
}

public sealed class LCCheckPointCaptureProgress : CaptureProgressCommand
{
    protected override ClientEventObject Find(int id) => ClientBattleContext.CheckPoints.GetValue(id);
}

public sealed class LCCheckPointTake : InstantCommand, IInitiate<CheckPoint, BattleSide>
{
    private int m_checkPointId, m_sideId;

    public void Initiate(CheckPoint checkPoint, BattleSide side) => (m_checkPointId, m_sideId) = (checkPoint.Id, side.Id);

    protected override void Apply()
    {
        var checkPoint = ClientBattleContext.CheckPoints.GetValue(m_checkPointId);
        if (IsOwnSide(m_sideId))
        {
            // Comes before CaptureAndFree, which destroys the model at once when it has no
            // animation.
            AICommandVisualizerHelper.PlayEventObjectTakeAnimation(checkPoint, checkPoint.Model, false);
            checkPoint.CaptureAndFree();
        }
        else
        {
            // Free leaves the model alone, so it is destroyed here; CaptureAndFree above does that
            // itself. Free also gives up the capture area, which ClientEventObject.Destroy asserts
            // is gone.
            checkPoint.Free();
            BattlePrefabHelper.DestroyCheckPoint(checkPoint);
        }
        AudioHelper.PlaySound(IsOwnSide(m_sideId) ? AudioFile.BattleEvent.ItemMsgPointCaptured : AudioFile.BattleEvent.ItemMsgPointLost);
    }
}
