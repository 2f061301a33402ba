/*
 * Carries changes in a building's state from the battle's logic to its client building:
 * construction, upgrade, repair, damage and energy. Most commands make a single call on the
 * building, but those for construction and upgrade also keep its construction ground in step, and
 * that ground may be missing. Commands that need figures from the logic building copy them in
 * Initiate, because Apply receives only the client building.
 */
namespace com.stonecrow.vyr.scenes.battle.logicservice.commands;

public sealed class LCBuildingProgress : BuildingCommand<float>
{
    protected override void Apply(ClientBuilding building)
    {
        building.SetProgress(Value);
        // The building takes the progress in any case, but the ground follows only while the
        // player sees the building. A ground remembered under the fog so keeps the look it had.
        if (building.IsVisibleForUser && GroundOf(building).IsAlive(out var ground))
            ground.SetProgress(Value);
    }
}

public sealed class LCBuildingProgressPause : BuildingCommand
{
    protected override void Apply(ClientBuilding building)
    {
        building.ProcessPause();
        // Unlike progress, a pause reaches the ground even when the building is not visible.
        if (GroundOf(building).IsAlive(out var ground))
            ground.ProcessPause();
    }
}

public sealed class LCBuildingStartUpgrade : BuildingCommand<int>
{
    protected override void Apply(ClientBuilding building)
    {
        building.UpgradingStart(Value);
        // A ground can still be there, for example one kept under the fog by
        // LCBuildingProcessCompleted. It is set back to zero and used again, so that the building
        // doesn't get a second one.
        if (GroundOf(building).IsAlive(out var ground))
            ground.SetProgress(0);
        else
            BattlePrefabHelper.CreateBuildingUpgradeGround(building);
    }
}

public sealed class LCBuildingProcessCompleted : BuildingCommand
{
    private const int UpgradeInterceptedText = 300013, ConstructionInterceptedText = 300014;

    /// <summary>
    /// Taken from the logic building in Initiate, so Apply sets the level and life of that moment
    /// even if the logic has moved on since.
    /// </summary>
    private int m_upgradeLevel, m_health;

    public override void Initiate(IBuilding building)
    {
        base.Initiate(building);
        (m_upgradeLevel, m_health) = (building.Upg, building.Life);
    }

    protected override void Apply(ClientBuilding building)
    {
        if (building.Upgrading)
        {
            (building.UpgradeLevel, building.Health) = (m_upgradeLevel, m_health);
            // The call both frees the ground and tells whether there was one. Without a ground the
            // level and life are still set, but no completion is announced.
            if (TryBuildingGroundFree(building))
                BattleUIEventHelper.BuildingUpgradeComplete(building);
        }
        else if (building.Constructing && TryBuildingGroundFree(building))
            BattleUIEventHelper.BuildingComplete(building);
        // Has to come before ProcessCompleted, because it reads Upgrading and Constructing to
        // choose its text. It runs whether or not a ground was found.
        StrategyRadioIntercept(building);
        building.ProcessCompleted();
    }

    /// <summary>Whether there was one. A ground that the player remembers under the fog stays until he looks again.</summary>
    private static bool TryBuildingGroundFree(ClientBuilding building)
    {
        if (!GroundOf(building).IsAlive(out var ground))
            return false;
        // A ground that was never shown leaves the player nothing to remember, so it is freed even
        // when the building is out of sight.
        if (building.IsVisibleForUser || !ground.IsShowAtLeastOnce)
            BattlePrefabHelper.FreeBuildingGround(ground);
        // True also for a ground that was kept, so the caller still announces the completion.
        return true;
    }

    /// <summary>The lot is this client's own: it changes nothing in the battle.</summary>
    private static void StrategyRadioIntercept(ClientBuilding building)
    {
        // Next(100) gives 0 to 99, so an InterceptProb of 30 lets 30 draws in 100 through, 0 lets
        // none and 100 lets all. The draw comes last and is made only when the other conditions
        // hold.
        if (ClientBattleContext.OwnSide.BattleSide.StrategyInfo is not { RadioIntercept: true } strategy || BattleStartModeHelper.IsOB
            || BattleEntityUtils.IsAllyEntity(building) || Random.Shared.Next(100) >= strategy.InterceptProb)
            return;
        var name = Texts.Get(building.Prototype.Name);
        // Apply has already stored the new level, so a stored level of 2 is reported as 3.
        if (building.Upgrading)
            BattleNews.Post(building.Side, UpgradeInterceptedText, name, building.UpgradeLevel + 1);
        else if (building.Constructing)
            BattleNews.Post(building.Side, ConstructionInterceptedText, name);
    }
}

public sealed class LCBuildingRepairInitiate : BuildingCommand
{
    private int m_repairDuration;

    public override void Initiate(IBuilding building)
    {
        base.Initiate(building);
        m_repairDuration = building.Repair.Tick;
    }

    protected override void Apply(ClientBuilding building)
    {
        // The building gets one tick less than the duration read in Initiate: 50 becomes 49.
        building.RepairingStart(m_repairDuration - 1);
        KeptSound.PlayOnce(building, AudioFile.BattleBuildings.ItemBuildingRepair);
    }
}

public sealed class LCBuildingDamage : BuildingCommand<int>
{
    protected override void Apply(ClientBuilding building)
    {
        building.Damage(Value);
        // The damage counts in any case. Only the minimap's signal is left out, during fast
        // execution and for buildings that are not allied.
        if (!ClientBattleContext.LogicCommandContext.Graphics.IsFastExecution && BattleEntityUtils.IsAllyEntity(building))
            Screen.MinimapRenderer.BuildingAttacked(building);
    }
}

public sealed class LCBuildingProgressResume : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.ProcessResume();
}

public sealed class LCBuildingRepairCompleted : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.RepairingCompleted();
}

public sealed class LCBuildingHealthChanged : BuildingCommand<int>
{
    /// <summary>
    /// A life below zero is stored as zero: -15 becomes 0, while 40 stays 40.
    /// </summary>
    protected override void Apply(ClientBuilding building) => building.Health = Math.Max(Value, 0);
}

public sealed class LCBuildingEnergyOff : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.EnergyOff();
}

public sealed class LCBuildingEnergyOn : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.EnergyOn();
}

public sealed class LCBuildingConnected : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.Connected();
}

public sealed class LCBuildingDisconnected : BuildingCommand
{
    protected override void Apply(ClientBuilding building) => building.Disconnected();
}
