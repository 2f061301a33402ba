/*
 * Keeps the client's view of super weapons up to date and handles the battle's answers to launch
 * orders. The building commands maintain the own side's trained weapons and each launcher's ready
 * flag, and announce readiness. The answers share the list SuperWeaponDeferredActions: a detected
 * launch of the own side takes the first marker and moves it to the target, while a rejection
 * takes the first and destroys it. Answers are matched by order alone, so they must come in the
 * order in which the markers were added.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

/// <summary>One of the player's launchers has gained or lost its missile.</summary>
public sealed class LCBuildingSuperWeaponCounter : BuildingCommand<bool>
{
    protected override void Apply(ClientBuilding building)
    {
        // The calls below change the own side without looking at the building's side, so the
        // building must belong to the player.
        SCDebug.Assert(BattleEntityUtils.IsOwnEntity(building));
        if (Value)
            ClientBattleContext.OwnSide.AddTrainedSuperWeapon(building);
        else
            ClientBattleContext.OwnSide.RemoveTrainedSuperWeapon(building);
    }
}

public sealed class LCBuildingSuperWeaponReady : BuildingCommand<bool>
{
    protected override void Apply(ClientBuilding building)
    {
        building.IsSuperWeaponReady = Value;
        // The flag is set in any case. The announcement is left out up to and including the first
        // live tick, so readiness reached while catching up gives no message.
        if (!Value || ClientBattleContext.CurrentTick <= LogicThread.FirstLiveLogicTick || !BattleEntityUtils.IsOwnEntity(building))
            return;
        if (BattleEntityUtils.IsConfederation(building.Side))
            BattleUIEventHelper.SpaceSystemIsReadyForStrike();
        else
            BattleUIEventHelper.NuclearMissileIsReadyForLaunch();
    }
}

public sealed class LCBuildingSuperWeaponLaunch : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.SuperWeaponLaunch();
}

/// <summary>The battle's answer to a launch order; it is meant for the marker that has waited longest.</summary>
public abstract class LaunchAnswerCommand : InstantCommand
{
    /// <summary>
    /// Removes and returns the first marker, or null when none waits. An answer must take no more
    /// than one, or later answers would be matched with the wrong markers.
    /// </summary>
    protected static SuperWeaponAttackAction? TakeWaitingMarker()
    {
        if (ClientBattleContext.SuperWeaponDeferredActions is not [var oldest, ..])
            return null;
        ClientBattleContext.SuperWeaponDeferredActions.RemoveAt(0);
        return oldest;
    }
}

public sealed class LCBuildingSuperWeaponLaunchDetected : LaunchAnswerCommand, IInitiate<Building, Point2i, int>
{
    private int m_buildingId, m_sideId, m_explosionTick;
    private Vector3 m_position;

    public void Initiate(Building building, Point2i point, int explosionTick) =>
        (m_buildingId, m_sideId, m_position, m_explosionTick) = (building.Id, building.Side.Id, BattleMap3DUtils.LogicPointToWorldPoint(point), explosionTick);

    protected override void Apply()
    {
        var (side, position) = (GetSide(m_sideId), BattleMap3DUtils.GetPointOnSurfaceFast(m_position));
        // The side is tested first, so the launch of another side can't use up one of the player's
        // markers. When no living marker is found, a new one is created at the target.
        if (IsOwnSide(m_sideId) && TakeWaitingMarker().IsAlive(out var marker))
            marker.SetPosition(position);
        else
            marker = SuperWeaponAttackAction.CreateAction(side, position);
        // The launcher may be gone by the time this runs, in which case null is passed for the
        // building.
        marker.ShowTimer(ClientBattleContext.Buildings.GetValueOrNull(m_buildingId), side, m_explosionTick);
        if (BattleEntityUtils.IsAllySide(side))
            return;
        if (BattleEntityUtils.IsConfederation(side))
            BattleUIEventHelper.SpaceStrikeIsDetected();
        else
            BattleUIEventHelper.NuclearLaunchIsDetected();
    }
}

public sealed class LCBuildingSuperWeaponLaunchRejected : LaunchAnswerCommand, IInitiate<int>
{
    private const int NoLauncherReady = 2;

    private int m_reason;

    public void Initiate(int reason) => m_reason = reason;

    protected override void Apply()
    {
        // The marker is taken before the reason is looked at, so a rejection clears one whatever
        // its reason. Only NoLauncherReady is also announced.
        if (TakeWaitingMarker().IsAlive(out var marker))
            marker.SelfDestroy();
        if (m_reason != NoLauncherReady)
            return;
        if (BattleEntityUtils.IsConfederation(ClientBattleContext.OwnSide))
            BattleUIEventHelper.SpaceStrikeIsRejected();
        else
            BattleUIEventHelper.NuclearLaunchIsRejected();
    }
}
